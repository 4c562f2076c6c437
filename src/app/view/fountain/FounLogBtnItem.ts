import { TextTab, type TextTabLook } from '#app/components/base/TextTab';

/** A small tab: of the wishing pool's logs, the summon's records and its ranking. */
export class FounLogBtnItem extends TextTab {
  protected readonly look: TextTabLook = { color: ['#c6d1e7', '#ffffff'], stroke: ['#1c2a4a', '#5d3600'] };
}

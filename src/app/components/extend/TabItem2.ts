import type { Nodes } from '#generated/nodes';
import { TextTab, type TextTabLook } from '../base/TextTab';

export interface TabItem2 extends Nodes<'components/TabItem2'> {}

/** A tab that belongs to the page below it once it is chosen. */
export class TabItem2 extends TextTab {
  protected readonly look: TextTabLook = { color: ['#c6d1e7', '#ffffff'], stroke: ['#2a415f', '#5e4a29'] };
}

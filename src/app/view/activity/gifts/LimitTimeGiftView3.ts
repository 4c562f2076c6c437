import { LimitTimeGiftView } from './LimitTimeGiftView';

/** The plainer layout of the limited gift: it has no title, and does not show the limit. */
export class LimitTimeGiftView3 extends LimitTimeGiftView {
  protected override showLimit(): void {}
}

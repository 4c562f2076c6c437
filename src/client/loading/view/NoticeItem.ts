import { type Point, tweens } from '#engine';
import type { Nodes } from '#generated/nodes';
import type { Notice } from '../../TipsConfig';
import { TUtils } from '../../tools/TUtils';
import { BaseView } from './BaseView';

export interface NoticeItem extends Nodes<'a__client/NoticeItem'> {}

const HEADER = 63;
const MARGIN = 30;

/** One notice of the board: a header, and below it the text while it is open. */
export class NoticeItem extends BaseView {
  /** 1 closed, 2 open. */
  check: 1 | 2 = 1;

  override onCreate(): void {
    // Its pictures may come late.
    this.contentLb.on('resize', this, this.fit);
  }

  setData({ title, con }: Notice): void {
    TUtils.setRichHtml(this.descLb, title);
    TUtils.setRichHtml(this.contentLb, con);
  }

  setPos({ x, y }: Point): void {
    this.moveTo(x, y);
  }

  /** Opens a closed notice and closes an open one. */
  getClick(): void {
    this.check = this.check === 1 ? 2 : 1;
    this.fit();
  }

  private fit(): void {
    const isOpen = this.check === 2;
    this.arrow.rotation = isOpen ? 0 : 180;
    this.detailBox.visible = isOpen;
    this.detailBox.height = this.contentLb.height + MARGIN;
    this.height = HEADER + (isOpen ? this.detailBox.height : 0);
    tweens.clearAll(this.myBody);
    tweens.to(this.myBody, { height: this.height }, isOpen ? 500 : 0);
  }
}

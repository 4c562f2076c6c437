import type { NoticeReply } from '#formats/platform';
import type { Nodes } from '#generated/nodes';
import { sayError } from '../../log';
import { PlatformUtils } from '../../net/PlatformUtils';
import { type Notice, TipsConfig } from '../../TipsConfig';
import { NoticeItem } from './NoticeItem';
import { Overlay } from './Overlay';

export interface NoticeList extends Nodes<'a__client/NoticeList'> {}

const GAP = 10;

/** The notice board: the platform's notices, then the anti-fraud guide. */
export class NoticeList extends Overlay {
  private readonly items: NoticeItem[] = [];

  override onCreate(): void {
    super.onCreate();
    PlatformUtils.getNoticeList(2, this.onNotice, this);
  }

  private onNotice(reply: NoticeReply): void {
    if (this.destroyed) return;
    const notices: Notice[] = [TipsConfig.NoticeConfig.Tips1];
    if (Number(reply.code) === 200 && reply.data) notices.unshift({ title: reply.data.title, con: reply.data.data });
    else sayError('公告错了', reply);
    for (const [index, notice] of notices.entries()) {
      const item = this.quesBox.addChild(new NoticeItem());
      item.setData(notice);
      item.on('click', this, this.checkItem, [index]).on('resize', this, this.place);
      this.items.push(item);
    }
    this.checkItem(0);
  }

  /** Opens or closes a notice. Only one is open at a time. */
  private checkItem(index: number): void {
    for (const [i, item] of this.items.entries()) if (i === index || item.check === 2) item.getClick();
    this.quesBox.scrollBar.value = this.items[index].y;
  }

  private place(): void {
    let y = 0;
    for (const item of this.items) {
      item.setPos({ x: 0, y });
      y += item.height + GAP;
    }
    this.quesBox.contentHeight = y;
  }
}

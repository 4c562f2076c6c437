import { ItemEmpty } from '#app/components/pop/ItemEmpty';
import { ChatData, type ChatLine, isSameMessage, templateKindOf } from '#app/data/ChatData';
import { takeFirst } from '#app/utils/records';
import { PathMgr } from '#core/utils/PathMgr';
import { later, Node, Panel, subjects } from '#engine';
import { ChatTemplateType } from '#enums/chat';
import { ChatItem } from './lines/ChatItem';
import { ChatRecruitItem, isRecruitment } from './lines/ChatRecruitItem';

const GAP = 20;
const MARGIN = 25;
/** The picture that shows in place of lines. */
const FIRESIDE = { width: 600, height: 290 };

/** The scrolling lines of the chat window. Lines that the cap pushes out are reused; those out of view are not drawn. */
export class MessageArea extends Panel {
  /** Oldest first. */
  private items: ChatItem[] = [];
  private readonly spares: ChatItem[] = [];
  private readonly box = this.addChild(new Node());
  private mentions: readonly ChatLine[] = [];
  private itemEmpty: ItemEmpty | null = null;
  /** Whether the area keeps to its newest line. */
  private canScroll = true;

  /** Replaces all lines. `mentions` are older than the stored lines: they stand above them, beyond the cap. */
  load(lines: readonly ChatLine[], mentions: readonly ChatLine[] = []): void {
    this.mentions = mentions;
    for (const item of this.items.splice(0)) item.destroy();
    for (const line of [...mentions, ...lines.slice(-Math.max(1, ChatData.MaxChatNum))]) this.append(line);
    this.canScroll = true;
    this.restack();
  }

  add(line: ChatLine): void {
    // A private line that opens its conversation has been loaded with it.
    if (this.items.at(-1)?.data === line) return;
    if (this.items.length >= Math.max(1, ChatData.MaxChatNum)) this.spares.push(this.items.shift()!);
    this.canScroll = templateKindOf(line.msg) !== ChatTemplateType.OHeart;
    this.append(line);
    later.call(this, this.restack);
    // The calls above move up. A tap on one of them must not join the next.
    for (const item of this.items) if (item instanceof ChatRecruitItem) subjects.set(item.btn_join, line);
  }

  /** Loads the lines again if some are not shown. */
  update(lines: readonly ChatLine[]): void {
    const shown = new Set(this.items.map(({ data }) => data));
    if (!lines.every(line => shown.has(line))) this.load(lines, this.mentions);
  }

  updateClaimButtons(): void {
    for (const item of this.items) item.updateSendProp();
  }

  scrollToEnd(): void {
    this.canScroll = true;
    this.follow();
  }

  /** Puts a line's lower edge at the area's, as far as there is room. False when that is the top or the end. */
  scrollToLine(line: ChatLine): boolean {
    const item = this.items.find(({ data }) => data && isSameMessage(data, line));
    const { scrollBar } = this;
    this.canScroll = false;
    scrollBar.value = item ? item.y + item.height - this.height : 0;
    return scrollBar.value > 0 && !scrollBar.atEnd;
  }

  private append(line: ChatLine): void {
    const Kind = isRecruitment(line) ? ChatRecruitItem : ChatItem;
    const item = this.box.addChild(takeFirst(this.spares, spare => spare.constructor === Kind) ?? new Kind());
    item.setInfo(line);
    this.items.push(item);
  }

  private restack(): void {
    for (const spare of this.spares) spare.visible = false;
    const placeOfOldest = () => this.items.at(0)?.y ?? 0;
    const before = placeOfOldest();
    let y = GAP / 2;
    for (const item of this.items) {
      item.moveTo(MARGIN, y);
      y += item.height + GAP;
    }
    this.box.resize(this.width, y - GAP / 2);
    const shift = placeOfOldest() - before;
    // Lines stay under a finger though the cap has pushed out older ones.
    if (shift && this.scrollBar.isHeld) this.scrollBar.value += shift;
    this.showEmptyNotice();
    this.follow();
  }

  private showEmptyNotice(): void {
    if (this.items.length) {
      this.itemEmpty?.destroy();
      this.itemEmpty = null;
    } else if (!this.itemEmpty) {
      const notice = this.addChild(new ItemEmpty());
      notice.img_kind.src = PathMgr.getAImages('chat/fireside.png');
      notice.img_kind.resize(FIRESIDE.width, FIRESIDE.height);
      notice.height = notice.img_bg.height + FIRESIDE.height;
      notice.setTips('暂时还没有消息');
      notice.centerY = 0;
      this.itemEmpty = notice;
    }
  }

  private follow(): void {
    if (this.canScroll && !this.scrollBar.isHeld) this.scrollBar.value = this.scrollBar.max;
    this.moved();
  }

  protected override resized(): void {
    super.resized();
    this.follow();
  }

  protected override moved(): void {
    const top = this.scrollBar.value;
    for (const item of this.items) item.visible = item.y + item.height > top && item.y < top + this.height;
  }
}

import { TriggerGiftData } from '#app/data/TriggerGiftData';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewInfo } from '#core/view/ViewInfo';
import { DESIGN, Image, type Pointer } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { MsgPackData } from '#formats/messages/offers';
import type { Nodes } from '#generated/nodes';
import { TriggerGiftView } from './TriggerGiftView';

export interface TriggerGiftMain extends Nodes<'triggerGift/TriggerGiftMain'> {}

interface GiftWindowData {
  /** The automatic pop-up opened it. */
  isSysPop?: boolean;
  /** The gift to show first. */
  defaultId?: number;
}

interface Drag {
  startX: number;
  lastX: number;
  /** The last single movement. */
  step: number;
  /** The finger has been further than `CLOSE_DISTANCE` from its start. */
  hasMoved: boolean;
  isOnBackground: boolean;
}

/** A press on the background that moves further does not close the window. */
const CLOSE_DISTANCE = 10;
const SWIPE_DISTANCE = 200;

/** The live gifts, a page each, with dots, arrows and swiping. */
export class TriggerGiftMain extends AView<GiftWindowData | undefined> {
  private gifts: MsgPackData[] = [];
  private index = 0;
  /** By index; made when they or a neighbour are shown. */
  private readonly pages = new Map<number, TriggerGiftView>();
  private drag: Drag | null = null;

  protected override onCreate(): void {
    TriggerGiftData.clearNewGift();
    this.btn_left.on('click', this, () => this.turn(-1));
    this.btn_right.on('click', this, () => this.turn(1));
    this.btn_close.on('click', this, this.close);
    for (const area of [this.box_bg, this.box_pages]) area.on('down', this, this.onPress);
    R.app.stage.on('move', this, this.onMove);
    R.app.stage.on('up', this, this.onRelease);
    R.app.stage.on('out', this, this.onLeave);
    this.updateView(this.viewInfo?.data?.defaultId);
  }

  protected override doDestroy(): void {
    R.app.stage.off('move', this, this.onMove);
    R.app.stage.off('up', this, this.onRelease);
    R.app.stage.off('out', this, this.onLeave);
    if (!TriggerGiftData.showGifts().length) R.notifyView(EEvent.Activity_UpdateList);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.TriggerGiftDelete];
  }

  /** A gift was withdrawn. The window stays on the gift that it shows, if that is another one. */
  override handleMessage(): void {
    if (TriggerGiftData.showGifts().length) this.updateView(this.gifts[this.index]?.id);
    else this.close();
  }

  // --- Pages -------------------------------------------------------------------------------

  private updateView(wantedId?: number): void {
    for (const page of this.pages.values()) page.destroyAll();
    this.pages.clear();
    this.gifts = TriggerGiftData.sortedGifts;
    this.box_dots.destroyChildren();
    for (const _ of this.gifts) this.box_dots.addChild(new Image()).resize(26, 26);
    this.box_dots.visible = this.btn_left.visible = this.btn_right.visible = this.gifts.length > 1;
    const wanted = this.gifts.findIndex(({ id }) => id === wantedId);
    this.seleteTab(wanted >= 0 ? wanted : Math.min(this.index, this.gifts.length - 1));
  }

  private turn(step: number): void {
    this.seleteTab((this.index + step + this.gifts.length) % this.gifts.length);
  }

  private seleteTab(index: number): void {
    if (!this.gifts[index]) return;
    this.pages.get(this.index)?.tabHide();
    this.index = index;
    for (const [i, dot] of (this.box_dots.children as Image[]).entries())
      dot.src = PathMgr.getAImages(`triggerGift/trigger_sel${i === index ? 1 : 2}.png`);
    for (const i of [index, index - 1, index + 1]) if (this.gifts[i] && !this.pages.has(i)) this.makePage(i);
    this.placePages(0);
    this.pages.get(index)!.tabShow();
  }

  private makePage(index: number): void {
    const page = new TriggerGiftView();
    page.viewInfo = new ViewInfo('', { data: this.gifts[index], isSysPop: this.viewInfo?.data?.isSysPop });
    this.pages.set(index, this.box_pages.addChild(page));
  }

  /** The neighbours show only during a drag: a stage wider than the design would show them at rest. */
  private placePages(shift: number): void {
    for (const [i, page] of this.pages) {
      page.visible = Math.abs(i - this.index) <= (shift ? 1 : 0);
      page.x = (i - this.index) * DESIGN.width + shift;
    }
  }

  // --- Swiping -----------------------------------------------------------------------------

  private onPress({ x, target }: Pointer): void {
    this.drag = { startX: x, lastX: x, step: 0, hasMoved: false, isOnBackground: target === this.box_bg };
  }

  private onMove({ x }: Pointer): void {
    const { drag } = this;
    if (!drag) return;
    const shift = x - drag.startX;
    drag.step = x - drag.lastX;
    drag.lastX = x;
    drag.hasMoved ||= Math.abs(shift) > CLOSE_DISTANCE;
    this.placePages(this.gifts[this.index - Math.sign(shift)] ? shift : 0);
  }

  private onRelease({ x }: Pointer): void {
    const { drag } = this;
    if (!drag) return;
    this.endDrag(x - drag.startX);
    if (drag.isOnBackground && !drag.hasMoved) this.close();
  }

  /** The finger has left the stage, or the system has taken it. */
  private onLeave(): void {
    if (this.drag) this.endDrag(this.drag.step);
  }

  private endDrag(distance: number): void {
    this.drag = null;
    this.placePages(0);
    if (Math.abs(distance) >= SWIPE_DISTANCE) this.seleteTab(this.index - Math.sign(distance));
  }
}

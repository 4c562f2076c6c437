import { ChatData } from '#app/data/ChatData';
import { ScreenShow } from '#app/manager/ScreenShow';
import type { MarqueeEntry } from '#app/model/NoticeModel';
import { TextUtils } from '#app/utils/TextUtils';
import { GameConst } from '#client/GameConst';
import { AComponent } from '#core/component/AComponent';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers, tweens } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface NoticeComp extends Nodes<'notice/NoticeComp'> {}

const NAME = 'MainMarquee';
const FADE_MS = 1000;
/** Between the end of one text and the start of the next. */
const GAP_MS = 1000;
const CHECK_MS = 1000;
const PIXELS_PER_SECOND = 100;

/** The bar that scrolls notices across the top of the screen, one after the other. */
export class NoticeComp extends AComponent {
  /** Due entries in the order of playing. Each stands for one play. */
  private playing: MarqueeEntry[] = [];
  /** Entries whose next play lies ahead. */
  private waiting: MarqueeEntry[] = [];
  private state: 'hidden' | 'shown' | 'fadingOut' = 'hidden';
  /** What is left of a text that had to make way. */
  private rest: { text: string; x: number } | null = null;

  /** Logout destroys the bar, so nobody may keep it. */
  static find(): NoticeComp | undefined {
    return R.app.topLayer.childNamed(NAME) as NoticeComp | undefined;
  }

  /** No entries at all empty the bar. */
  static play(entries: readonly MarqueeEntry[]): void {
    if (!entries.length) NoticeComp.find()?.clear();
    else (NoticeComp.find() ?? R.app.topLayer.addChild(new NoticeComp())).start(entries);
  }

  protected override onCreate(): void {
    Object.assign(this, { name: NAME, visible: false, alpha: 0 });
    ATools.setAnchorCenter(this);
    this.place();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.Resize];
  }
  override handleMessage(): void {
    this.place();
  }

  private place(): void {
    this.moveTo(R.app.stage.width / 2, GameConst.isIphoneX ? 300 : 230);
  }

  private start(entries: readonly MarqueeEntry[]): void {
    // After a reconnect the server lists its notices again. Those of the chat have no id.
    const isListed = ({ noticeId }: MarqueeEntry) => noticeId && entries.some(entry => entry.noticeId === noticeId);
    this.waiting = [...this.waiting.filter(entry => !isListed(entry)), ...entries.filter(({ content }) => content)];
    ATools.loop(CHECK_MS, this, this.checkWaiting);
  }

  /** A text that is scrolling finishes. */
  removeNotice(noticeId: number): void {
    this.playing = this.playing.filter(entry => entry.noticeId !== noticeId);
    this.waiting = this.waiting.filter(entry => entry.noticeId !== noticeId);
  }

  /** Entries that wait still play when they are due. */
  private clear(): void {
    this.playing = [];
    this.rest = null;
    if (this.state === 'shown') this.hide();
  }

  private checkWaiting(): void {
    const now = TimeUtils.getServerTime();
    const due = this.waiting.filter(entry => entry.startTime <= now);
    const repeats = due
      .filter(entry => entry.remainTimes > 1)
      .map(entry => ({ ...entry, remainTimes: entry.remainTimes - 1, startTime: now + entry.playInterval }));
    this.waiting = [...this.waiting.filter(entry => entry.startTime > now), ...repeats];
    this.playing = [...this.playing, ...due].sort((a, b) => a.level - b.level);
    if (this.hasText && this.state === 'hidden' && !ScreenShow.isOn) this.show();
    if (!this.waiting.length && !this.hasText) timers.clear(this, this.checkWaiting);
  }

  private get hasText(): boolean {
    return this.playing.length > 0 || this.rest !== null;
  }

  private show(): void {
    this.state = 'shown';
    this.visible = true;
    this.fade(1);
    timers.once(FADE_MS, this, this.playNext);
  }

  private hide(): void {
    this.state = 'fadingOut';
    timers.clear(this, this.playNext);
    this.fade(0);
    timers.once(FADE_MS, this, this.onHidden);
  }

  private onHidden(): void {
    this.state = 'hidden';
    this.visible = false;
    this.checkWaiting();
  }

  private fade(alpha: number): void {
    tweens.clearAll(this);
    tweens.clearAll(this.label);
    this.label.text = '';
    tweens.to(this as NoticeComp, { alpha }, FADE_MS);
  }

  private playNext(): void {
    if (ScreenShow.isOn || !this.hasText) {
      this.hide();
      return;
    }
    const { label } = this;
    Object.assign(label, this.rest ?? this.begin(this.playing.shift()!));
    this.rest = null;
    const duration = (1000 * (label.x + label.contentWidth)) / PIXELS_PER_SECOND;
    tweens.to(label, { x: -label.contentWidth }, duration);
    timers.once(duration + GAP_MS, this, this.playNext);
    ScreenShow.atNextChange(this.makeWay);
  }

  private begin({ type, content }: MarqueeEntry): { text: string; x: number } {
    if (type > 0) ChatData.addNotice(content);
    return { text: TextUtils.matchExpress(content).replace(/<br>|\n/g, ' '), x: this.panelRect.width };
  }

  /** The bar would run across a victory's emblem or the cards of a draw. Its text goes on after them. */
  private readonly makeWay = (): void => {
    if (this.state !== 'shown') return;
    if (!ScreenShow.isOn) {
      ScreenShow.atNextChange(this.makeWay);
      return;
    }
    const { text, x, contentWidth } = this.label;
    if (x > -contentWidth) this.rest = { text, x };
    timers.loop(CHECK_MS, this, this.checkWaiting);
    this.hide();
  };
}

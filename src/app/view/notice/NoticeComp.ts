import { ChatData } from '#app/data/ChatData';
import { ScreenShow } from '#app/manager/ScreenShow';
import type { MarqueeEntry } from '#app/model/NoticeModel';
import { TextUtils } from '#app/utils/TextUtils';
import { GameConst } from '#client/GameConst';
import { AComponent } from '#core/component/AComponent';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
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
    this.anchor(0.5, 0.5);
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
    timers.loop(CHECK_MS, this, this.checkWaiting);
    this.checkWaiting();
  }

  /** A text that is scrolling finishes. */
  removeNotice(noticeId: number): void {
    this.playing = this.playing.filter(entry => entry.noticeId !== noticeId);
    this.waiting = this.waiting.filter(entry => entry.noticeId !== noticeId);
  }

  /** Entries that wait still play when they are due. */
  private clear(): void {
    this.playing = [];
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
    // A text begins before or after the few seconds in which a draw or a rare hero is revealed.
    if (this.playing.length && this.state === 'hidden' && !ScreenShow.isWithoutTaps) this.show();
    if (!this.waiting.length && !this.playing.length) timers.clear(this, this.checkWaiting);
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
    const entry = ScreenShow.isWithoutTaps ? undefined : this.playing.shift();
    if (!entry) {
      this.hide();
      return;
    }
    if (entry.type > 0) ChatData.addNotice(entry.content);
    const { label, panelRect } = this;
    label.text = TextUtils.matchExpress(entry.content).replace(/<br>|\n/g, ' ');
    label.x = panelRect.width;
    const duration = (1000 * (panelRect.width + label.contentWidth)) / PIXELS_PER_SECOND;
    tweens.to(label, { x: -label.contentWidth }, duration);
    timers.once(duration + GAP_MS, this, this.playNext);
  }
}

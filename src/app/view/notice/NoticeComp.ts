import { ChatData } from '#app/data/ChatData';
import { ScreenShow } from '#app/manager/ScreenShow';
import { TaskFinishMgr } from '#app/manager/TaskFinishMgr';
import type { MarqueeEntry } from '#app/model/NoticeModel';
import { TextUtils } from '#app/utils/TextUtils';
import { GameConst } from '#client/GameConst';
import { AComponent } from '#core/component/AComponent';
import type { NotificationName } from '#core/notifications';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers, tweens } from '#engine';
import { NoticeType } from '#enums/chat';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface NoticeComp extends Nodes<'notice/NoticeComp'> {}

const NAME = 'MainMarquee';
const FADE_MS = 1000;
/** Between the end of one text and the start of the next. */
const GAP_MS = 1000;
const CHECK_MS = 1000;
const PIXELS_PER_SECOND = 100;

/** In a battle it would cover the damage. */
const mustWait = (): boolean => ports.battle.isInBattle || ScreenShow.isOn;
/** The banners of finished tasks lie over the bar. */
const isBehindBanner = (): boolean => TaskFinishMgr.isPoping || TaskFinishMgr.taskQueue.length > 0;

/** The bar that scrolls notices across the top of the screen, one after the other. */
export class NoticeComp extends AComponent {
  /** Due entries in the order of playing. Each stands for one play. */
  private playing: MarqueeEntry[] = [];
  /** Entries whose next play lies ahead. */
  private waiting: MarqueeEntry[] = [];
  private state: 'hidden' | 'shown' | 'fadingOut' = 'hidden';
  private current: MarqueeEntry | undefined;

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
    this.current = undefined;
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
    if (mustWait()) this.giveWay();
    else if (this.playing.length && this.state === 'hidden' && !isBehindBanner()) this.show();
    if (!this.waiting.length && !this.playing.length && !this.current) timers.clear(this, this.checkWaiting);
  }

  /** What it has not finished plays again afterwards. It stands in the chat already. */
  private giveWay(): void {
    if (this.current) this.playing.unshift({ ...this.current, type: NoticeType.Default });
    this.current = undefined;
    if (this.state === 'shown') this.hide();
  }

  /** A show that begins must not wait for the next check, nor for the fading. */
  private readonly onScreenShow = (): void => {
    if (this.destroyed || !this.visible) return;
    ScreenShow.onChange(this.onScreenShow);
    if (!ScreenShow.isOn) return;
    this.giveWay();
    this.visible = false;
  };

  private show(): void {
    ScreenShow.onChange(this.onScreenShow);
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
    const entry = this.playing.shift();
    this.current = entry;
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

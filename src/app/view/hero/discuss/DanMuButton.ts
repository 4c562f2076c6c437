import { getDanMuChangeDelay, getDanMuLoopDelay, isOpenDanMu, saveOpenDanMu } from '#app/data/hero/bulletComments';
import { checkDiscussData, getDiscussData } from '#app/data/hero/comments';
import { HeroModel } from '#app/model/HeroModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { sayError } from '#core/common/log';
import { AComponent } from '#core/component/AComponent';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewMgr } from '#core/view/ViewMgr';
import { timers } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import type { Nodes } from '#generated/nodes';
import { HeroDanMuScript } from '../script/HeroDanMuScript';

export interface DanMuButton extends Nodes<'hero/DanMuButton'> {}

const STEP_MS = 500;

/** The buttons of all open pages. They share one display, which only the last of them feeds. */
const feeds: DanMuButton[] = [];

const display = (): HeroDanMuScript =>
  R.app.topLayer.getScript(HeroDanMuScript) ?? R.app.topLayer.addScript(HeroDanMuScript);

/** The switch for bullet comments, and their feed. Its page calls `showBoard`, and passes on `onRefresh`. */
export class DanMuButton extends AComponent {
  /** The board's key: a kind of hero, or a totem. */
  private heroId = 0;
  private comments: string[] = [];
  private nextIndex = 0;
  private isRunning = false;

  private get isOnTop(): boolean {
    return feeds.at(-1) === this;
  }

  protected override onCreate(): void {
    this.on('click', this, () => {
      saveOpenDanMu(!isOpenDanMu());
      this.initDanMu();
    });
  }

  override getObservers(): NotificationName[] {
    return [HeroNav.hero_263003, HeroNav.hero_263004, EEvent.HeroHideDanMu, EEvent.AddNewView];
  }

  override handleMessage(name: string, heroId: unknown): void {
    if (!this.isOnTop) return;
    if (name === EEvent.HeroHideDanMu) display().setHeroDanMuVisible(false);
    else if (name === EEvent.AddNewView) display().setHeroDanMuVisible(ViewMgr.view?.contains(this) ?? false);
    else if (name === HeroNav.hero_263004) this.updateDanMu(true);
    else if (heroId === this.heroId) this.updateDanMu(false);
  }

  showBoard(heroId: number): void {
    if (heroId === this.heroId || !FuncUtils.FuncBtnShow(EFuncType.HeroDiscussDanMu)) return;
    this.heroId = heroId;
    if (!feeds.includes(this)) {
      feeds.at(-1)?.clearDanMu();
      feeds.push(this);
    }
    this.initDanMu();
  }

  /** The page is the top view again. */
  override onRefresh(): void {
    if (!this.isOnTop) return;
    display().setHeroDanMuVisible(true);
    if (!this.isRunning) this.initDanMu();
  }

  protected override doDestroy(): void {
    if (!feeds.includes(this)) return;
    feeds.splice(feeds.indexOf(this), 1);
    if (!feeds.length) R.app.topLayer.removeScript(display());
  }

  private initDanMu(): void {
    this.img_sign.src = PathMgr.getComUiPath(isOpenDanMu() ? 'com_dan2' : 'com_dan1');
    if (!this.isOnTop) return;
    this.clearDanMu();
    display().clearHeroDanMu();
    this.isRunning = true;
    if (!isOpenDanMu()) return;
    if (checkDiscussData(this.heroId)) HeroModel.DisscussionGetListReq_263003(this.heroId);
    else this.updateDanMu(false);
  }

  private clearDanMu(): void {
    timers.clearAll(this);
    this.isRunning = false;
  }

  /** After the player's own comment a running show goes on over the new list. */
  private updateDanMu(isOwnComment: boolean): void {
    if (!isOpenDanMu()) return;
    const board = getDiscussData(this.heroId)?.info;
    if (!board) {
      sayError('no comments of', this.heroId);
      return;
    }
    this.comments = [...board.topLikes, ...board.topTimes].map(({ commont }) => commont);
    if (!this.comments.length || (isOwnComment && this.comments.length > 1)) return;
    this.showDanMu();
  }

  private showDanMu(): void {
    this.nextIndex = 0;
    timers.once(getDanMuChangeDelay(), this, this.showNextDanMu);
  }

  private showNextDanMu(): void {
    if (!this.comments.length) return;
    display().updateChat2(this.comments[this.nextIndex]);
    this.nextIndex = (this.nextIndex + 1) % this.comments.length;
    timers.once(this.nextIndex ? STEP_MS : getDanMuLoopDelay(), this, this.showNextDanMu);
  }
}

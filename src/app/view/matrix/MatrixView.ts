import { whenGoodsChange } from '#app/components/base/whenGoodsChange';
import { ShopCtrl } from '#app/controllers/ShopCtrl';
import { canPay, dailyCap, priceOf } from '#app/data/drawPrices';
import { MatrixData } from '#app/data/MatrixData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { MatrixModel, SUMMON_REQUESTS } from '#app/model/MatrixModel';
import { AniUtils } from '#app/utils/AniUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { DrawLock } from '#app/view/reward/draws/DrawLock';
import { endCalling } from '#app/view/reward/draws/endCalling';
import { scriptFor } from '#app/view/reward/draws/scripts';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { type Node, Skeleton, timers } from '#engine';
import { EActivityID } from '#enums/activity';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { RewardType } from '#enums/RewardType';
import { SoundIds } from '#enums/sound';
import { SUMMON_PRICES, SummonHeroTimes, SummonHeroType } from '#enums/summon';
import type { Nodes } from '#generated/nodes';
import { bindSkipBox } from './bindSkipBox';
import { Carousel } from './Carousel';
import type { MatrixPlatform } from './MatrixPlatform';
import { askToPayDiamonds, checkSummon } from './summonChecks';

export interface MatrixView extends Nodes<'matrix/MatrixView'> {}

const { COMMON, HIGH, DIAMOND, LOVE } = SummonHeroType;
const { ONCE, TEN } = SummonHeroTimes;

/** In the order of the scene, with the functions whose coins they show, and the types of their results. */
const PLATFORMS = [
  { kind: HIGH, func: EFuncType.ClassMatrix, rewardType: RewardType.SUMMON_H_HERO },
  { kind: COMMON, func: EFuncType.NormalMatrix, rewardType: RewardType.SUMMON_N_HERO },
  { kind: LOVE, func: EFuncType.LoveMatrix, rewardType: RewardType.SUMMON_L_HERO },
];
const indexOf = (kind: SummonHeroType): number => PLATFORMS.findIndex(platform => platform.kind === kind);

const TEXT_SKIP = 1020008;
const TEXT_FREE_IN = 1020014;
const TEXT_TODAY = 1030009;
const INPUT_LOCK_MS = 5000;

/** The summon screen: three platforms on a carousel, and the buttons that draw on the one in front. */
export class MatrixView extends AView<{ funType?: number }> {
  override $viewName = 'MatrixView';

  private kind = HIGH;
  private readonly lock = new DrawLock(SUMMON_REQUESTS, () => this.onNothingDrawn());
  private readonly carousel = new Carousel(this.box_platforms, this, {
    canChoose: () => !this.lock.isDrawing && !ports.guide.asks('samePlatform'),
    onChosen: index => this.onChosen(index),
  });
  /** The controls hide from the start of a summon's animation until its result has closed. */
  private areControlsHidden = false;
  private isAskingForDiamonds = false;

  protected override onCreate(): void {
    for (const platform of this.platforms) platform.loadSkeleton();
    this.point_motes.addChild(new Skeleton(PathMgr.getDragonbone('zhaohuan/motes', false))).play('1', true);
    this.showCoins(EFuncType.FZ_ZhaoHuan);
    this.showBack();
    this.addChild(this.box_foot);
    this.keepBelowNotch(this.box_top);
    this.bindButtons();
    this.openOn(this.viewInfo?.data?.funType);
    this.zoomIn.play();
    this.pulse.play(0, true);
    timers.loop(1000, this, this.showCountdown);
    MatrixModel.SummonHeroGetInfoReq();
  }

  private bindButtons(): void {
    bindSkipBox(this.check_skip, EFuncType.SumJumpAni, TEXT_SKIP, 'noAniSummon');
    this.lbl_shop.text = L.getLan(C.FunctionOpenCfg[EFuncType.Sum_Shop]?.name ?? 0);
    this.btn_once.on('click', this, () => this.tryDraw(ONCE));
    this.btn_ten.on('click', this, () => this.tryDraw(TEN));
    this.btn_rule.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.MatrixRule));
    this.btn_odds.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.MatrixProbability));
    this.btn_log.on('click', this, () => R.notifyView(EEvent.MatrixLog));
    this.btn_shop.on('click', this, () => ShopCtrl.OpenShop(EFuncType.Sum_Shop));
    this.btn_rank.on('click', this, () => {
      if (FuncUtils.FuncOpen(EFuncType.UnfortunateRank)) R.notifyView(EEvent.MatrixUnfortunateRank);
    });
  }

  /** Without a function, the carousel turns from the normal platform to the high one. */
  private openOn(func?: number): void {
    if (func) {
      this.jumpTo(PLATFORMS.find(platform => platform.func === func)?.kind ?? HIGH);
      return;
    }
    this.carousel.jumpTo(indexOf(COMMON));
    this.carousel.turnTo(indexOf(HIGH));
    this.showKind();
    this.btn_once.playInTw();
    this.btn_ten.playInTw();
  }

  override onRefresh(): void {
    const wasAsking = this.isAskingForDiamonds;
    this.isAskingForDiamonds = false;
    if (this.lock.isDrawing) return;
    this.areControlsHidden = false;
    this.showKind();
    if (wasAsking) this.lock.fail();
  }

  protected override reactions(): Reactions {
    const showKind = () => this.showKind();
    return {
      [EEvent.MatrixGetInfo]: showKind,
      ...whenGoodsChange(showKind),
      [EEvent.MatrixCSUM]: () => this.onDrawn(),
      [EEvent.MatrixHSUM]: () => this.onDrawn(),
      [EEvent.MatrixLSUM]: () => this.onDrawn(),
      [EEvent.MatrixRecall]: draw => ViewMgr.isLastOfKind(this) && this.drawAgain(draw),
      [EEvent.MatrixIsMove]: isMovable => {
        this.carousel.isMovable = isMovable;
      },
    };
  }

  private onDrawn(): void {
    this.lock.answered();
    // The day's counts have grown.
    MatrixModel.SummonHeroGetInfoReq();
    this.showKind();
  }

  protected override doDestroy(): void {
    // Only a result window ends `isCalling` otherwise.
    if (this.lock.isDrawing || this.isAskingForDiamonds) endCalling();
    this.lock.destroy();
    this.carousel.stop();
    AniUtils.clearAnis();
    RedPointMgr.updateRedPoint(EFuncType.FZ_ZhaoHuan);
  }

  // --- For the guide -----------------------------------------------------------------------

  /** Whether a high summon was ever made; no answer before the server's. */
  checkIsHigh(): boolean | undefined {
    return MatrixData.totalHight < 0 ? undefined : MatrixData.totalHight > 0;
  }

  /** Not a summon that costs diamonds, or whose ticket has to be bought first. */
  get callOnceBtn(): Node | null {
    const { kind } = this;
    const isPayable = MatrixData.freeCount(kind) > 0 || canPay(priceOf(SUMMON_PRICES[kind], ONCE));
    return isPayable ? this.btn_once : null;
  }

  get platformNormal(): Node | null {
    return this.restingPlatform(COMMON);
  }
  get platformSuper(): Node | null {
    return this.restingPlatform(HIGH);
  }
  private restingPlatform(kind: SummonHeroType): Node | null {
    return this.carousel.isTurning || this.lock.isDrawing ? null : this.platforms[indexOf(kind)];
  }

  // --- What is shown -----------------------------------------------------------------------

  private get platforms(): readonly MatrixPlatform[] {
    return this.carousel.items as MatrixPlatform[];
  }

  private jumpTo(kind: SummonHeroType): void {
    this.kind = kind;
    this.carousel.jumpTo(indexOf(kind));
    this.showKind();
  }

  private onChosen(index: number): void {
    this.kind = PLATFORMS[index].kind;
    this.showKind();
  }

  private showKind(): void {
    const { kind } = this;
    const { func, rewardType } = PLATFORMS[indexOf(kind)];
    scriptFor(rewardType).showButtons(this.btn_once, this.btn_ten);
    this.img_freeRed.visible = MatrixData.freeCount(kind) > 0;
    this.box_crests.visible = kind === HIGH;
    this.box_firstTen.visible = kind === HIGH && MatrixData.totalHight >= 0 && MatrixData.tenHightNum <= 0;
    this.lbl_count.text = L.getLanFM(TEXT_TODAY, MatrixData.todayCount(kind), dailyCap());
    this.lbl_count.visible = dailyCap() >= 0;
    this.updateShowCoins(func);
    for (const [i, platform] of this.platforms.entries())
      platform.showFree(MatrixData.freeCount(PLATFORMS[i].kind) > 0, i === indexOf(kind));
    this.levelUp.visible = ports.activities.isOpen(EActivityID.LuckyHeroes);
    this.showCountdown();
    this.showControls();
  }

  private showCountdown(): void {
    const left = MatrixData.nextFreeTime(this.kind) - TimeUtils.getServerTime();
    this.lbl_time.text = left > 0 ? L.getLanFM(TEXT_FREE_IN, TimeUtils.format(left)) : '';
  }

  private showControls(): void {
    this.box_top.visible = this.box_draw.visible = !this.areControlsHidden;
    this.btn_shop.visible = FuncUtils.FuncBtnShow(EFuncType.Sum_Shop);
    this.btn_odds.visible = FuncUtils.FuncBtnShow(EFuncType.Probability);
    this.btn_rank.visible = FuncUtils.FuncBtnShow(EFuncType.UnfortunateRank);
    this.img_shopRed.visible = MatrixData.isRedPoint()[2];
  }

  private drawAgain({ summonType, count }: { summonType: SummonHeroType; count: number }): void {
    this.jumpTo(summonType);
    if (!this.tryDraw(count)) this.lock.fail();
  }

  /** False when a check stops the draw. */
  private tryDraw(count: number): boolean {
    if (this.lock.isDrawing) return true;
    const kind = MatrixData.paidKind(this.kind, count);
    if (!checkSummon(kind, count)) return false;
    this.isAskingForDiamonds = kind === DIAMOND && !MatrixData.NoDiaTips;
    if (!this.isAskingForDiamonds) this.draw(kind, count);
    else askToPayDiamonds(() => this.draw(kind, count));
    return true;
  }

  private draw(kind: SummonHeroType, count: number): void {
    const send = () => MatrixModel.onSummonHero(kind, count);
    if (!this.lock.begin(INPUT_LOCK_MS)) return;
    ports.guide.onActionBegun();
    if (MatrixData.noAniSummon) {
      send();
      return;
    }
    SoundUtils.play(SoundIds.Sound_3005);
    this.areControlsHidden = true;
    this.showControls();
    this.platforms[indexOf(this.kind)].playSummon(() => AniUtils.showTopWhiteAni(send));
  }

  private onNothingDrawn(): void {
    this.areControlsHidden = false;
    this.showControls();
    endCalling();
    ports.guide.onActionFailed();
  }
}

import { MsgTips } from '#app/components/pop/MsgTips';
import { RankData } from '#app/data/RankData';
import { TowerData } from '#app/data/TowerData';
import { TowerModel } from '#app/model/TowerModel';
import { AUtils } from '#app/utils/AUtils';
import { C, rowsOf } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { TimeUtils } from '#core/utils/TimeUtils';
import { easing, timers, tweens } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { TowerSetting, TowerType } from '#enums/tower';
import type { Nodes } from '#generated/nodes';
import { offerEnergy } from './purchases';
import { TowerColumnView } from './TowerColumnView';

export interface TowerMainView extends Nodes<'tower/TowerMainView'> {}

const TEXT_TARGET = 1080015;
const TEXT_ENERGY_FULL = 1080019;
const TICK_MS = 1000;

/** The endless tower. */
export class TowerMainView extends TowerColumnView {
  override $viewName = 'TowerMainView';

  /** When the energy was last requested: a server whose clock is behind must not be flooded. */
  private askedAt = -Infinity;

  protected override get cleared(): number {
    return TowerData.curLevel;
  }

  protected override enemiesOn(level: number): number | undefined {
    return level > this.cleared ? C.TowInfCfg[level]?.mon : undefined;
  }

  protected override onCreate(): void {
    super.onCreate();
    this.btn_intro.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.Tower));
    this.btn_rank.on('click', this, () => R.notifyView(EEvent.TowerRankView));
    this.img_rew.on('click', this, () => R.notifyView(EEvent.TowerAchView, { type: TowerType.Endless }));
    this.btn_add.on('click', this, this.onBuy);
    this.updateRed();
    TowerModel.getTowerData();
  }

  override getObservers(): NotificationName[] {
    return [
      ...super.getObservers(),
      EEvent.TowerUpdate,
      EEvent.TowerUpdateEnergy,
      EEvent.TowerLvUpdate,
      EEvent.TowerReUpdate,
      EEvent.updateRankRed,
    ];
  }

  override handleMessage(name: string): void {
    super.handleMessage(name);
    if (name === EEvent.TowerLvUpdate) TowerModel.getTowerData();
    if (name === EEvent.TowerUpdate) this.showFloors();
    if (name === EEvent.TowerUpdate || name === EEvent.TowerUpdateEnergy) this.updateEnergy();
    this.updateRed();
  }

  private showFloors(): void {
    const below = ConfigUtils.getGlobalInt(TowerSetting.FloorsBelow) ?? -1;
    this.updateRew();
    this.updateList(below < 0 ? 0 : Math.max(0, this.cleared - below), TowerData.maxLevel);
  }

  /** The next clearance reward, or the last one when all are reached. */
  private updateRew(): void {
    const targets = rowsOf(C.TowInfAchCfg);
    const next = targets.find(({ level }) => level > this.cleared);
    const target = next ?? targets.at(-1);
    this.img_rew.visible = target !== undefined;
    if (!target) return;
    this.lbl_tar.text = L.getLanFM(TEXT_TARGET, target.level);
    this.box_achRew.show(target.rew, !next);
    // More than three widen the banner.
    this.img_rew.width = Math.max(344, this.box_achRew.width + 52);
  }

  protected override playEntrance(): void {
    const { y, height } = this.img_rew;
    this.img_rew.y = y - height - this.box_top.y;
    tweens.to(this.img_rew, { y }, 300, { delay: 500, ease: easing.bounce.out });
  }

  private updateRed(): void {
    this.img_rankRed.visible = RankData.checkRankRed();
    this.img_red.visible = TowerData.hasClearanceReward;
  }

  // --- Energy ------------------------------------------------------------------------------

  private updateEnergy(): void {
    const isRecovering = TowerData.energy < TowerData.maxEnergy;
    this.lbl_num.text = TowerData.energy;
    this.lbl_num.y = isRecovering ? 6 : 20;
    this.lbl_time.visible = isRecovering;
    timers.clear(this, this.tick);
    if (!isRecovering) return;
    ATools.loop(TICK_MS, this, this.tick);
  }

  private tick(): void {
    if (!TowerData.recoverTime) return;
    const left = TowerData.recoverTime - TimeUtils.getServerTime();
    const now = TimeUtils.getServerTimeMill();
    this.lbl_time.text = AUtils.splitTime(left);
    if (left > 0 || now - this.askedAt < TICK_MS) return;
    this.askedAt = now;
    timers.clear(this, this.tick);
    TowerModel.recoverEnergy();
  }

  private onBuy(): void {
    if (TowerData.energy >= TowerData.maxEnergy) MsgTips.tipsError2Tag(TEXT_ENERGY_FULL);
    else offerEnergy();
  }
}

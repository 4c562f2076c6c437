import type { Base3dModel } from '#app/components/model/Base3dModel';
import { SBattleSceneBase } from '#app/components/model/SBattleSceneBase';
import { BattleConf } from '#app/data/BattleConf';
import { ModelUtils } from '#app/utils/ModelUtils';
import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { setting } from '#core/config/setting';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { type Node, timers, tweens } from '#engine';
import { Setting } from '#enums/settings';
import { SoundIds } from '#enums/sound';
import { BattleResLoad, ENTRANCE_EFFECT } from '../load/BattleResLoad';
import { BattleTime } from '../play/BattleTime';
import type { BattleRecord } from '../report/BattleRecord';
import type { BattleUnit } from '../units/BattleUnit';
import { FieldEffects } from './FieldEffects';
import { UnitList } from './UnitList';

const ENTRANCE_INTERVAL_MS = 250;

/** The field on which a battle is played. */
export class BattleScene3D extends SBattleSceneBase {
  effects!: FieldEffects;
  unitList: UnitList | null = null;
  /** The number of models still loading. The wait ends at the time limit. */
  private waiting = 0;
  private isLate = false;
  /** Once the result is shown: after an early skip, fighters still enter behind it. */
  isSilent = false;

  override init3DModelPos(): void {
    BattleConf.initPos(this.myScene);
    super.init3DModelPos();
    this.effects = new FieldEffects(this.myScene);
  }

  override fitCamera(): void {
    super.fitCamera();
    for (const unit of this.unitList?.all ?? []) unit.placeBar();
  }

  override onDestroy(): void {
    this.unitList?.clear();
    this.effects.clear();
  }

  // --- Who fights --------------------------------------------------------------------------

  /** Creates all units, hidden. Reports the loading progress, and calls back when all are loaded. */
  createObj(battle: BattleRecord, bars: Node, progress: (share: number) => void, done: () => void): void {
    const { mainCampUnits, subCampUnits, formatType, fightTypeId } = battle;
    const unitList = new UnitList(this.myScene, this.myCamera, bars, formatType, fightTypeId);
    this.unitList = unitList;
    this.waiting = mainCampUnits.length;
    const finish = () => {
      timers.clear(this, force);
      for (const { model } of unitList.all) model.loadEff();
      ModelUtils.compileShader(this.myScene);
      done();
    };
    const force = () => {
      this.isLate = true;
      finish();
    };
    const arrived = () => {
      if (this.isLate) return;
      this.waiting--;
      progress(1 - this.waiting / mainCampUnits.length);
      if (!this.waiting) finish();
    };
    timers.once(BattleResLoad.loadMaxTime, this, force);
    for (const fighter of mainCampUnits) unitList.createUnit(fighter, { arrived });
    for (const fighter of subCampUnits) unitList.createUnit(fighter, { isSubstitute: true });
  }

  /** Shows the enemies at once, and the player's side one by one. Units that loaded late appear without an entrance. */
  playShowUnit(done: () => void): void {
    const { unitList } = this;
    if (!unitList) return;
    for (const unit of unitList.otherSide) unit.setVisible(true, false);
    const entering = unitList.ownSide;
    if (this.isLate) {
      for (const unit of [...entering, ...unitList.otherSide]) {
        unit.setVisible(true);
        unit.setVisible(true, false);
      }
      done();
    } else this.enter(entering, done);
  }

  private enter([next, ...others]: BattleUnit[], done: () => void): void {
    if (!next) {
      done();
      return;
    }
    const light = this.lightUp(next);
    if (!this.isSilent) SoundUtils.play(SoundIds.Sound_2011);
    timers.once(ENTRANCE_INTERVAL_MS, this, () => {
      light?.recoverToPool();
      next.setVisible(true, false);
      this.enter(others, done);
    });
  }

  /** The light in which a unit appears. */
  private lightUp({ model }: BattleUnit): Base3dModel | undefined {
    const row = C.SkilleffectCfg[ENTRANCE_EFFECT];
    return row && model.addChild(BattleResLoad.create3dSprite(PathMgr.get3DBattleEff(row.source)));
  }

  // --- The camera --------------------------------------------------------------------------

  /** `share` is that of the whole view, which changes with the stage. */
  private zoom(share: number, duration: Setting, done: () => void = () => {}): void {
    const { myCamera } = this;
    tweens.clearAll(myCamera);
    const ms = BattleTime.getTweenTime(setting(duration));
    tweens.to(myCamera, { fieldOfView: share * this.orgFieldOfView }, ms, { done });
  }
  playBigCamera(): void {
    this.zoom((ConfigUtils.getGlobalInt(Setting.CameraZoom) ?? 10_000) / 10_000, Setting.ZoomInMs);
  }
  /** Zooms back out after `wait` milliseconds. */
  playRevertCamera(done: () => void, wait = 0): void {
    timers.once(wait, this, this.zoom, [1, Setting.ZoomOutMs, done]);
  }

  changeSpeed(speed: number): void {
    for (const unit of this.unitList?.all ?? []) unit.setSpeed(speed);
    this.effects.setSpeed(speed);
  }
}

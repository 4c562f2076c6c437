import { timers } from '#engine';
import type { Point3 } from '#engine/three';
import { BattleSide, BtStateType } from '#enums/battle';
import { ModelAniName } from '#enums/model';
import { BattleUnit } from './BattleUnit';

const LANDING_GAP = 1;
const WAY_BACK_MS = 100;

/** A unit of the idle fight: it runs on game time, and loses no health. */
export class BattleComUnit extends BattleUnit {
  initHero(cardId: number, side = BattleSide.SideDown): void {
    this.cardCfgId = cardId;
    this.side = side;
  }

  override doIdle(): void {
    super.doIdle();
    this.playAni(ModelAniName.Idle);
  }

  override doAttack(clip: string = ModelAniName.Attack, more = 0): number {
    this.setStateType(BtStateType.Attack);
    this.playAni(clip);
    return this.afterwards(this.doIdle, this.getAnimTime(clip) + more);
  }

  override doHit(): number {
    this.setStateType(BtStateType.Hit);
    this.changeColor();
    this.playAni(ModelAniName.Hit);
    return this.afterwards(this.doIdle, this.getAnimTime(ModelAniName.Hit));
  }

  doHitAndDie(): number {
    this.setStateType(BtStateType.Hit);
    this.changeColor();
    return this.afterwards(this.doDie, this.getAnimTime(ModelAniName.Hit));
  }

  doDie(): void {
    this.setStateType(BtStateType.Die);
    this.playAni(ModelAniName.Die);
    this.afterwards(this.doDieAction, this.getAnimTime(ModelAniName.Die));
  }
  private doDieAction(): void {
    this.setStateType(BtStateType.Idle);
    this.leaveField();
    this.buffs.clear();
  }

  override doMove(target: Point3): void {
    this.setStateType(BtStateType.Move);
    this.hop(target, LANDING_GAP);
  }

  /** Returns to a point. */
  backPos(home: Point3): number {
    this.slide(home, WAY_BACK_MS, () => this.doIdle());
    return WAY_BACK_MS;
  }

  private afterwards(method: () => void, ms: number): number {
    timers.once(ms, this, method);
    return ms;
  }
}

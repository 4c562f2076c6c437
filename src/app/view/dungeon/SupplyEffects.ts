import { PathMgr } from '#core/utils/PathMgr';
import { middleOf, Node, type Point, Skeleton, timers, tweens } from '#engine';
import type { DungeonFighters } from './DungeonFighters';

const FLIGHT_MS = 300;

/** The lights that fly from a used supply to its target, and the lock that holds while the poison works. */
export class SupplyEffects extends Node {
  /** The poison's slot, while it takes no taps. */
  private lockedSlot: Node | null = null;

  /** No fight starts while this is true. */
  get isPlayItemEff(): boolean {
    return this.lockedSlot !== null;
  }

  unlock(): void {
    if (this.lockedSlot) this.lockedSlot.mouseEnabled = true;
    this.lockedSlot = null;
  }

  /** Both points are on the stage. */
  playSupply(from: Point, to: Point): void {
    this.fly('1', from, to);
  }

  /** `onDead` runs after the monster's death. The lock holds until `unlock`. */
  playPoison(slot: Node, fighters: DungeonFighters, onDead: () => void): void {
    this.lockedSlot = slot;
    slot.mouseEnabled = false;
    this.fly('2', middleOf(slot), fighters.poisonTarget, () => timers.once(fighters.killMonster(), this, onDead));
  }

  private fly(clip: string, from: Point, to: Point, onArrived?: () => void): void {
    const start = this.fromStage(from.x, from.y);
    const { x, y } = this.fromStage(to.x, to.y);
    const light = this.addChild(new Skeleton(PathMgr.getDragonbone('GuangLi'))).moveTo(start.x, start.y);
    const done = () => {
      light.destroy();
      onArrived?.();
    };
    light.play(clip, true);
    tweens.to(light, { x, y }, FLIGHT_MS, { done });
  }
}

import { clock, Node, tweens } from '#engine';
import { BattleHurtType } from '#enums/battle';
import { PrefixNumber } from './PrefixNumber';

type Look = Partial<Record<'zoom' | 'x' | 'y' | 'alpha', number>>;
/** What a number becomes, step by step, and the milliseconds of each. */
type Motion = readonly (readonly [look: Look, ms: number])[];

/** After this time a number has been read: it makes room for the next one. */
const READ_MS = 500;
const LEAVE_MS = 80;

const START = { zoom: 0.6, x: 0, y: 0, alpha: 1 };

const CRITICAL: Motion = [
  [{ zoom: 2.2 }, 120],
  [{}, 50],
  [{ zoom: 0.5 }, 110],
  [{ zoom: 1.4 }, 90],
  [{ zoom: 0.8 }, 80],
  [{ zoom: 1 }, 60],
  [{}, 700],
  [{ alpha: 0 }, 400],
];
const HEALED: Motion = [
  [{ zoom: 1, y: -10 }, 100],
  [{ zoom: 1.4, y: -30 }, 50],
  [{ zoom: 1, y: -20 }, 200],
  [{}, 400],
  [{ alpha: 0.6, y: -60 }, 400],
];
const HIT: Motion = [
  [{ x: -20 }, 0],
  [{ zoom: 1.2, y: -45, x: 15 }, 50],
  [{ zoom: 1, y: 0, x: 13 }, 100],
  [{ zoom: 1.1, y: -8, x: 21 }, 60],
  [{ zoom: 1, y: 0, x: 29 }, 60],
  [{}, 400],
  [{ alpha: 0 }, 400],
];

/** The numbers that fly up from one fighter. */
export class BattleFloatBlood extends Node {
  /** Pooled numbers. */
  private readonly m_pList: PrefixNumber[] = [];

  constructor() {
    super();
    // No size, so that the numbers do not affect the layout.
    this.resize(0, 0);
  }

  /** The flags (`BattleHurtType`) and the value select the font and the movement. */
  show(flags: readonly number[], value: number): void {
    const isCritical =
      flags[flags[0] === BattleHurtType.CommonBlock && flags.length > 1 ? 1 : 0] === BattleHurtType.Crit;
    const font = value > 0 ? 'battle_cure_' : isCritical ? 'battle_crit_' : 'battle_hurt_';
    const number = this.m_pList.pop() ?? new PrefixNumber();
    this.leave(READ_MS);
    const motion = isCritical ? CRITICAL : value >= 0 ? HEALED : HIT;
    number.reach = Math.max(...motion.map(([{ zoom = 1 }]) => zoom));
    number.shownAt = clock.now;
    this.addChild(Object.assign(number, START)).show(font, flags, value);
    this.play(number, motion);
  }

  /** Fades out the numbers that have been there for so many milliseconds. */
  leave(age = 0): void {
    for (const number of this.children as readonly PrefixNumber[]) {
      if (clock.now - number.shownAt < age) continue;
      tweens.clearAll(number);
      tweens.to(number, { alpha: 0 }, LEAVE_MS, { done: () => this.rest(number) });
    }
  }

  private play(number: PrefixNumber, motion: Motion): void {
    let delay = 0;
    for (const [look, ms] of motion) {
      tweens.to(number, look, ms, { delay });
      delay += ms;
    }
    tweens.to(number, {}, 0, { delay, done: () => this.rest(number) });
  }

  private rest(number: PrefixNumber): void {
    this.removeChild(number);
    this.m_pList.push(number);
  }

  protected override onDestroy(): void {
    for (const number of this.m_pList) number.destroy();
  }
}

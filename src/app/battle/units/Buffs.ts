import { BattleConf } from '#app/data/BattleConf';
import { C } from '#core/config/C';

/** A unit's buffs in order of arrival, with their stack counts. */
export class Buffs {
  private readonly stacks = new Map<number, number>();

  countOf(buff: number): number {
    return this.stacks.get(buff) ?? 0;
  }

  /** True if the buff is new. */
  add(buff: number): boolean {
    const count = this.countOf(buff);
    this.stacks.set(buff, count + 1);
    return count === 0;
  }

  /** True when that was the last one of its kind. */
  remove(buff: number): boolean {
    const count = this.countOf(buff);
    if (count > 1) this.stacks.set(buff, count - 1);
    else this.stacks.delete(buff);
    return count === 1;
  }

  clear(): void {
    this.stacks.clear();
  }

  /** Whether one of them has the icon of a buff. */
  isHaveSameBuff(buff: number): boolean {
    const icon = C.BuffCfg[buff]?.bufficon;
    return [...this.stacks.keys()].some(held => C.BuffCfg[held]?.bufficon === icon);
  }

  /** The colour that the unit takes from the newest buff that has one. */
  get colour(): ReturnType<typeof BattleConf.getBuffColor> {
    const colours = [...this.stacks.keys()].map(buff => BattleConf.getBuffColor(C.BuffCfg[buff]?.type ?? 0));
    return colours.filter(Boolean).at(-1);
  }
}

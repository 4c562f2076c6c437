import type { BattleAffect } from '#app/battle/rounds/BattleAffect';
import type { BattleUnit } from '#app/battle/units/BattleUnit';
import { AComponent } from '#core/component/AComponent';
import type { Node } from '#engine';
import { getOrCreate } from '#engine';
import type { BattleBloodBar } from '../blood/BattleBloodBar';
import { BattleFloatBlood } from '../blood/BattleFloatBlood';
import { BattleTwSkillText, BattleTwText } from '../blood/SkillNames';

/** Shows damage numbers and skill names over the fighters that have a bar. */
export class BattleEffLayer extends AComponent {
  private readonly floatBloodMap = new Map<BattleBloodBar, BattleFloatBlood>();
  private readonly labelMap = new Map<BattleBloodBar, BattleTwText>();
  private readonly labelSkillMap = new Map<BattleBloodBar, BattleTwSkillText>();

  showFloatBlood(unit: BattleUnit, { flags, hurt }: BattleAffect): void {
    this.showBloodNum(unit, flags, hurt);
  }
  showBloodNum(unit: BattleUnit, flags: readonly number[], value: number): void {
    this.over(unit, this.floatBloodMap, BattleFloatBlood)?.show(flags, value);
  }

  /** Before a unit acts: its numbers would lie beside its target, or below the name of its skill. */
  hideBloodNum({ bar }: BattleUnit): void {
    if (bar) this.floatBloodMap.get(bar)?.leave();
  }

  showTwText(unit: BattleUnit, text: string): void {
    if (text) this.over(unit, this.labelMap, BattleTwText)?.show(text);
  }
  showTwSkilText(unit: BattleUnit, text: string): void {
    if (!text) return;
    this.hideBloodNum(unit);
    this.over(unit, this.labelSkillMap, BattleTwSkillText)?.show(text);
  }

  /** What moves with the bar of a unit. The bar comes before all others, so that none covers it. */
  private over<T extends Node>({ bar }: BattleUnit, map: Map<BattleBloodBar, T>, type: new () => T): T | null {
    if (!bar || bar.destroyed || !this.isLive) return null;
    bar.parent?.addChild(bar);
    return getOrCreate(map, bar, () => bar.addChild(new type().moveTo(bar.width / 2, 0)));
  }
}

import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { getHeroPower } from '#app/data/hero/strength';
import { FormationType } from '#enums/formation';
import type { BattleSetView } from './BattleSetView';
import { SBattleSweep } from './SBattleSweep';

// Some features have rules of their own for their formations. They add them here, by the type of the formation.

/** What a feature decides while its formation is set. */
export interface BattleSetMode {
  /** Fills the working formation and the totem's place. */
  getTeamData(): void;
  updateHero(): void;
  updateList(): void;
  /** Saves, and starts the fight. */
  onFight(): void;
  /** Whether a hero can't fight any more. */
  checkDead(hero: HeroInfo): boolean;
}
export const modes = new Map<number, new (view: BattleSetView) => BattleSetMode>();

/** Fights that can be swept. */
export interface SweepMode {
  check(showTips: boolean): boolean;
  onSweep(): void;
}
export const sweeps = new Map<number, new (view: BattleSetView) => SweepMode>([
  [FormationType.FACTION_EXPLORER_ATK, SBattleSweep],
]);

/** Lookups for borrowed heroes, by formation type. */
export const lenders = new Map<number, (heroId: number) => HeroInfo | undefined>();

export const heroOf = (formationType: number, id: number): HeroInfo | undefined =>
  HeroData.getHeroById(id) ?? (id ? lenders.get(formationType)?.(id) : undefined);

/** A borrowed hero's power comes with its record. */
export const powerOf = (hero: HeroInfo): number => (HeroData.getHeroExist(hero.id) ? getHeroPower(hero) : hero.power);

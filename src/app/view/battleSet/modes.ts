import { HeroData, type HeroInfo } from '#app/data/HeroData';
import type { BattleSetView } from './BattleSetView';

// Some features have rules of their own for their formations. They add them here, by the type of the formation.

/** What a feature decides while its formation is set. */
export interface BattleSetMode {
  /** Fills the working formation and the totem's place. */
  getTeamData(): void;
  updateHero(): void;
  updateList(): void;
  /** Saves, and lets the fight begin. */
  onFight(): void;
  /** Whether a hero can't fight any more. */
  checkDead(hero: HeroInfo): boolean;
}
export const modes = new Map<number, new (view: BattleSetView) => BattleSetMode>();

/** Fights whose prizes can be taken without them. */
export interface SweepMode {
  check(showTips: boolean): boolean;
  onSweep(): void;
}
export const sweeps = new Map<number, new (view: BattleSetView) => SweepMode>();

/** Heroes of others, who fight for the player. */
export const lenders = new Map<number, (heroId: number) => HeroInfo | undefined>();

export const heroOf = (formationType: number, id: number): HeroInfo | undefined =>
  HeroData.getHeroById(id) ?? (id ? lenders.get(formationType)?.(id) : undefined);

/** Whoever lends a hero says how strong it is. */
export const powerOf = (hero: HeroInfo): number =>
  HeroData.getHeroExist(hero.id) ? HeroData.getHeroPower(hero) : hero.power;

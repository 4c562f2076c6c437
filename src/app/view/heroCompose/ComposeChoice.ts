import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { getMaterials, isDefending, isFree, isSpare, NeedType, needsOf, staysChosen } from '#app/data/hero/materials';
import type { Cfg, Need } from '#formats/records';
import { weakestFirst } from './HCSelectMaterials';

/** Needs for any hero are filled automatically only up to this star. */
const AUTO_MAX_STAR = 3;

/** The heroes chosen for the slots of a recipe. Slot 0 holds the main hero, which is not consumed. */
export class ComposeChoice {
  readonly needs: Need[];
  chosen: HeroInfo[][];
  /** Ids of the heroes that the player has put in or taken out. Only the others are chosen automatically. */
  private readonly toggled = new Set<number>();

  constructor(readonly recipe: Cfg<'HeroComCfg'>) {
    this.needs = needsOf(recipe);
    this.chosen = this.needs.map(() => []);
  }

  get isComplete(): boolean {
    return this.needs.every(({ num }, slot) => num > 0 && this.chosen[slot].length === num);
  }

  /** The candidates of a slot that are chosen in no slot, the preferred ones first. */
  getMaterials(slot: number): HeroInfo[] {
    const need = this.needs[slot];
    const heroes = this.checkMaterials(getMaterials(need, this.recipe.cardId));
    if (slot === 0)
      return heroes.sort(
        (a, b) =>
          b.level - a.level ||
          Number(isDefending(b)) - Number(isDefending(a)) ||
          Number(isSpare(a)) - Number(isSpare(b)),
      );
    return heroes.sort((a, b) => (need.type === NeedType.Star ? a.team - b.team : 0) || weakestFirst(a, b));
  }

  /** Without those who are chosen in a slot. */
  private checkMaterials(heroes: readonly HeroInfo[]): HeroInfo[] {
    const taken = new Set(this.chosen.flat().map(({ id }) => id));
    return heroes.filter(({ id }) => !taken.has(id));
  }

  /** Tops up the slots that are short. */
  onMySelected(): void {
    for (const slot of this.needs.keys()) this.autoSelect(slot);
  }

  private autoSelect(slot: number): void {
    const { type, value, num } = this.needs[slot];
    const namesHero = type === NeedType.SameHero || type === NeedType.Card;
    if (!namesHero && value > AUTO_MAX_STAR) return;
    const usable = this.getMaterials(slot).filter(
      hero => !this.toggled.has(hero.id) && (namesHero && slot === 0 ? !hero.lock : isSpare(hero)),
    );
    this.chosen[slot].push(...usable.slice(0, num - this.chosen[slot].length));
  }

  /** Whether a slot is short although enough free heroes exist, besides those whom the player has put in. */
  isRed(slot: number): boolean {
    const num = this.needs[slot].num || 1;
    const automatic = this.chosen[slot].filter(({ id }) => !this.toggled.has(id));
    const free = this.getMaterials(slot).filter(isFree);
    return slot > 0 && this.chosen[slot].length !== num && automatic.length + free.length >= num;
  }

  toggle(slot: number, id: number, selected: boolean): void {
    const hero = HeroData.getHeroById(id);
    this.toggled.add(id);
    const others = this.chosen[slot].filter(other => other.id !== id);
    this.chosen[slot] = selected && hero ? [...others, hero] : others;
  }

  /** Whoever was raised meanwhile fits no more. */
  dropGoneHeroes(): void {
    this.chosen = this.chosen.map((heroes, slot) => {
      const fitting = getMaterials(this.needs[slot], this.recipe.cardId).map(({ id }) => id);
      return heroes.filter(
        hero => fitting.includes(hero.id) && staysChosen(hero, slot === 0 || this.toggled.has(hero.id)),
      );
    });
  }
}

import type { HeroInfo } from '#app/data/HeroData';
import { getHeroMaterial, isFree, isSpare, NeedType, staysChosen } from '#app/data/hero/materials';
import type { Need } from '#formats/records';

/** The material heroes chosen for the next star of one hero, slot by slot. */
export class UpStarChoice {
  chosen: HeroInfo[][];
  /** The slots that the player has filled. The others were filled automatically. */
  private readonly picked = new Set<number>();
  /** The card that is raised. The hero's own changes with each star. */
  readonly cardId: number;

  /** Slots that name one hero are filled at once, the lowest levels first. The others are left to the player. */
  constructor(
    readonly hero: HeroInfo,
    readonly needs: readonly Need[],
  ) {
    this.cardId = hero.cardId;
    this.chosen = needs.map(() => []);
    for (const [slot, { type, num }] of needs.entries()) {
      if (type !== NeedType.SameHero && type !== NeedType.Card) continue;
      const spare = this.usable(slot).filter(isSpare);
      spare.sort((a, b) => a.level - b.level || b.cardId - a.cardId);
      this.chosen[slot] = spare.slice(0, num);
    }
  }

  /** Whether the player has filled a slot. */
  get isPicked(): boolean {
    return this.picked.size > 0;
  }

  /** Whether it is for the next star of this hero. */
  isFor({ id, cardId }: Pick<HeroInfo, 'id' | 'cardId'>): boolean {
    return id === this.hero.id && cardId === this.cardId;
  }

  candidates(slot: number): HeroInfo[] {
    return getHeroMaterial(this.hero, this.needs[slot]);
  }

  private usable(slot: number): HeroInfo[] {
    const taken = new Set([this.hero, ...this.chosen.flat()].map(({ id }) => id));
    return this.candidates(slot).filter(hero => !taken.has(hero.id) && isFree(hero));
  }

  /** Whether a slot is short and could be filled. */
  isRed(slot: number): boolean {
    const missing = this.needs[slot].num - this.chosen[slot].length;
    return missing > 0 && this.usable(slot).length >= missing;
  }

  /** The first slot that is not full, or -1. */
  get shortSlot(): number {
    return this.needs.findIndex(({ num }, slot) => this.chosen[slot].length !== num);
  }

  pick(slot: number, heroes: HeroInfo[]): void {
    this.chosen[slot] = heroes;
    this.picked.add(slot);
  }

  /** The player may also have raised one, in the compose window that the page leads to: then that one fits no more. */
  dropGoneHeroes(): void {
    this.chosen = this.chosen.map((heroes, slot) => {
      const fitting = this.candidates(slot);
      return heroes.filter(hero => fitting.includes(hero) && staysChosen(hero, this.picked.has(slot)));
    });
  }
}

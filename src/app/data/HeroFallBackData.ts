import { C, rowsOf } from '#core/config/C';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Cfg, GItem } from '#formats/records';
import { HeroData } from './HeroData';
import type { HeroInfo } from './hero/HeroInfo';
import { getHeroByTeam, type HeroFilter, passesHighStarFilter } from './hero/lists';
import { getMaterialsCfg, sortArr } from './hero/materials';

const DEFAULT_ROW = 1;

const ruleOf = (hero: HeroInfo): Cfg<'HeroRebornCfg'> | undefined =>
  rowsOf(C.HeroRebornCfg).find(({ star, team }) => Number(star) === hero.star && team === hero.team);

/** The hero that is chosen for a rollback, with its price and the heroes that it returns. */
export class HeroFallBackData {
  static IHeroResSelect: HeroInfo | null = null;

  static getHeroByTeam(filters: readonly HeroFilter[]): HeroInfo[] {
    return getHeroByTeam(0, true)
      .filter(hero => passesHighStarFilter(hero, filters) && !C.HeroCfg[hero.cardId]?.isPup && ruleOf(hero))
      .sort(sortArr);
  }

  static addHeroToSelect(hero: HeroInfo): void {
    HeroFallBackData.IHeroResSelect = hero;
  }
  static resetView(): void {
    HeroFallBackData.IHeroResSelect = null;
  }
  static getHeroSelect(id: number): boolean {
    return HeroFallBackData.IHeroResSelect?.id === id;
  }
  static dropGoneHeroes(): void {
    if (!HeroData.getHeroExist(HeroFallBackData.IHeroResSelect?.id ?? 0)) HeroFallBackData.resetView();
  }

  /** The price; before a choice, that of the default row. */
  static getCostValues(): GItem | undefined {
    const hero = HeroFallBackData.IHeroResSelect;
    return (hero ? ruleOf(hero) : C.HeroRebornCfg[DEFAULT_ROW])?.cost[0];
  }

  /** The heroes that the table gives back for the chosen one. */
  static get backHeros(): GItem[] {
    const hero = HeroFallBackData.IHeroResSelect;
    if (!hero) return [];
    return (ruleOf(hero)?.back ?? []).flatMap(need => {
      const card = getMaterialsCfg(need, hero.cardId);
      return card ? [{ attr: RoleAttrEnum.Hero, id: card.cardId, num: need.num }] : [];
    });
  }
}

import { C, rowsOf } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { settingMap } from '#core/config/setting';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { Setting } from '#enums/settings';
import type { GItem } from '#formats/records';
import type { HeroInfo } from './HeroInfo';
import { shareOf, sumCosts, sumItemCount, wornItems } from './refunds';
import { checkOpenSpirit } from './worn';

/** Not rounded. An item that the setting does not name is returned whole. */
const scaled = (rows: readonly { cost: GItem[] }[], settingId: number): GItem[] =>
  sumCosts(rows).map(cost => ({
    ...cost,
    num: (cost.num * (shareOf(settingId, cost) ?? 100)) / 100,
  }));

function getHeroUpCost({ level }: HeroInfo): GItem[] {
  const paid = rowsOf(C.HeroUpCfg).filter(row => row.level >= 2 && row.level <= level);
  return scaled(paid, Setting.RollbackLevelRefund);
}

function getCrystalCost({ crisId }: HeroInfo): GItem[] {
  const own = C.CrisCfg[crisId];
  const paid = rowsOf(C.CrisCfg).filter(({ quality, starLv }) => own && quality <= own.quality && starLv < own.starLv);
  return scaled(paid, Setting.RollbackCrystalRefund);
}

const castParts = ({ star, heroId, equipSpirits }: HeroInfo) => (checkOpenSpirit(star, heroId) ? equipSpirits : []);

/** Here the setting's percentage is a divisor. */
function equipSpiritsBack(hero: HeroInfo): GItem[] {
  const costs = castParts(hero).flatMap(({ id, num }) =>
    Array.from({ length: num }, (_, i) => ConfigUtils.getEquipSpiritMap(id, num - i)?.cost ?? []).flat(),
  );
  return sumItemCount(costs).flatMap(cost => {
    const share = shareOf(Setting.CastingRefund, cost);
    return share ? [{ ...cost, num: Math.ceil((cost.num * 100) / share) }] : [];
  });
}

/** One hero of the camp's card for each cast part. */
export function castingHeroes(hero: HeroInfo): GItem[] {
  const cardId = settingMap(Setting.CastingCards)[hero.team];
  return castParts(hero).map(() => ({ attr: RoleAttrEnum.Hero, id: cardId, num: 1 }));
}

/** The goods that a rollback returns: first the gear, then what levels and crystal have cost. */
export function countHeroCostBack(hero: HeroInfo): GItem[] {
  const keyed = (items: GItem[], kind?: RoleAttrEnum) =>
    items.map(item => ({ item, key: Number(`${kind ?? item.attr}${item.id}`) }));
  const gear = [...keyed(wornItems(hero)), ...keyed(equipSpiritsBack(hero), RoleAttrEnum.Prop)];
  return [
    ...gear.sort((a, b) => a.key - b.key).map(({ item }) => item),
    ...sumItemCount([...getHeroUpCost(hero), ...getCrystalCost(hero)]),
  ];
}

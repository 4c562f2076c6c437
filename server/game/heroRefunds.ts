import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { Setting } from '#enums/settings';
import type { Hero } from '#formats/messages/heroes';
import type { GItem } from '#formats/records';
import { tables } from '../tables';
import { give, hero as heroCard } from '../tables/give';
import { sum } from './goods';
import { baseOf } from './startingHeroes';

// What comes back of a hero that is spent. Resolve and rollback count and round differently, as their previews do.

/** An item's percentage in a setting. */
function shareOf(settingId: number, { attr, id }: GItem): number | undefined {
  const shares = (tables.GlobalCfg.get(settingId)?.jsonValue ?? []) as { attr: number; id: number; scale: number }[];
  return shares.find(share => share.attr === attr && share.id === id)?.scale;
}

const costOf = (rows: readonly { cost: GItem[] }[]): GItem[] => sum(rows.flatMap(({ cost }) => cost));

const levelCosts = (from: number, to: number): GItem[] =>
  costOf([...tables.HeroUpCfg.values()].filter(({ level }) => level >= from && level <= to));

const wornBy = ({ equipId, churingaId, epigraphId }: Hero): GItem[] =>
  [
    ...equipId.map(id => give(RoleAttrEnum.Equip, 1, id)),
    give(RoleAttrEnum.Shenqi, 1, churingaId),
    ...epigraphId.map(id => give(RoleAttrEnum.Ming, 1, id)),
  ].filter(({ id }) => id);

/** For a hero that is resolved or used as material: its gear, and a share of its levels and crystal. */
export function materialRefund(hero: Hero): GItem[] {
  const scaled = (costs: GItem[], settingId: number) =>
    costs.map(cost => ({ ...cost, num: Math.ceil((cost.num * (shareOf(settingId, cost) ?? 0)) / 100) }));
  const crystalLevel = tables.CrisCfg.get(hero.crisId)?.lv ?? 0;
  return sum([
    ...wornBy(hero),
    ...scaled(hero.level > 1 ? levelCosts(1, hero.level) : [], Setting.ResolveLevelRefund),
    ...scaled(costOf([...tables.CrisCfg.values()].filter(({ lv }) => lv < crystalLevel)), Setting.ResolveCrystalRefund),
  ]);
}

function castingRefund({ cardId, equipSpirits }: Hero): GItem[] {
  if (!equipSpirits.length) return [];
  const steps = [...tables.EquipSpiritCfg.values()].filter(({ type, level }) =>
    equipSpirits.some(({ id, num }) => id === type && level >= 1 && level <= num),
  );
  const costs = costOf(steps).flatMap(cost => {
    const share = shareOf(Setting.CastingRefund, cost);
    return share ? [{ ...cost, num: Math.ceil((cost.num * 100) / share) }] : [];
  });
  const cards = tables.GlobalCfg.get(Setting.CastingCards)?.mapValue as Record<number, number>;
  return [heroCard(cards[baseOf(cardId)?.team ?? 0], equipSpirits.length), ...costs];
}

/** For a hero that is rolled back, besides the heroes of its table row. */
export function rollbackRefund(hero: Hero): GItem[] {
  const scaled = (costs: GItem[], settingId: number) =>
    costs.map(cost => ({ ...cost, num: (cost.num * (shareOf(settingId, cost) ?? 100)) / 100 }));
  const crystal = tables.CrisCfg.get(hero.crisId);
  const lowerCrystals = [...tables.CrisCfg.values()].filter(
    ({ quality, starLv }) => crystal && quality <= crystal.quality && starLv < crystal.starLv,
  );
  const invested = sum([
    ...scaled(levelCosts(2, hero.level), Setting.RollbackLevelRefund),
    ...scaled(costOf(lowerCrystals), Setting.RollbackCrystalRefund),
  ]);
  return [...castingRefund(hero), ...wornBy(hero), ...invested.map(cost => ({ ...cost, num: Math.floor(cost.num) }))];
}

import { getHeroTeamByCardId } from '#app/data/hero/cards';
import { AUtils } from '#app/utils/AUtils';
import { attrName, attrValue } from '#app/utils/attrText';
import { HeroUtils } from '#app/utils/HeroUtils';
import { L } from '#core/config/L';
import { FORMATION_SIZE, HaloKind } from '#enums/formation';
import type { Cfg, Gain } from '#formats/records';

type Halo = Cfg<'HeroHalosCfg'>;

export const isFull = (cards: readonly number[]): boolean => cards.filter(Boolean).length === FORMATION_SIZE;

/** How many heroes there are of each camp, the first camp first. */
export function campsOf(cards: readonly number[]): [camp: number, count: number][] {
  const teams = cards.filter(Boolean).map(getHeroTeamByCardId);
  const camps = [...new Set(teams)].sort((a, b) => a - b);
  return camps.map(camp => [camp, teams.filter(team => team === camp).length]);
}

/** The summed bonuses of a formation's halos. */
export function gainsOf(cards: readonly number[]): Gain[] {
  const gains: Gain[] = [];
  for (const [camp, count] of campsOf(cards)) {
    AUtils.CombineAttrArr(gains, HeroUtils.getHaloCfg(HaloKind.Number, count)?.attr ?? []);
    const own = HeroUtils.getHaloCfg(HaloKind.Camp, camp)?.attr ?? [];
    for (let hero = 0; hero < count; hero++) AUtils.CombineAttrArr(gains, own);
  }
  return gains;
}

/** The line that describes a halo. */
export function describeHalo({ name, con, attr }: Halo): string {
  const brings = attr.map(gain => attrValue(gain) + attrName(gain)).join(' ');
  return name ? L.getLanFM(name, con, brings) : brings;
}

import { FORMATION_SIZE, HaloKind } from '#enums/formation';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { WHOLE } from '../../tables/attributes';

type Halo = Cfg<'HeroHalosCfg'>;

/** The factor by which a formation's halo multiplies an attribute. Only a full formation has a halo. */
export function haloOf(cards: readonly number[]): (attr: number) => number {
  const camps = cards.map(card => tables.HeroBaseCfg.get(tables.HeroCfg.get(card)?.heroId ?? 0)?.team ?? 0);
  const rates = new Map<number, number>();
  const add = (isIt: (halo: Halo) => boolean): void => {
    const gains = [...tables.HeroHalosCfg.values()].find(isIt)?.attr ?? [];
    for (const { attr, num } of gains) rates.set(attr, (rates.get(attr) ?? 0) + num);
  };
  if (cards.length === FORMATION_SIZE) {
    for (const camp of new Set(camps)) {
      const count = camps.filter(other => other === camp).length;
      add(({ type, con }) => type === HaloKind.Number && con === count);
    }
    for (const camp of camps) add(halo => halo.type !== HaloKind.Number && halo.camp === camp);
  }
  return attr => 1 + (rates.get(attr) ?? 0) / WHOLE;
}

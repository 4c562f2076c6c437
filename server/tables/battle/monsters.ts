import { FormatType } from '#enums/battle';
import type { Cfg, TableName } from '#formats/records';
import { type AttributeTables, monsterAttributes, powerOfAttributes } from '../attributes';
import { heroes } from '../heroes';
import { makeRow, type Seed, type Seeds } from '../seeds';
import { settings } from '../settings';
import { heroSkills } from './heroSkills';

export interface MonsterGroup {
  /** The group's id. Its monsters get the ids `id * 10 + 1` to `id * 10 + 6`. */
  id: number;
  /** The power of all monsters together, as the client shows it. */
  power: number;
  /** 1 to 6; the default is 6. */
  count?: number;
  /** The camp of the first three monsters, the boss among them. */
  camp?: number;
  /** One monster is drawn larger and has half as much power again as each other one. */
  boss?: 'front' | 'back';
  /** Each monster has the highest level of its star, as screens show it that know only its card. */
  atTopLevel?: boolean;
}

export const BACK_BOSS_SLOT = 4;

/** The slots in the order in which they fill, and the layout that enlarges the first of them. */
const LAYOUTS = {
  none: { type: FormatType.common, slots: [0, 1, 2, 3, 4, 5] },
  front: { type: FormatType.Boss1, slots: [1, 0, 2, 3, 5, 4] },
  back: { type: FormatType.Boss2, slots: [BACK_BOSS_SLOT, 0, 2, 1, 3, 5] },
};
const BOSS_SHARES = 1.5;
const CAMP_MEMBERS = 3;
const HEALER = 5;

/** The jobs that suit each slot. Guardians and warriors stand in front, and only the last slot may hold a healer. */
const JOBS = [[1, 2], [1], [2, 1], [3], [4], [5]];

/** Narrows a choice, unless nothing would be left. */
function prefer<T>(list: readonly T[], isBetter: (item: T) => boolean): readonly T[] {
  return list.some(isBetter) ? list.filter(isBetter) : list;
}

function tableOf<T extends TableName>(name: T, seeds: Seeds): Map<number, Cfg<T>> {
  const rows = (seeds[name] as Seed<T>[]).map(seed => makeRow(name, seed));
  return new Map(rows.map(row => [Object.values(row)[0] as number, row]));
}

const rows: AttributeTables = {
  HeroCfg: tableOf('HeroCfg', heroes),
  HeroConCfg: tableOf('HeroConCfg', heroes),
  SkillCfg: tableOf('SkillCfg', heroSkills),
  GlobalCfg: tableOf('GlobalCfg', settings),
};
const stars = tableOf('HeroStarCfg', heroes);

export const powerOf = (cardId: number, level: number): number =>
  powerOfAttributes(rows, monsterAttributes(rows, cardId, level));

/** Every hero with its forms by level, each at the lowest star that allows the level. Their power ascends. */
const species = [...tableOf('HeroBaseCfg', heroes).values()].map(({ heroId, team, job }) => {
  const forms: Form[] = [];
  for (const { cardId, star } of [...rows.HeroCfg.values()].filter(card => card.heroId === heroId))
    for (let lel = forms.length + 1; lel <= stars.get(star)!.maxLel; lel++)
      forms.push({ cardId, lel, power: powerOf(cardId, lel) });
  const topForms = forms.filter(({ cardId }, i) => forms[i + 1]?.cardId !== cardId);
  return { heroId, team, job, forms, topForms };
});

interface Form {
  cardId: number;
  lel: number;
  power: number;
}

function nearestForm(forms: Form[], power: number): Form {
  let low = 0;
  let high = forms.length - 1;
  while (high - low > 1) {
    const middle = (low + high) >> 1;
    if (forms[middle].power < power) low = middle;
    else high = middle;
  }
  return power - forms[low].power < forms[high].power - power ? forms[low] : forms[high];
}

/** The card and the level of a hero with about that power. */
export const formOf = (heroId: number, power: number): Form =>
  nearestForm(species.find(kind => kind.heroId === heroId)!.forms, power);

/** A monster may miss its power by this share; the next one of its group makes up for it. */
const TOLERANCE = 0.08;

function makeGroup({ id, power, count = 6, camp, boss, atTopLevel = false }: MonsterGroup) {
  const { type, slots } = LAYOUTS[boss ?? 'none'];
  const used = new Set<object>();
  let powerLeft = power;
  let sharesLeft = count + (boss ? BOSS_SHARES - 1 : 0);
  const monsters = slots.slice(0, count).map((slot, place) => {
    const shares = boss && place === 0 ? BOSS_SHARES : 1;
    const wanted = (powerLeft * shares) / sharesLeft;
    const offers = species.map(kind => {
      const form = nearestForm(atTopLevel ? kind.topForms : kind.forms, wanted);
      return { kind, form, miss: Math.abs(form.power - wanted) };
    });
    const least = Math.min(...offers.map(({ miss }) => miss));
    let choice = prefer(offers, ({ miss }) => miss <= Math.max(least, wanted * TOLERANCE));
    choice = prefer(choice, ({ kind }) => !used.has(kind));
    choice = prefer(choice, ({ kind }) => kind.job !== HEALER || JOBS[slot].includes(HEALER));
    if (place < CAMP_MEMBERS) choice = prefer(choice, ({ kind }) => kind.team === camp);
    choice = prefer(choice, ({ kind }) => JOBS[slot].includes(kind.job));
    const { kind, form } = choice[(id + place * 7) % choice.length];
    used.add(kind);
    powerLeft -= form.power;
    sharesLeft -= shares;
    return { slot, row: { id: id * 10 + slot + 1, cardId: form.cardId, lel: form.lel } };
  });
  if (Math.abs(powerLeft) > power / 4)
    throw new Error(`monster group ${id}: ${count} monsters can't have power ${power}`);
  const members = Object.fromEntries(monsters.map(({ slot, row }) => [`m${slot + 1}`, row.id]));
  return { group: { id, ...members, type }, monsters: monsters.map(({ row }) => row) };
}

/** The rows of monster groups, for the default export of a feature's table file. */
export function monsterGroups(groups: readonly MonsterGroup[]): Seeds {
  const made = groups.map(makeGroup);
  return { MonsterGroupCfg: made.map(({ group }) => group), MonsterCfg: made.flatMap(({ monsters }) => monsters) };
}

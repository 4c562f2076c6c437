import { beforeEach, expect, test } from 'vitest';
import { HeroAttrKey } from '#app/data/hero/attributes';
import { getAttrStr, getHeroAttr, getHeroPower, getTujianAttr } from '#app/data/hero/strength';
import { EFuncType } from '#enums/EFuncType';
import { addRow } from '../../../../tests/rows';
import { createHeroInfoInstance, type HeroInfo, readCard } from './HeroInfo';

const HERO = 77;
const CARD = 7710;
const ACTIVE = 1;
const PASSIVE = 2;
const LATE = 3;
const CAST = 4;
/** Passive, without attributes. */
const BARE = 5;
const { hp, sd, atk, def, crit_rate } = HeroAttrKey;

const fixed = (attr: number, num: number) => ({ type: 1, attr, num });
const rate = (attr: number, num: number) => ({ type: 2, attr, num });

let hero: HeroInfo;
beforeEach(() => {
  addRow('HeroBaseCfg', { heroId: HERO, team: 3, job: 2 });
  addRow('HeroCfg', {
    cardId: CARD,
    heroId: HERO,
    star: 10,
    hp: 1000,
    sd: 100,
    atk: 180,
    def: 100,
    skill: [
      { skillId: ACTIVE, open: 1 },
      { skillId: PASSIVE, open: 11 },
      { skillId: LATE, open: 12 },
      { skillId: BARE, open: 1 },
    ],
  });
  addRow('HeroConCfg', { id: 1, minStar: 10, maxStar: 10, minLel: 1, maxLel: 50, hp: 150, sd: 50, atk: 100, def: 100 });
  addRow('HeroStarCfg', { star: 10, maxLel: 50 });
  const rates = [fixed(hp, 500), rate(hp, 1000), rate(hp, 500)];
  const parameter = (gains: typeof rates) => gains.map(({ type, attr, num }) => [0, attr, type, num]);
  addRow('SkillCfg', { id: ACTIVE, type: 2, parameter: parameter([fixed(hp, 9999)]) });
  addRow('SkillCfg', { id: PASSIVE, type: 3, parameter: parameter(rates) });
  addRow('SkillCfg', { id: LATE, type: 3, parameter: parameter([fixed(def, 10)]) });
  addRow('SkillCfg', { id: CAST, type: 3, parameter: parameter([fixed(atk, 7)]) });
  addRow('SkillCfg', { id: BARE, type: 3 });
  addRow('EquipCfg', { equipId: 10, equipPart: 1, equipAttr: [rate(hp, 2000)] });
  for (const id of [210001, 210002, 210003, 210004]) addRow('GlobalCfg', { id, intValue: 10 });
  addRow('GlobalCfg', { id: 210010, mapValue: { [hp]: 15, [sd]: 100, [atk]: 50, [def]: 50 } });
  for (const functionId of [EFuncType.EquipSpirit, EFuncType.HeroFetter, EFuncType.ShengWu, EFuncType.WarSpirit])
    addRow('FunctionOpenCfg', { functionId });
  hero = readCard({ ...createHeroInfoInstance(), cardId: CARD, level: 11, equipId: [10] });
});

test('flat values are added, percentages of one source too, and percentages of several sources multiply', () => {
  expect(getHeroAttr(hero)).toEqual({ [hp]: 4830, [sd]: 100, [atk]: 360, [def]: 200 });
  expect(getHeroPower(hero)).toBe(1105);
});

test('a secondary attribute adds a percentage as a value, and one without a weight adds no power', () => {
  addRow('GlobalCfg', { id: 210010, mapValue: { [hp]: 15, [crit_rate]: 100 } });
  addRow('EquipCfg', {
    equipId: 10,
    equipPart: 1,
    equipAttr: [rate(crit_rate, 30), fixed(crit_rate, 5), fixed(117, 8)],
  });
  expect(getHeroAttr(hero)).toMatchObject({ [crit_rate]: 35 });
  expect(getHeroAttr(hero)).not.toHaveProperty('117');
});

test.each([
  [1, 0],
  [2, 1],
  [3, 3],
  [4, 3],
])('%i worn pieces of a suit of three give the bonuses of its first steps', (worn, gained) => {
  const ids = [20, 21, 22, 23].slice(0, worn);
  for (const equipId of ids)
    addRow('EquipCfg', { equipId, equipPart: equipId - 19, suitId: 5, equipAttr: [fixed(sd, 0)] });
  addRow('EquipSuitCfg', { suitId: 5, suitType: 3, suitAttr: [fixed(sd, 1), fixed(sd, 2), fixed(sd, 4)] });
  hero.equipId = ids;
  expect(getHeroAttr(hero)?.[sd]).toBe(100 + gained);
});

test('gear adds its special attributes only to heroes of its job or camp', () => {
  addRow('EquipCfg', { equipId: 10, equipAttr: [fixed(sd, 1)], specialType: 2, specialAttr: [fixed(sd, 10)] });
  addRow('ChuringaCfg', { churId: 4, churAttr: [fixed(sd, 100)], spechurType: 4, spechurAttr: [fixed(sd, 1000)] });
  hero.churingaId = 4;
  expect(getHeroAttr(hero)?.[sd]).toBe(211);
  hero.team = 4;
  expect(getHeroAttr(hero)?.[sd]).toBe(1211);
});

test('cast gear replaces the hero’s own skill, and every skill counts towards the power', () => {
  addRow('FunctionOpenCfg', { functionId: EFuncType.EquipSpirit, defaultBtn: 1 });
  addRow('EquipSpiritSkillCfg', { heroId: HERO, open: 1, skill2: [CAST] });
  addRow('EquipCfg', { equipId: 10, equipPart: 2, quality: 6, starLevel: 1 });
  expect(getHeroAttr(hero)).toMatchObject({ [hp]: 4025, [atk]: 360, [def]: 210 });
  hero.equipSpirits = [{ id: 2, num: 3 }];
  expect(getHeroAttr(hero)).toMatchObject({ [hp]: 3000, [atk]: 367, [def]: 210 });
});

test.each([
  [1, 1500, 100],
  [50, 10_753, 600],
  [0, 10_753, 600],
])('a hero card on level %i has its own power, without what unlocks later', (level, health, defence) => {
  expect(getTujianAttr(CARD, level)).toMatchObject({ [hp]: health, [def]: defence });
});

test.each([
  [2, atk, 1500, '+15.0%'],
  [1, crit_rate, 1500, '+15.0%'],
  [1, atk, -20, '-20'],
])('of the type %i, %i by %i reads %s', (type, attr, value, text) => {
  addRow('RoleAttributeCfg', { id: crit_rate, unitType: 2 });
  addRow('RoleAttributeCfg', { id: atk, unitType: 1 });
  expect(getAttrStr(type, attr, value)).toBe(text);
});

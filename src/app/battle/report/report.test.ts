import { beforeEach, expect, test, vi } from 'vitest';
import { BattleData } from '#app/data/BattleData';
import { RoleData } from '#app/data/RoleData';
import { BattleActType, BattleAttrType, BattleSide, BattleType } from '#enums/battle';
import type { FightReport, ReportAction, ReportCamp, ReportResult } from '#formats/messages/fights';
import { addRow } from '../../../../tests/rows';

const ME = 42;
const HERO = 1;
const FRIEND = 2;
const FOE = 7;
const TOTEM = 20;
const OTHER_TOTEM = 21;

const unit = (i: number, p: Record<number, number> = {}) => ({
  i,
  t: 100 + i,
  p: Object.entries(p).map(([k, v]) => ({ k: Number(k), v })),
});
const own: ReportCamp = {
  r: { r: ME, n: '我' },
  f: [unit(HERO), unit(FRIEND)],
  t: unit(TOTEM),
  w: true,
  h: [3],
};
const other: ReportCamp = { f: [unit(FOE), unit(8)], t: unit(OTHER_TOTEM), a: [unit(9)] };
const read = (report: Partial<FightReport>) =>
  BattleData.initBattle({ f: BattleType.Main, a: own, b: other, r: [{ i: 1 }], ...report });

beforeEach(() => {
  RoleData.rid = ME;
  vi.spyOn(console, 'error').mockReturnValue();
});

const hit = (h: number, b: number, v: number, ...f: number[]): ReportResult => ({ h, b, v, f: f.length ? f : [0] });

test.each<[string, ReportCamp, ReportCamp, [isAttackCamp: boolean, isWin: boolean, first: number]]>([
  ['attacked', own, other, [true, true, HERO]],
  ['was attacked', other, own, [false, true, HERO]],
  ['stands in the attacked team', other, { ...own, r: { r: 5, m: [6, ME] } }, [false, true, HERO]],
  ['watches others', other, { ...own, r: { r: 5 } }, [true, false, FOE]],
])('the player’s camp is the lower one when he %s', (_, a, b, [isAttackCamp, isWin, first]) => {
  const battle = read({ a, b });
  expect([battle.isAttackCamp, battle.isWin]).toEqual([isAttackCamp, isWin]);
  expect(battle.getCampUnits(BattleSide.SideDown)[0].id).toBe(first);
});

test('units are found by id; totems are listed separately and substitutes come last', () => {
  const battle = read({ b: { ...other, f: [unit(FOE), unit(FOE)] } });
  expect(battle.mainCampUnits.map(({ id }) => id)).toEqual([HERO, FRIEND, TOTEM, FOE, OTHER_TOTEM]);
  expect(battle.getCampUnits(BattleSide.SideUp).map(({ id }) => id)).toEqual([FOE, FOE, OTHER_TOTEM, 9]);
  expect(battle.myWarcraft).toMatchObject({ id: TOTEM, grid: -1, type: -1 });
  expect(battle.subCampUnits.map(({ id }) => id)).toEqual([9]);
});

test('damage and healing count for the unit that caused them', () => {
  const skill: ReportAction = {
    a: HERO,
    s: 1,
    r: [hit(HERO, FOE, 100), hit(HERO, FRIEND, -40), hit(HERO, FOE, 50, 5)],
  };
  const poison: ReportAction = { a: FOE, t: BattleActType.CalcBuff, r: [hit(HERO, FOE, 30)] };
  const heal = (h: number): ReportAction => ({ a: h, t: BattleActType.TotemPasiv, r: [hit(h, FRIEND, -5)] });
  const sa = [{ a: FRIEND, t: BattleActType.Exeffect, r: [hit(FRIEND, FOE, 7)] }];
  const battle = read({ r: [{ i: 1, a: [{ ...skill, sa }, poison, heal(TOTEM), heal(FOE)] }] });
  expect(battle.getUnit(HERO)).toMatchObject({ totalHurt: 130, totalCure: 40, totalBeHurt: 0 });
  expect(battle.getUnit(FOE)).toMatchObject({ totalHurt: 0, totalBeHurt: 137 });
  expect([battle.myWarcraft?.totalCure, battle.beWarcraft?.totalCure]).toEqual([5, 5]);
  expect([battle.myTotalHurt, battle.myTotalCure, battle.beTotalCure, battle.beTotalBeHurt]).toEqual([137, 45, 5, 137]);
});

test('a battle lists each effect to preload once', () => {
  for (const id of [1, 2, 3]) addRow('SkilleffectCfg', { effectid: id, source: `e${id}` });
  addRow('SkilleventCfg', { skilleventid: 5, acteffectid: [1, 99], hiteffectid: 2 });
  addRow('SkillCfg', { id: 10, skilleventid: 5 });
  addRow('BuffCfg', { id: 11, showEffect: 1, forcetEffect: 3 });
  const sa = [{ a: FOE, t: BattleActType.AddBuff, s: 11 }];
  expect([...read({ r: [{ i: 1, a: [{ a: HERO, s: 10, sa }] }] }).effResList]).toEqual(['e1', 'e2', 'e3']);
});

test("a fighter's details can be opened like those of an own hero", () => {
  const { SHOW_POWER, SHOW_EQUIP_PART1, SHOW_EQUIP_SPIRIT_PART2, SHOW_WAR_SPIRIT_PART4, SKILL_HURT_ADD } =
    BattleAttrType;
  const values = {
    [BattleAttrType.MaxHp]: 500,
    [SKILL_HURT_ADD]: 12_000,
    [SHOW_POWER]: 99,
    [SHOW_EQUIP_PART1]: 71,
    [SHOW_EQUIP_PART1 + 1]: 0,
    [SHOW_EQUIP_SPIRIT_PART2]: 3,
    [SHOW_WAR_SPIRIT_PART4]: 44,
  };
  const fighter = read({ a: { ...own, f: [unit(HERO, values)] } }).getUnit(HERO)!;
  expect(fighter.toArenaGetHeroInfo()).toMatchObject({
    rid: HERO,
    power: 99,
    properties: [
      { attr: SKILL_HURT_ADD, value: 2000 },
      { attr: BattleAttrType.MaxHp, value: 500 },
    ],
    equips: [71],
    equipSpirits: [{ id: 2, num: 3 }],
    warSpirits: [{ tid: 44 }],
  });
});

test('a side without a player shows the portrait of one of its monsters', () => {
  addRow('HeroBaseCfg', { heroId: 7, name: 5 });
  addRow('HeroCfg', { cardId: 108, heroId: 7 });
  const battle = read({ b: { f: [unit(FOE), unit(8)] } });
  expect(battle.myRole).toMatchObject({ rid: ME, nick: '我' });
  expect(battle.getBeRole(3)).toMatchObject({ tid: 108, head: 108 });
});

test.each([
  [0, 101],
  [999, 101],
  [51, 101],
  [52, 7],
  [53, 104],
])('a fight of the kind %i uses map %i', (f, map) => {
  addRow('FightTypeCfg', { id: 51 });
  addRow('FightTypeCfg', { id: 52, backGround: 1 });
  addRow('FightTypeCfg', { id: 53, backGround: 104 });
  addRow('GlobalCfg', { id: 300000, listValue: [3, 7] });
  expect(read({ f }).mapId).toBe(map);
});

test.each([
  [15, 0, false, true],
  [15, 0, true, false],
  [14, 0, false, false],
  [5, 5, false, true],
])('after %i rounds of at most %i, with the outcome %s, time is the reason: %s', (rounds, maxRound, w, isLate) => {
  addRow('FightTypeCfg', { id: 54, maxRound });
  const battle = read({ f: 54, a: { ...own, w }, r: Array.from({ length: rounds }, (_, i) => ({ i })) });
  expect(battle.isMaxRoundFail).toBe(isLate);
});

test('a battle is finished after its last round, can be reset, and is finished when it has none', () => {
  const battle = read({ r: [{ i: 1 }, { i: 2 }] });
  const played: number[] = [];
  for (let round = battle.doingRound; round; round = battle.doingRound) {
    played.push(battle.round);
    round.doingAction();
  }
  expect([played, battle.isFinish]).toEqual([[1, 1, 2, 2], true]);
  battle.reset();
  expect([battle.isFinish, battle.round]).toEqual([false, 1]);
  expect(read({ r: [] }).isFinish).toBe(true);
});

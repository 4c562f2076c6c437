import { expect, test } from 'vitest';
import { BattleType, BattleActType as Do, BattleAttrType as Key } from '#enums/battle';
import { FormationType } from '#enums/formation';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { tables } from '../../tables';
import { monsterAttributes, powerOfAttributes } from '../../tables/attributes';
import { monsterGroups } from '../../tables/battle/monsters';
import { Effect } from '../../tables/battle/skills';
import { Talent, Totem } from '../../tables/battle/totems';
import { Refusal } from '../../tables/errors';
import { give, gold } from '../../tables/give';
import { heroesOf, pushPower } from '../features/heroes';
import { countOf, pay, reward } from '../goods';
import { client, player, useBeginner } from '../useBeginner';
import { type Camp, fight, fightSeries, findReport, type Seat, seatOf, sendFight, storeReport, teamOf } from '.';
import { MAX_STORED_REPORTS } from './storedReports';

useBeginner();

const WARRIOR = 1160105;
const camp = (level: number, ...seats: Partial<Seat>[]): Camp => ({
  seats: (seats.length ? seats : [{}]).map((seat, slot) => ({ slot, cardId: WARRIOR, level, ...seat })),
});
const challenge = (formation: Camp, enemy: Camp, stars?: number[]) => ({
  type: BattleType.Tower,
  formation,
  enemy,
  stars,
});
const attribute = (unit: { p?: { k: number; v: unknown }[] }, key: Key) => unit.p!.find(({ k }) => k === key)!.v;

test('a lost boss fight records its damage, pays its reward, and the next fight starts with the remaining health', async () => {
  const boss = camp(100, { maxHp: 5e9, hp: 4e9 });
  const first = fight(player, challenge(camp(90, {}, {}), boss));
  expect(first).toMatchObject({ isWon: false, enemy: [{ maxHp: 5e9, hp: 4e9 - first.damage }] });
  expect(first.damage).toBeGreaterThan(0);
  const pushes = await client.during(() => sendFight(player, first, [RewardType.GET_ITEM, [gold(first.damage)]]));
  expect(pushes.map(([name]) => name)).toEqual(['onAwardShowResp', 'FightResult', 'onPropertyUpdate']);
  const [unit] = fight(player, challenge(camp(1), { seats: first.enemy })).report.b.f!;
  const { hp, energy } = first.enemy[0];
  expect([attribute(unit, Key.BatPreHp), attribute(unit, Key.BatPreEnergy)]).toEqual([hp, energy]);
});

test('a fight report leaves out heroes without health, and has at least one round', () => {
  const { report, own, isWon } = fight(player, challenge(camp(10, { hp: 0 }, {}), camp(10, { hp: 0 })));
  expect(report).toMatchObject({ a: { f: [{ g: 1 }] }, b: { f: [] }, r: [{ i: 1 }] });
  expect([isWon, own[0].hp]).toEqual([true, 0]);
  const refusal = `refused: ${Refusal.NoHero}`;
  expect(() => fight(player, challenge(camp(10, { hp: 0 }), camp(1)))).toThrow(refusal);
  expect(() => fight(player, { ...challenge(camp(1), camp(1)), formation: FormationType.ARENA_ATK })).toThrow(refusal);
});

test('while the last one of a side is still to rise, no hero strikes the air, and no totem heals it', () => {
  const rebirth = [...tables.SkillCfg.values()].find(({ effect }) => effect === Effect.Rebirth)!;
  // Full of energy in every round.
  const totem = { id: Totem.Hart, activeLv: 1, passives: [{ order: Talent.Energy, level: 100 }] };
  const enemy = camp(1, { skillIds: [rebirth.id], attributes: { [Key.SPEED]: 1e9 } });
  const { report } = fight(player, challenge(camp(100, {}, {}, {}), { ...enemy, totem }));
  const skills = report.r!.flatMap(({ a }) => a!).filter(({ t }) => t === Do.Skill);
  const withoutTarget = skills.filter(({ a, r }) => r!.every(({ b }) => b === a));
  expect(withoutTarget.map(({ s }) => s)).toEqual([rebirth.id]);
});

test.each([
  ['a clean win', camp(100), camp(1), [1, 2, 3]],
  ['a fallen hero', camp(30, { level: 1, hp: 1 }, { level: 25 }, { level: 25 }), camp(30, { energy: 100 }), [1, 2]],
  ['a loss', camp(1), camp(100), []],
])('stars of %s', (_, own, enemy, stars) => {
  expect(fight(player, challenge(own, enemy, [1, 2, 3]))).toMatchObject({ stars, report: { s: [1, 2, 3], x: stars } });
});

test.each([
  ['WWL', 2, true],
  ['LLW', 2, false],
  ['WLW', 3, true],
])('the series %s ends after %i battles', (plan, count, isWon) => {
  const challenges = [...plan].map(result => challenge(camp(50), camp(result === 'W' ? 1 : 100)));
  const series = fightSeries(player, challenges);
  expect(series.isWon).toBe(isWon);
  expect(series.battles.at(-1)!.report).toMatchObject({ t: count, o: count });
});

test('gear and the sources of features strengthen a hero in the fight and in its power', () => {
  const [hero] = heroesOf(player);
  const attack = () => {
    const { report } = fight(player, challenge(teamOf([player], [seatOf(player, hero, 0)]), camp(1)));
    return Number(attribute(report.a.f![0], Key.ATTACK));
  };
  const bare = { attack: attack(), power: hero.power };
  hero.equipId = [1010];
  player.game.attributeSources.push(() => [{ attr: Key.ATTACK, type: 2, num: 10_000 }]);
  expect(attack()).toBe((bare.attack + tables.EquipCfg.get(1010)!.equipAttr[0].num) * 2);
  pushPower(player);
  expect(hero.power).toBeGreaterThan(bare.power);
});

test('a stored battle report is returned unchanged until newer ones of its kind replace it', () => {
  const { report } = fight(player, challenge(camp(1), camp(1)));
  const id = storeReport(player.game, report);
  for (let i = 0; i < MAX_STORED_REPORTS; i++) storeReport(player.game, { ...report, f: BattleType.ARENA_DEFENCE3 });
  expect(findReport(player.game, id)).toEqual(report);
  for (let i = 0; i < MAX_STORED_REPORTS; i++) storeReport(player.game, report);
  expect(() => findReport(player.game, id)).toThrow(`refused: ${Refusal.NoReplay}`);
});

test.each([
  { power: 1200, count: 2 },
  { power: 20_000, camp: 4 },
  { power: 150_000, boss: 'back' as const },
  { power: 800_000, camp: 2 },
])('the power of a monster group is calculated: %o', group => {
  const monsters = monsterGroups([{ id: 7, ...group }]).MonsterCfg!;
  const powers = monsters.map(({ cardId, lel }) =>
    powerOfAttributes(tables, monsterAttributes(tables, +cardId!, +lel!)),
  );
  expect(powers).toHaveLength(group.count ?? 6);
  expect(powers.reduce((sum, power) => sum + power) / group.power).toBeCloseTo(1, 1);
});

test('kinds of goods without a store of their own are counted and can be paid', () => {
  reward(player, RewardType.GET_ITEM, [give(Kind.Score, 5), give(Kind.Crystal, 2, 3)]);
  pay(player, [give(Kind.Score, 4)]);
  expect([countOf(player, Kind.Score), countOf(player, Kind.Crystal, 3), countOf(player, Kind.Crystal, 1)]).toEqual([
    1, 2, 0,
  ]);
  expect(() => pay(player, [give(Kind.Score, 2)])).toThrow(`refused: ${Refusal.TooPoor}`);
});

import { beforeAll, expect, test } from 'vitest';
import { BattleActType as Act, BtStateType, BattleHurtType as Hurt, BattleSkillMoveType as Move } from '#enums/battle';
import type { ReportAction, ReportResult, ReportRound, ReportSubAction } from '#formats/messages/fights';
import { addRow } from '../../../../tests/rows';
import type { BattleAction } from './BattleAction';
import { BattleRound } from './BattleRound';
import { readRound } from './records';

const HERO = 1;
const FOE = 7;
const OTHER = 8;
const FRIEND = 2;
/** Skills and extra effects bear the ids of their events, which are the ways to move. */
const PLAIN = 20;
const REVIVE = 21;
const GREAT = 100 + Move.MoveFront;
const UNKNOWN = 999;
const LOST = 22;
const BUFF = 50;
const TALENT = 31;
const ECHO = 30;
const UNDYING = 32;

beforeAll(() => {
  for (const position of [...Object.values(Move).map(Number).filter(Boolean), 11]) {
    addRow('SkilleventCfg', { skilleventid: position, position });
    addRow('SkillCfg', { id: position, skilleventid: position });
    addRow('ExEffectCfg', { id: position, skilleventid: position });
  }
  addRow('SkillCfg', { id: PLAIN });
  addRow('SkillCfg', { id: REVIVE, effect: 4 });
  addRow('SkillCfg', { id: GREAT, type: 2, skilleventid: Move.MoveFront });
  addRow('SkillCfg', { id: LOST, skilleventid: 77 });
  addRow('ExEffectCfg', { id: ECHO, skilleventid: Move.Situ });
  addRow('ExEffectCfg', { id: TALENT });
  addRow('ExEffectCfg', { id: UNDYING, effect: 20 });
});

const hit = (b: number, v: number, ...f: number[]): ReportResult => ({ h: HERO, b, v, f: f.length ? f : [0] });
const skill = (s: number, r: ReportResult[], sa: ReportSubAction[] = []): ReportAction => ({ a: HERO, t: 0, s, r, sa });
const buff = (a: number, ba = HERO): ReportSubAction => ({ a, ba, t: Act.AddBuff, s: BUFF });
const extra = (s: number, ...r: ReportResult[]): ReportSubAction => ({ a: HERO, t: Act.Exeffect, s, r });

function play(round: Partial<ReportRound>): readonly BattleAction[][] {
  const played = new BattleRound(readRound({ i: 1, ...round }));
  const groups: BattleAction[][] = [];
  for (let group = played.doingAction(); group; group = played.doingAction()) groups.push([...group]);
  return groups;
}
const names = (groups: readonly BattleAction[][]) =>
  groups.map(group => group.map(({ type }) => BtStateType[type]).join(' '));
/** The groups of one action, without the end of the round. */
const groupsOf = (action: ReportAction) => play({ a: [action] }).slice(0, -2);
const find = (groups: readonly BattleAction[][], type: BtStateType) => groups.flat().find(step => step.type === type)!;

const shadows = (step: string) => `${step} ${step}`;
const ONE = [hit(FOE, 100)];
const TWO = [...ONE, hit(OTHER, 100), hit(FOE, 25, Hurt.Energy)];

test.each<[string, ReportAction, string[]]>([
  ['a blow in front of the target', skill(Move.MoveFront, ONE), ['Move Skill', 'ExHurt', 'Empty']],
  ['a great skill', skill(GREAT, ONE), ['Move', 'Skill', 'ExHurt', 'Empty']],
  ['a skill that hits nobody', skill(Move.MoveFront, []), ['ExHurt', 'Empty']],
  ['a skill cast from its place', skill(Move.Situ, ONE), ['Skill', 'ExHurt', 'Empty']],
  ['a skill without an event', skill(PLAIN, ONE), ['Skill', 'ExHurt']],
  ['a skill without a row', skill(UNKNOWN, ONE), ['Skill', 'ExHurt']],
  ['a skill whose event has no row', skill(LOST, ONE), ['Skill', 'ExHurt', 'Empty']],
  ['an unknown way to move', skill(11, ONE), ['ExHurt', 'Empty']],
  ['a return to life', skill(REVIVE, [hit(HERO, -500)]), ['Rebirth']],
  ['a buff on somebody else, without an event', skill(PLAIN, [], [buff(FRIEND)]), ['ShowSkillName', 'Skill', 'ExHurt']],
  [
    'a buff with an effect',
    { ...skill(BUFF, ONE, [buff(FOE), buff(FOE)]), t: Act.AddBuff },
    ['AddBuff Hurt', 'ShowSkillName', 'AddBuff', 'AddBuff'],
  ],
  ['a lost buff', { ...skill(BUFF, []), t: Act.DelBuff }, ['DelBuff']],
  ['a talent of a totem', { ...skill(1, ONE), t: Act.TotemPasiv }, ['Hurt']],
  ['a talent that does nothing', { ...skill(1, []), t: Act.TotemPasiv }, []],
  ['an extra effect', { ...skill(Move.Flash, ONE), t: Act.Exeffect }, ['Move ExSkill', 'ExHurt']],
  [
    'what a skill sets off',
    skill(Move.MoveFront, ONE, [buff(FOE), extra(ECHO, hit(OTHER, 5)), { ...skill(PLAIN, ONE) }]),
    ['ShowSkillName', 'Move Skill', 'ExHurt', 'ExSkill', 'ExHurt', 'Skill', 'ExHurt', 'Empty'],
  ],
  [
    'shadows',
    skill(Move.Shadow, TWO, [buff(FOE), extra(ECHO, hit(OTHER, 5))]),
    [
      'ShowSkillName',
      'NoSkillEvBuff',
      [shadows('CreateShadow'), shadows('Move'), shadows('Skill')].join(' '),
      'ExHurt',
      shadows('DelShadow'),
      'ShowSkillName',
      'ExSkill',
      'ExHurt',
      'Empty',
    ],
  ],
  [
    'shadows beside the unit',
    skill(Move.ShadowVir, TWO),
    [
      'NoSkillEvBuff',
      [shadows('CreateVirShadow'), shadows('Move'), shadows('Skill'), 'Skill'].join(' '),
      'ExHurt',
      shadows('DelShadow'),
      'Empty',
    ],
  ],
])('%s', (_, action, groups) => {
  expect(names(groupsOf(action))).toEqual(groups);
});

test('a round starts with substitutions and ends with the effects of buffs', () => {
  const poison = (v: number): ReportAction => ({
    a: FOE,
    t: Act.CalcBuff,
    s: BUFF,
    r: [{ h: HERO, b: FOE, v, f: [0] }],
  });
  const groups = play({ f: [21, 22], a: [poison(30), poison(20)] });
  expect(names(groups)).toEqual(['DoSubUnit', 'CalcBuff CalcBuffHurt', 'Empty']);
  expect(groups[0][0].affectList.map(({ beHiterId }) => beHiterId)).toEqual([21, 22]);
  expect(groups[1][1].skHurtMap.get(FOE)!.map(({ hurt }) => hurt)).toEqual([-30, -20]);
  expect(names(play({}))).toEqual(['CalcBuffHurt', 'Empty']);
});

test('a hit contains the buffs of its target; the results for other units are separate', () => {
  const onFriend = { ...buff(FRIEND), r: [hit(FRIEND, -10)] };
  const kept = extra(UNDYING, hit(FOE, -1));
  const step = find(groupsOf(skill(Move.Situ, ONE, [buff(FOE), onFriend, extra(TALENT, hit(FOE, 7)), kept])), 7);
  expect(step.hitBuffActMap.get(FOE)).toMatchObject([{ type: BtStateType.AddBuff, atterId: FOE, skillId: BUFF }]);
  expect(step.noHitBuffActList).toMatchObject([{ atterId: FRIEND }]);
  expect(step.suActAffMap.get(FRIEND)).toMatchObject([{ hurt: 10 }]);
  expect(step.skHurtMap.get(FOE)!.map(({ hurt }) => hurt)).toEqual([-100, -7, 1]);
  expect(step.hitAffList).toHaveLength(1);
  expect([...step.exSkillMap.values()].map(({ skillCfgId }) => skillCfgId)).toEqual([TALENT, UNDYING]);
  expect([step.isUnDie(FOE), step.isUnDie(FRIEND)]).toEqual([true, false]);
});

test('an extra effect with its own animation includes those that follow it', () => {
  const groups = groupsOf(skill(Move.Situ, ONE, [extra(ECHO, hit(OTHER, 5)), extra(TALENT, hit(FRIEND, -9))]));
  expect(find(groups, BtStateType.ExSkill).suActAffMap.get(FRIEND)).toMatchObject([{ hurt: 9 }]);
});

test('each shadow clone plays one result, and the remaining results follow', () => {
  const groups = groupsOf(skill(Move.Shadow, [hit(FOE, 25, 5), hit(FOE, 50, 5, 0), hit(OTHER, 100)]));
  const strikes = groups.flat().filter(({ type }) => type === BtStateType.Skill);
  expect(strikes.map(({ shadowId, beHiterId }) => [shadowId, beHiterId])).toEqual([
    [2, FOE],
    [3, OTHER],
  ]);
  expect(find(groups, BtStateType.ExHurt).affectList.map(({ hurt }) => hurt)).toEqual([-25, -50]);
});

test.each([
  ['critical if any hit was', [hit(FOE, 100, Hurt.Crit), hit(FOE, 50)], { hurt: -150, flag: Hurt.Crit }],
  ['critical beside other flags', [hit(FOE, 100, 0, Hurt.Crit, 9)], { hurt: -100, flag: Hurt.Crit }],
  ['blocked if nothing went through', [hit(FOE, 0, Hurt.PerfectBlock)], { hurt: 0, flag: Hurt.PerfectBlock }],
  ['plain if something did', [hit(FOE, 0, Hurt.PerfectBlock), hit(FOE, 9)], { hurt: -9, flag: 0, flags: [0] }],
  ['blocked in part', [hit(FOE, 5, Hurt.CommonBlock), hit(FOE, 9)], { hurt: -14, flag: Hurt.CommonBlock }],
  ['apart from energy and healing', [hit(FOE, 5), hit(FOE, 25, 5), hit(FOE, -3)], { hurt: -5 }],
])('the damage of a unit in one number is %s', (_, results, total) => {
  const step = find(groupsOf(skill(Move.Situ, results)), BtStateType.Skill);
  expect(step.totHurtMap.get(FOE)).toMatchObject(total);
});

test('a round can be replayed, and returns its steps to the pool', () => {
  const round = new BattleRound(readRound({ i: 3, a: [skill(Move.MoveFront, ONE, [buff(FOE)])] }));
  const first = [round.doingAction(), round.doingAction()];
  round.reset();
  expect([round.doingAction(), round.doingAction()]).toEqual(first);
  const [, [, strike]] = first as BattleAction[][];
  round.clear();
  expect([round.isFinish, round.doingAction(), strike.affectList.length, strike.hitBuffActMap.size]).toEqual([
    true,
    null,
    0,
    0,
  ]);
});

import { afterEach, expect, test, vi } from 'vitest';
import { BattleEffect } from '#app/battle/effects/BattleEffect';
import { BattleRecord } from '#app/battle/report/BattleRecord';
import type { BattleAction } from '#app/battle/rounds/BattleAction';
import type { BattleAffect } from '#app/battle/rounds/BattleAffect';
import { BattleActType, BattleBuffType, BattleHurtType, BattleSkillMoveType, BtStateType } from '#enums/battle';
import type { ReportResult, ReportSubAction } from '#formats/messages/fights';
import type { Cfg } from '#formats/records';
import { rows } from '../../../../../tests/rows';
import { BattleTime } from '../BattleTime';
import type { Field } from '../Field';
import { doSkill } from '../skills';

const HERO = 1;
const FOE = 7;
const OTHER = 8;
const SKILL = 500;
const EFFECT = 600;
const FIRE = 700;
/** Milliseconds: how long the effect is seen, and a target reacts. */
const SEEN = 600;
const REACTS = 500;

vi.spyOn(BattleEffect, 'effTime').mockReturnValue(SEEN);
afterEach(() => {
  BattleTime.dropTriggers();
  BattleTime.useSpeed(0);
});

let log: string[] = [];
let now = 0;
const note = (what: string): void => void log.push(`${now} ${what}`);

/** A stub unit that records its calls. */
function standIn(id: number) {
  const unit = {
    unitId: id,
    isliving: true,
    hp: 1000,
    maxHp: 1000,
    power: 0,
    stateType: BtStateType.Idle,
    dieSound: 0,
    doAttack: () => 800,
    doBack: () => note('back'),
    getBackTime: () => 80,
    lunge() {},
    getHitTime: () => REACTS,
    getDoBuffTime: () => 200,
    doWaitHit: () => unit.setStateType(BtStateType.WaitHit),
    setStateType: (state: BtStateType) => {
      unit.stateType = state;
      if (state === BtStateType.Idle && id === FOE) note('free');
    },
    changeColor: () => note(`${id} flushes`),
    doHit: ({ hurt }: BattleAffect) => note(`${id} hit ${hurt}`),
    doBuff: ({ hurt }: BattleAffect) => note(`${id} changes ${hurt}`),
    playHitSound() {},
  };
  return unit;
}

/** Plays a skill, and returns what happens at each step. */
function play(event: Partial<Cfg<'SkilleventCfg'>>, results: ReportResult[], sa: ReportSubAction[] = []): string[] {
  rows('SkillCfg', { id: SKILL, skilleventid: SKILL });
  rows('SkilleffectCfg', { effectid: EFFECT, actionkey: 300, many: 1 });
  rows('SkilleventCfg', { skilleventid: SKILL, ackaction: 1, position: BattleSkillMoveType.Situ, ...event });
  rows('BuffCfg', { id: FIRE, type: BattleBuffType.Burn });
  const unit = (i: number) => ({ i, t: 1, p: [] });
  const battle = new BattleRecord();
  const a = [{ a: HERO, t: 0, s: SKILL, r: results, sa }];
  battle.init({ f: 10, a: { f: [unit(HERO)] }, b: { f: [unit(FOE), unit(OTHER)] }, r: [{ i: 1, a }] });
  const { doingRound: round } = battle;
  let step: BattleAction | undefined;
  while (!step) step = round!.doingAction()!.find(({ type }) => type === BtStateType.Skill);
  const units = [HERO, FOE, OTHER].map(standIn);
  const find = (id: number) => units.find(({ unitId }) => unitId === id);
  const field = {
    units,
    getUnit: find,
    living: find,
    actor: () => units[0],
    playBattleEffect: (id: number) => note(`effect ${id}`),
    texts: {
      showFloatBlood: ({ unitId }: { unitId: number }, { hurt }: { hurt: number }) => note(`${unitId} reads ${hurt}`),
      showBloodNum: ({ unitId }: { unitId: number }, _: unknown, part: number) => note(`${unitId} reads ${part}`),
    },
  };
  [log, now] = [[], 0];
  BattleTime.startTriggers();
  doSkill(field as unknown as Field, step);
  for (now = 1; now < 200; now++) BattleTime.runTriggers();
  return log;
}

const hit = (b: number, v: number, ...f: number[]): ReportResult => ({ h: HERO, b, v, f: f.length ? f : [0] });

test('a hit plays its effect, then flashes the target and shows the damage, then frees the units', () => {
  expect(play({ hitkey: [400], hiteffectid: EFFECT }, [hit(FOE, 100)])).toEqual([
    `24 effect ${EFFECT}`,
    '42 7 flushes',
    '42 7 hit -100',
    '42 7 reads -100',
    '82 free',
  ]);
});

test('a skill with several hits shows its damage in parts, and applies it once', () => {
  const entries = play({ hitkey: [100, 200, 300], hiteffectid: EFFECT }, [hit(FOE, 100)]);
  expect(entries.filter(line => /reads|hit/.test(line))).toEqual([
    '6 7 reads -34',
    '12 7 reads -34',
    '18 7 reads -34',
    '24 7 hit -100',
  ]);
});

test('targets are hit one after the other, and healing numbers follow damage numbers', () => {
  const entries = play({ hitkey: [0], effecfinterval: 100 }, [hit(FOE, 300), hit(FOE, -100), hit(OTHER, 50)]);
  expect(entries.filter(line => /reads|hit/.test(line))).toEqual([
    '1 7 hit -200',
    '1 7 reads -300',
    '2 7 reads 100',
    '6 8 hit -50',
    '6 8 reads -50',
  ]);
});

test('a hit does not flash a target that it sets on fire', () => {
  const fire = { a: FOE, ba: HERO, t: BattleActType.AddBuff, s: FIRE };
  const entries = play({ hitkey: [0], hiteffectid: EFFECT }, [hit(FOE, 100), hit(OTHER, 100)], [fire]);
  expect(entries.filter(line => line.includes('flushes'))).toEqual(['18 8 flushes']);
});

test('an energy change shows no number, and a skill without an event row still hits', () => {
  vi.spyOn(console, 'error').mockReturnValueOnce();
  const entries = play({ skilleventid: 1 }, [hit(FOE, 100), hit(OTHER, -20, BattleHurtType.Energy)]);
  expect(entries).toEqual(['1 7 hit -100', '1 7 reads -100', '1 8 changes 20']);
});

import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BattleCtrl } from '#app/controllers/BattleCtrl';
import { BattleData } from '#app/data/BattleData';
import { BattleFloatBlood } from '#app/view/battle/blood/BattleFloatBlood';
import { C } from '#core/config/C';
import { SoundUtils } from '#core/utils/SoundUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock } from '#engine';
import { BattleUnitType, BattleSkillMoveType as Way } from '#enums/battle';
import { ModelAniName } from '#enums/model';
import { effect } from '../../../../server/tables/battle/effects';
import { beastEvent, FOLLOW_UP, greatEvent } from '../../../../server/tables/battle/events';
import { roster } from '../../../../server/tables/heroes';
import { serveBattles } from '../../../../tests/battlefield';
import { openBattle } from '../../../../tests/openBattle';
import { fight } from '../../../../tests/sampleFights';
import { Battle3DMgr } from '../scene/Battle3DMgr';
import { FieldEffects } from '../scene/FieldEffects';
import type { BattleUnit } from '../units/BattleUnit';
import { BattleStudio } from './BattleStudio';

vi.spyOn(SoundUtils, 'play').mockImplementation(() => {});
const error = vi.spyOn(console, 'error').mockImplementation(() => {});
const openResult = vi.spyOn(BattleCtrl, 'openResult').mockImplementation(() => {});

beforeEach(serveBattles);
afterEach(() => {
  ViewMgr.close(true);
  BattleData.reset();
  vi.clearAllMocks();
});

const EFFECT_CAMPS = [1, 2, 3, 4, 5, 6];

/** Whether any unit but a totem is alive. */
const stands = (units: readonly BattleUnit[]): boolean =>
  units.some(({ type, isliving }) => type !== BattleUnitType.Warcraft && isliving);

test('blades touch whom they strike, without numbers of their owner, and nobody casts outside the picture', async () => {
  BattleData.setDefSpeed(1);
  const cuts = new Set(EFFECT_CAMPS.map(camp => effect('cut', camp)));
  const casts = new Set(EFFECT_CAMPS.map(camp => effect('cast', camp)));
  const gaps: number[] = [];
  const carried: unknown[] = [];
  const places: number[] = [];
  const play = vi.spyOn(FieldEffects.prototype, 'play').mockImplementation((id, { attacker, target }) => {
    const at = attacker!.pos;
    // Great skills strike several at once.
    if (cuts.has(id) && attacker!.currAniN === ModelAniName.Attack) {
      gaps.push(Math.hypot(at.x - target!.pos.x, at.z - target!.pos.z));
      for (const node of attacker!.bar!.children) if (node instanceof BattleFloatBlood) carried.push(...node.children);
    }
    if (casts.has(id)) places.push(Battle3DMgr.getIns().to2dPos(at).x);
  });
  for (const seed of [1, 2, 3]) {
    await openBattle(fight(seed));
    for (const ends = openResult.mock.calls.length; openResult.mock.calls.length === ends; ) {
      for (let i = 0; i < 20; i++) clock.tick(100);
      await new Promise(setImmediate);
    }
    ViewMgr.close(true);
    BattleData.reset();
  }
  play.mockRestore();
  expect([gaps.length > 20, places.length > 10]).toEqual([true, true]);
  expect(Math.max(...gaps)).toBeLessThan(1.3);
  expect(carried.length).toBe(0);
  expect(Math.min(...places)).toBeGreaterThan(40);
  expect(Math.max(...places)).toBeLessThan(710);
});

test('two hundred battles at full speed end as reported, without the watchdog', async () => {
  BattleData.setDefSpeed(5);
  // No sample skill lets its owner grow, and no extra strike sends shadows.
  C.SkilleventCfg[beastEvent(2)]!.position = Way.TTDive;
  C.SkilleventCfg[greatEvent(roster[25])]!.position = Way.MoveCenterSc;
  C.SkilleventCfg[FOLLOW_UP]!.position = Way.ShadowVir;
  for (let seed = 0; seed < 200; seed++) {
    const battle = await openBattle(fight(seed));
    while (openResult.mock.calls.length <= seed) {
      for (let i = 0; i < 20; i++) clock.tick(100);
      await new Promise(setImmediate);
    }
    const { ownSide, otherSide } = BattleStudio.battleView!.battScene!.unitList!;
    const isLate = battle.round > BattleData.maxRound;
    expect([seed, stands(ownSide) || isLate, stands(otherSide)]).toEqual([seed, battle.isWin || isLate, !battle.isWin]);
    ViewMgr.close(true);
    BattleData.reset();
  }
  const faults = ['a battle stood still', 'a fallen unit is hit'];
  expect(error.mock.calls.filter(([what]) => faults.includes(what))).toEqual([]);
});

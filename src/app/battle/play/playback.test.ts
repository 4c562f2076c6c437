import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BattleCtrl } from '#app/controllers/BattleCtrl';
import { BattleData } from '#app/data/BattleData';
import { C } from '#core/config/C';
import { SoundUtils } from '#core/utils/SoundUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock } from '#engine';
import { BattleUnitType, BattleSkillMoveType as Way } from '#enums/battle';
import { beastEvent, greatEvent } from '../../../../server/tables/battle/events';
import { roster } from '../../../../server/tables/heroes';
import { serveBattles } from '../../../../tests/battlefield';
import { openBattle } from '../../../../tests/openBattle';
import { fight } from '../../../../tests/sampleFights';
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

/** Whether any unit but a totem is alive. */
const stands = (units: readonly BattleUnit[]): boolean =>
  units.some(({ type, isliving }) => type !== BattleUnitType.Warcraft && isliving);

test('two hundred battles at full speed end as reported, without the watchdog', async () => {
  BattleData.setDefSpeed(5);
  // No sample skill lets its owner grow.
  C.SkilleventCfg[beastEvent(2)]!.position = Way.TTDive;
  C.SkilleventCfg[greatEvent(roster[25])]!.position = Way.MoveCenterSc;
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

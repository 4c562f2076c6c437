import '#generated/views';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BattleData } from '#app/data/BattleData';
import { BattleView } from '#app/view/battle/BattleView';
import { collect } from '#core/features';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock } from '#engine';
import { until } from '#engine/three/fixture';
import { BattleUnitType } from '#enums/battle';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';
import type { FightReport } from '#formats/report';
import { fight, serveBattles } from '../../../../tests/battlefield';
import '../../../../tests/stage';
import type { BattleUnit } from '../units/BattleUnit';
import { BattleStudio } from './BattleStudio';

vi.spyOn(SoundUtils, 'play').mockImplementation(() => {});
const error = vi.spyOn(console, 'error').mockImplementation(() => {});
const openResult = vi.fn();
collect([{ BattleCtrl: { openResult } }]);

beforeEach(serveBattles);
afterEach(() => {
  ViewMgr.close(true);
  BattleData.reset();
  vi.clearAllMocks();
});

async function open(report: FightReport): Promise<BattleData> {
  const battle = BattleData.createBattle(report);
  ViewMgr.popView(new ViewInfo(PathMgr.getAppSkin(SkinEnum.BattleView), undefined, PopEnum.FullNoTop));
  await until(() => BattleView.isLoadScene);
  return battle;
}

/** Who still stands, totems aside. */
const stands = (units: readonly BattleUnit[]): boolean =>
  units.some(({ type, isliving }) => type !== BattleUnitType.Warcraft && isliving);

test('two hundred battles play to the end that was told, at full speed, and nobody has to help them', async () => {
  BattleData.setDefSpeed(5);
  for (let seed = 0; seed < 200; seed++) {
    const battle = await open(fight(seed));
    while (openResult.mock.calls.length <= seed) {
      for (let i = 0; i < 20; i++) clock.tick(100);
      await new Promise(setImmediate);
    }
    const { ownSide, otherSide } = BattleStudio.battleView!.battScene!.troupe!;
    const isLate = battle.round > BattleData.maxRound;
    expect([seed, stands(ownSide) || isLate, stands(otherSide)]).toEqual([seed, battle.isWin || isLate, !battle.isWin]);
    ViewMgr.close(true);
    BattleData.reset();
  }
  expect(error.mock.calls.filter(([what]) => what === 'a battle stood still')).toEqual([]);
}, 300_000);

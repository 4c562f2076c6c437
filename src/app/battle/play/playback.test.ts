import '#generated/views';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BattleData } from '#app/data/BattleData';
import { BattleView } from '#app/view/battle/BattleView';
import { collect } from '#core/features';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { until } from '#engine/three/fixture';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';
import type { FightReport } from '#formats/report';
import { fight, serveBattles } from '../../../../tests/battlefield';
import '../../../../tests/stage';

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

test('a battle plays to its end without a screen', async () => {
  const battle = await open(fight(1));
  await until(() => openResult.mock.calls.length > 0);
  expect(battle.isFinish).toBe(true);
  expect(error.mock.calls.filter(([what]) => what === 'a battle stood still')).toEqual([]);
});

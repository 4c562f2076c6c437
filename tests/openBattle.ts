import '#generated/views';
import { BattleData } from '#app/data/BattleData';
import { BattleView } from '#app/view/battle/BattleView';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { until } from '#engine/three/fixture';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';
import type { FightReport } from '#formats/messages/fights';
import './stage';

/** Opens the screen of a battle on the stage, and waits for its field. */
export async function openBattle(report: FightReport): Promise<BattleData> {
  const battle = BattleData.createBattle(report);
  ViewMgr.popView(new ViewInfo(PathMgr.getAppSkin(SkinEnum.BattleView), undefined, PopEnum.FullNoTop));
  await until(() => BattleView.isLoadScene);
  return battle;
}

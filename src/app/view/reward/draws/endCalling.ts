import { HeroData } from '#app/data/HeroData';
import { RewardShowData } from '#app/data/RewardShowData';
import { TaskFinishMgr } from '#app/manager/TaskFinishMgr';

/** Ends a summon: shows what would have covered its result, or given it away. */
export function endCalling(): void {
  HeroData.isCalling = false;
  RewardShowData.showDecomposeRew();
  TaskFinishMgr.checkPop();
}

import { DailyData } from '#app/data/DailyData';
import { ItemData } from '#app/data/ItemData';
import { SuperTaskData } from '#app/data/SuperTaskData';
import { TowerData } from '#app/data/TowerData';
import { DAILY_TYPES } from '#enums/daily';
import { EFuncType } from '#enums/EFuncType';
import { GuideStepMaker } from '../GuideStepMaker';
import { intoBuilding, toPage } from './navigation';
import type { Scripts } from './scripts';

const { checkGuideCondi, checkViewFun, closeView, talk, touchUnPopView, touchView } = GuideStepMaker;

/** The trials stand behind the place where heroes are made. */
const TRIALS = { layer: 'imageLayerNode|mid', beside: EFuncType.FZ_HeCheng } as const;

// A player who has used up today's attempts alone sees the screen, and isn't led to a fight that would cost diamonds or be
// refused. Until the server's record has come, nothing is known to be used up.
const isDailyUsedUp = (): boolean => DAILY_TYPES.every(DailyData.getData) && !DailyData.checkBuildShowRed();
const isTowerUsedUp = (): boolean => !TowerData.isInit && TowerData.energy < 1;
const areRoadsUsedUp = (): boolean => SuperTaskData.smeltData?.surplusNum === 0;
const areCampsUsedUp = (): boolean =>
  SuperTaskData.campData !== null && !ItemData.getPropNum(SuperTaskData.challengePrice.id);

/** Guides into what opens in the course of the game. */
export const features: Scripts = {
  DailyFB: [
    ...intoBuilding(EFuncType.Daily, 'DailyMainView', { touch: touchView }),
    talk(15, 'DailyMainView'),
    { ...touchUnPopView(20, 'DailyMainView', 'fightBtn', { onTap: 'next' }), isDone: isDailyUsedUp },
  ],
  JJC: [
    ...intoBuilding(EFuncType.JJC, 'JJCMainView', { touch: touchView }),
    talk(15),
    touchView(20, 'JJCMainView', 'arenaNode', { onTap: 'next' }),
  ],
  DailyTask: [
    checkGuideCondi(),
    closeView(),
    ...toPage(0, 'City'),
    talk(5),
    touchView(10, 'MainMenu', 'dailyTaskNode'),
    talk(15, 'MainMenu'),
  ],
  Tower: [
    ...intoBuilding(EFuncType.Tower, 'TowerMainView'),
    talk(15, 'TowerMainView'),
    { ...touchUnPopView(20, 'TowerMainView', 'fightNode|fightNode'), isDone: isTowerUsedUp },
    { ...touchView(25, 'TowerInfoView', 'fightNode'), isDone: isTowerUsedUp },
  ],
  Totem: [
    ...intoBuilding(EFuncType.Totem, 'TotemMainView'),
    // A totem that can't be raised now ends the guide.
    checkViewFun('TotemMainView', 'isUnUp', 1, 3),
    talk(15, 'TotemMainView'),
    touchUnPopView(20, 'TotemMainView', 'activeNode|upgradeNode', { onTap: 'next' }),
  ],
  Guild: [
    checkGuideCondi(),
    closeView(),
    talk(0),
    touchUnPopView(5, 'MainMenu', 'guildMenu'),
    talk(10, 'GuildTabPanel'),
  ],
  YuanZheng: [
    ...intoBuilding(EFuncType.YuanZheng, 'YuanZhengMainView', {
      layer: 'imageLayerNode|midTop',
      beside: EFuncType.Tower,
    }),
    talk(15, 'YuanZhengMainView'),
    // A player who has begun a run already needs no more steps.
    checkViewFun('YuanZhengMainView', 'hasDegree', 1, 4),
    touchUnPopView(20, 'YuanZhengMainView', 'diffNode|fightNode', { onTap: 'next' }),
    touchUnPopView(25, 'YuanZhengMainView', 'canFightNode'),
    touchView(30, 'YuanZhengFloorView', 'fightNode'),
  ],
  WorldBoss: [...intoBuilding(EFuncType.WorldBoss, 'WorldBossMainView'), talk(15, 'WorldBossMainView')],
  TeamCopy: [...intoBuilding(EFuncType.EMengDiGong, 'TeamCopyView'), talk(15, 'TeamCopyView')],
  Dungeon: [...intoBuilding(EFuncType.Dungeon, 'DungeonSelectView'), talk(15, 'DungeonSelectView')],
  JobTask: [
    ...intoBuilding(EFuncType.SuperTask, 'SuperTaskView', TRIALS),
    talk(15, 'SuperTaskView'),
    touchUnPopView(20, 'SuperTaskView', 'jobNode'),
    talk(25, 'SuperTaskSelectView'),
    { ...touchUnPopView(30, 'SuperTaskSelectView', 'canFightNode'), isDone: areRoadsUsedUp },
    { ...touchView(35, 'SuperTaskGuardView', 'fightNode', { onTap: 'next' }), isDone: areRoadsUsedUp },
  ],
  TeamTask: [
    ...intoBuilding(EFuncType.SuperTask, 'SuperTaskView', TRIALS),
    talk(15, 'SuperTaskView'),
    touchUnPopView(20, 'SuperTaskView', 'teamNode'),
    talk(25, 'SuperTeamTaskView'),
    { ...touchUnPopView(30, 'SuperTeamTaskView', 'fightNode'), isDone: areCampsUsedUp },
    { ...touchView(35, 'SuperTeamSelectView', 'fightNode'), isDone: areCampsUsedUp },
    { ...touchView(40, 'SuperTaskGuardView', 'fightNode', { onTap: 'next' }), isDone: areCampsUsedUp },
  ],
};

import { FastExpData } from '#app/data/FastExpData';
import { RoleData } from '#app/data/RoleData';
import { ShopData } from '#app/data/ShopData';
import { VipData } from '#app/data/VipData';
import type { BattleSetView } from '#app/view/battleSet/BattleSetView';
import { recipeRows } from '#app/view/equip/compose/recipes';
import { setting } from '#core/config/setting';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { EQUIP_PARTS } from '#enums/gear';
import { GuideStepBeginId } from '#enums/guide';
import { ShopSetting } from '#enums/shop';
import { VipTaskState } from '#enums/vip';
import { GuideStepMaker } from '../GuideStepMaker';
import { GuideUtils } from '../GuideUtils';
import { backToCity, building, freeCity, holdCity, toPage } from './navigation';
import type { Scripts } from './scripts';

const {
  checkStep,
  checkViewFun,
  closeView,
  handleFun,
  handleNotify,
  openView,
  returnView,
  showBuild,
  talk,
  touchUnPopView,
  touchView,
} = GuideStepMaker;

/** For the steps of an action that can't be done (any more), and of its reward: they are passed over. */
const without = (isUsedUp: () => boolean) => (): boolean => isUsedUp() && !ViewMgr.isHaveView('AwardTips');
const isExplorationPaid = without(() => (FastExpData.price ?? 0) > 0);
const isMaterialMissing = without(() => !recipeRows(EQUIP_PARTS[0])[0]?.showRed);
const isPresentTaken = without(() =>
  Object.values(ShopData.mapGoods).some(shop =>
    shop?.msgGoods.some(({ id, surBuyNum }) => id === setting(ShopSetting.GuideGoods) && !surBuyNum),
  ),
);
const isNoTaskReady = without(() => !VipData.getTasks().some(({ state }) => state === VipTaskState.Get));

/** Nobody is told to put a mage in the place of a guard. */
const isFrontStrong = (): boolean =>
  (GuideUtils.getView('BattleSetView') as BattleSetView | null)?.isFrontStrong() ?? false;

/** Guides that lead a new player through the first screens. */
export const firstRun: Scripts = {
  GuideTalk: [...backToCity(), talk(0)],
  ChangeName: [
    ...backToCity(),
    talk(0),
    // Skipped for a player who has a name already: only the first name is free.
    { ...openView(5, EEvent.NameRole, 'NameRoleView'), isDone: () => !RoleData.isFirstName },
    talk(10),
  ],
  SummonHero: [
    ...backToCity(),
    holdCity(),
    showBuild(EFuncType.FZ_ZhaoHuan),
    touchUnPopView(0, 'MainCity', building(EFuncType.FZ_ZhaoHuan)),
    freeCity('MatrixView'),
    // A player who has made a high summon goes on to the common one.
    checkViewFun('MatrixView', 'checkIsHigh', 1, 5),
    talk(10),
    touchView(15, 'MatrixView', 'callOnceBtn'),
    touchView(20, 'CallHeroReward', 'sureBtn'),
    handleNotify('MatrixView', EEvent.MatrixIsMove, false),
    talk(25),
    touchUnPopView(30, 'MatrixView', 'platformNormal', { onTap: 'next' }),
    handleNotify('MatrixView', EEvent.MatrixIsMove, true),
    talk(35),
    touchView(40, 'MatrixView', 'callOnceBtn'),
    touchView(45, 'CallHeroReward', 'sureBtn'),
    talk(50),
    returnView(55, 'MatrixView'),
  ],
  BattleHandle: [
    ...backToCity(),
    talk(0),
    talk(5),
    touchUnPopView(10, 'MainMenu', 'battleMenu'),
    talk(15),
    touchUnPopView(20, 'HangUpView', 'fightBtn'),
    touchView(21, 'HangUpSureView', 'fightBtn'),
    // The line-up is saved before the fight begins: a player who closes the game in between finds their heroes placed.
    checkViewFun('BattleSetView', 'checkNoHeroSel', 1, 2),
    touchUnPopView(25, 'BattleSetView', 'unSelectNode', { onTap: 'next' }),
    checkViewFun('BattleSetView', 'checkNoHeroSel', 1, 2),
    touchView(35, 'BattleSetView', 'unSelectNode', { onTap: 'next' }),
    touchView(40, 'BattleSetView', 'fightBtn'),
    talk(45, 'BattleView'),
    touchUnPopView(46, 'BattleView', 'uiNode|speedNode', { onTap: 'hide' }),
    talk(50, 'BattleResult'),
    touchUnPopView(55, 'BattleResult', 'sureBtn'),
  ],
  PassGift: [
    closeView(),
    talk(0),
    ...toPage(5, 'Battle'),
    touchUnPopView(5, 'HangUpView', 'passGiftNode'),
    touchUnPopView(10, 'HangUpReward', 'canGetNode|getBtnNode'),
    touchView(15, 'AwardTips', 'sureBtn'),
    closeView(),
  ],
  Template: [
    closeView(),
    talk(0),
    ...toPage(5, 'Bag'),
    touchView(10, 'BagTemplateView', 'curView|canComposeNode'),
    touchView(15, 'ItemTips', 'btn2'),
    talk(25, 'ComposeReward'),
    touchUnPopView(30, 'ComposeReward', 'sureBtn'),
  ],
  HeroHandle: [
    closeView(),
    talk(0),
    ...toPage(5, 'Hero'),
    touchUnPopView(10, 'BagTemplateView', 'curView|canUpNode'),
    checkStep([GuideStepBeginId.HeroHandle + 25], 'HeroMainView', 1, 4),
    touchUnPopView(20, 'HeroMainView', 'upView|upBtn'),
    touchView(25, 'HeroMainView', 'upView|upBtn'),
    talk(30, 'HeroMainView'),
    touchUnPopView(35, 'HeroMainView', 'upView|costBtn'),
    talk(40, 'ItemTips'),
    touchUnPopView(45, 'ItemTips', 'guideTapNode', { fingerNode: 'fingerNode', onTap: 'close' }),
    talk(50, 'HeroMainView'),
    touchUnPopView(55, 'HeroMainView', 'tabNode|1', { onTap: 'next' }),
    touchView(60, 'HeroMainView', 'equipNode|equip1Node'),
    touchView(65, 'HeroEquipSelectView', 'listNode|0'),
    touchView(70, 'EquipTips', 'btn3Node'),
    returnView(75, 'HeroMainView'),
  ],
  HangUpGift: [
    closeView(),
    talk(0),
    ...toPage(5, 'Battle'),
    talk(10),
    touchUnPopView(15, 'HangUpView', 'giveBoxNode'),
    touchView(20, 'HangUpDrop', 'guideTapNode', { fingerNode: 'fingerNode' }),
  ],
  TeamFight: [
    closeView(),
    talk(0),
    ...toPage(1, 'Battle'),
    touchUnPopView(1, 'HangUpView', 'fightBtn'),
    touchView(5, 'HangUpSureView', 'fightBtn'),
    checkViewFun('BattleSetView', 'checkNoHeroSel', 1, 2),
    touchUnPopView(15, 'BattleSetView', 'unSelectNode', { onTap: 'next' }),
    talk(20),
    { ...touchView(25, 'BattleSetView', 'hero2Node', { extNode: 'hero1Node' }), isDone: isFrontStrong },
    touchView(30, 'BattleSetView', 'fightBtn'),
    talk(35, 'BattleView'),
    touchUnPopView(40, 'BattleView', 'uiNode|myHaloNode'),
    talk(45, 'HaloSimpleFormation'),
    touchView(50, 'BattleResult', 'sureBtn'),
  ],
  OnlineGift: [
    ...backToCity(),
    talk(0),
    touchUnPopView(5, 'MainMenu', 'onlineNode'),
    touchView(10, 'AwardTips', 'sureBtn'),
  ],
  Sign: [
    ...backToCity(),
    talk(0),
    touchUnPopView(5, 'MainMenu', 'signNode'),
    touchUnPopView(10, 'ActivityMainView', 'curViewNode|canGetNode', { tabFun: EFuncType.VipTask }),
    touchView(15, 'AwardTips', 'sureBtn'),
    returnView(25, 'ActivityMainView'),
  ],
  EquipCompose: [
    ...backToCity(),
    holdCity(),
    showBuild(EFuncType.EquipCompose),
    talk(0),
    touchView(5, 'MainCity', building(EFuncType.EquipCompose)),
    freeCity('EquipCompose'),
    { ...touchView(10, 'EquipCompose', 'compBtn'), isDone: isMaterialMissing },
    { ...touchView(20, 'AwardTips', 'sureBtn'), isDone: isMaterialMissing },
    returnView(25, 'EquipCompose'),
  ],
  Market: [
    ...backToCity(),
    showBuild(EFuncType.Shop),
    holdCity(),
    talk(0),
    touchView(5, 'MainCity', building(EFuncType.Shop)),
    freeCity('ShopMainView'),
    // Here the shop itself darkens all but its first goods.
    handleFun('ShopMainView', 'showShopMask'),
    talk(10),
    { ...talk(15, 'ShopMainView'), isDone: isPresentTaken },
    handleFun('ShopMainView', 'changeCost'),
    handleFun('ShopMainView', 'hideShopMask'),
    { ...touchUnPopView(20, 'ShopMainView', 'canBuyNode|costImgNode'), isDone: isPresentTaken },
    { ...touchView(30, 'AwardTips', 'sureBtn'), isDone: isPresentTaken },
    talk(31, 'ShopMainView'),
    returnView(35, 'ShopMainView'),
    talk(40, 'ShopMainView'),
    showBuild(EFuncType.FZ_ZhaoHuan),
    holdCity(),
    touchView(45, 'MainCity', building(EFuncType.FZ_ZhaoHuan)),
    freeCity('MatrixView'),
    touchView(50, 'MatrixView', 'callOnceBtn'),
    touchView(55, 'CallHeroReward', 'sureBtn'),
    returnView(60, 'MatrixView'),
  ],
  HeroLvUp: [
    closeView(),
    talk(0),
    ...toPage(5, 'Hero'),
    touchUnPopView(10, 'BagTemplateView', 'curView|canUpNode'),
    talk(15, 'HeroMainView'),
    touchUnPopView(20, 'HeroMainView', 'upView|upBtn'),
    talk(25, 'HeroMainView'),
    returnView(30, 'HeroMainView'),
  ],
  TaskRoad: [
    closeView(),
    talk(0),
    ...toPage(5, 'Battle'),
    touchUnPopView(5, 'HangUpView', 'roadNode'),
    { ...talk(10, 'VipTaskView'), isDone: isNoTaskReady },
    { ...touchUnPopView(15, 'VipTaskView', 'canGetNode|getBtnNode'), isDone: isNoTaskReady },
    { ...touchView(20, 'AwardTips', 'sureBtn'), isDone: isNoTaskReady },
    touchUnPopView(25, 'VipTaskView', 'closeNode'),
  ],
  FastExp: [
    closeView(),
    talk(0),
    ...toPage(5, 'Battle'),
    talk(10, 'HangUpView'),
    touchUnPopView(15, 'HangUpView', 'fastBtnNode'),
    { ...touchView(20, 'FastExpView', 'sureBtnNode'), isDone: isExplorationPaid },
    { ...talk(25, 'AwardTips'), isDone: isExplorationPaid },
    { ...touchUnPopView(30, 'AwardTips', 'sureBtn'), isDone: isExplorationPaid },
  ],
  Vip: [
    ...backToCity(),
    talk(0),
    touchUnPopView(5, 'MainTopComp', 'vipNode'),
    talk(10, 'ActivityMainView'),
    touchUnPopView(15, 'ActivityMainView', 'vipTaskTab'),
    talk(20, 'ActivityMainView'),
    touchUnPopView(25, 'ActivityMainView', 'curViewNode|canGetNode|getBtnNode', { tabFun: EFuncType.VipTask }),
    touchView(30, 'AwardTips', 'sureBtn'),
    returnView(35, 'ActivityMainView'),
  ],
  PSP: [
    closeView(),
    talk(0),
    ...toPage(1, 'Battle'),
    touchUnPopView(5, 'HangUpView', 'strongerBtnNode'),
    talk(10, 'StrongerView'),
  ],
  // Runs over the result of the lost battle: it closes nothing.
  FailUpgrade: [
    talk(0),
    touchUnPopView(5, 'BattleResult', 'heroUpBtn'),
    touchUnPopView(10, 'BagTemplateView', 'curView|canUpTeamNode'),
    talk(15, 'HeroMainView'),
  ],
};

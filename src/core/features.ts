import { sayError } from './common/log';
import { ports } from './ports';

/** Models, in the order in which they register. */
export const MODELS =
  'LoginModel RoleModel HangUpModel BattleModel ItemModel EquipModel HeroModel ShenqiModel TowerModel FormationModel ' +
  'CrystalModel MailModel RewardModel ChatModel VipModel MatrixModel TotemModel XuanShangModel GuildModel ' +
  'FountainModel ShopModel SignModel WorldBossModel FriendModel DailyModel ActivityModel YuanZhengModel ' +
  'MidaTouchModel FastExpModel SuperTaskModel JJCModel JJCCrossModel DailyTasksModel StrongerModel LuckyQueModel ' +
  'TeamCopyModel RoleSetModel MoonCardModel WeekGiftModel DungeonModel VideoStudioModel ChargeModel ShareModel ' +
  'MineModel GuideModel ActivityNoticeModel RedPointModel NoticeModel FunTipsModel CrazyMoonModel TriggerGiftModel ' +
  'SevenLoginModel DarkWalkModel FundModel BootCampModel JJCTeamModel RealNameModel MingModel RankModel FetterModel ' +
  'GoldMoonModel QiriModel AdvModel WarSpiritModel JJCTimeModel ' +
  // The kinds of activities.
  'ActLoginModel ActChargeModel ActGiftModel ActHeroModel ActCountModel ' +
  'ActExchangeModel ActSanctuaryModel ActLotteryModel ActBossModel ActDiceModel ActCardsModel GuildBossModel GuildWarModel';

/** Controllers, in the order in which they register and so get a shared notification. These load with the views. */
export const VIEW_CONTROLLERS = 'ActivityCtrl BagCtrl BattleCtrl ChargeCtrl GameCtrl';
export const CONTROLLERS =
  'BuildCtrl DemoCtrl MenuCtrl HangUpCtrl HeroCtrl ItemTipsCtrl MatrixCtrl TowerCtrl EquipCtrl XuKongFZCtrl MailCtrl ' +
  'VipCtrl TotemCtrl XSTaskCtrl GuildCtrl FountainCtrl RewardCtrl ShopCtrl WorldBossCtrl FriendCtrl ChatCtrl ' +
  'DailyCtrl YuanZhengCtrl MidaTouchCtrl FastExpCtrl SuperTaskCtrl JJCCtrl DailyTaskCtrl StrongerCtrl LuckyQueCtrl ' +
  'TeamCopyCtrl RoleSetCtrl MoonCardCtrl WeekGiftCtrl DungeonCtrl VideoStudioCtrl ShareCtrl MineCtrl RedPointCtrl ' +
  'ComCtrl CrazyMoonCtrl TriggerGiftCtrl DarkWalkCtrl BootCampCtrl RankCtrl QiriCtrl WarSpiritCtrl ' +
  'ActKindsCtrl ActGamesCtrl GuildModesCtrl';

/** Reset at logout, in this order. The method is `clear` unless the entry names another. */
export const CLEARED =
  'TaskFinishMgr RedPointMgr ConfigUtils XSTaskData ChatData FountainData TowerData MatrixData VipData WorldBossData ' +
  'ShopData TotemData FriendData DailyData YuanZhengData JJCData JJCCrossData SignData MidaTouchData SuperTaskData ' +
  'FastExpData StrongerData LuckyQueData RoleSetData TeamCopyData MoonCardData WeekGiftData ItemData HeroData ' +
  'VideoStudioData ChargeData ActivityNoticeData RedPointData BattleData ActivityRedPoint ' +
  'ActivityLogicData ActivityTimer.removeTimer VipModel ' +
  'GroupGiftData BattleSetData GuideData GuideControll FunTipsData HeroSkinData CrazyMoonData TriggerGiftData ' +
  'ShareData ViewMgr PopUpMgr BootCampData AchievementData JJCTeamData RankData FetterData GoldMoonData ' +
  'HeroFallBackData.resetView MineTeamData DungeonData QiriData ShengWuData AdvData HeroWarSpiritData JJCTimeData ' +
  'ActLoginData ActChargeData ActGiftData ActHeroData ActCountData ' +
  'ActExchangeData ActSanctuaryData ActLotteryData ActBossData ActDiceData ActCardsData ' +
  // Stores that the next login does not overwrite completely.
  'RoleData RewardShowData HangUpData FormationData EquipData FundData SevenLoginData MailData GuildData ' +
  'MainMoreData GuideModel HeroModel HeroResolveData HeroChangeData MineData DarkWalkerData DailyTasksData';

/** Requests sent after entering the game. With the prefix `Function:`, only if that function is open. */
export const FIRST_REQUESTS =
  'Friend_Parent:FriendModel.FriendDataReq ' +
  'ChatModel.getChatGroupLog ChatModel.getPrivateRids NoticeModel.getAllNotice SevenLogin:SevenLoginModel.SDRewardInfoReq ' +
  'FundModel.ReqLimitedFundsInfo ActivityModel.ReqOnlineRewardInfo ActivityModel.ReqLoadOpenActivities ' +
  'ChargeModel.FundDataReq Guild:GuildModel.ReqFactionRedPoint ChargeModel.requestAtEntry ' +
  'TriggerGiftModel.triggerGiftReq QiriTarget:QiriModel.getQiriData BootCampModel.requestAtEntry HeroModel.requestRelicsAtEntry';

type Feature = Record<string, unknown>;

const features = new Map<string, Feature>();

/** Registers the exports of modules by name, for the lists above and the calls below. */
export function collect(modules: readonly object[]): void {
  for (const module of modules)
    for (const [name, value] of Object.entries(module)) features.set(name, value as Feature);
}

// Calls by name are only for members that are not built yet. Each must be listed in build/check/awaited/, and
// `npm run screens` fails once it exists: then import it, or add a port where the import rules forbid that.

/** Calls "Class.method". Does nothing while it does not exist. */
export function callFeature(what: string): void {
  askFeature(what);
}

/** Reads "Class.member", or calls it if it is a function. Returns undefined while it does not exist. */
export function askFeature<T>(what: string, ...values: unknown[]): T | undefined {
  const [name, member] = what.split('.');
  const feature = features.get(name);
  const found = feature?.[member];
  return (typeof found === 'function' ? found.apply(feature, values) : found) as T | undefined;
}

/** Sets "Class.member". Does nothing while the class does not exist. */
export function tellFeature(what: string, value: unknown): void {
  const [name, member] = what.split('.');
  const feature = features.get(name);
  if (feature) feature[member] = value;
}

/** Calls a method on each entry of a list above, in order. Classes that do not exist yet are skipped. */
export function callAll(list: string, method?: string): void {
  for (const entry of list.split(' ')) callListed(entry.includes('.') ? entry : `${entry}.${method}`);
}

/** The build does not check the lists, so a class without the listed method is logged. */
function callListed(what: string): void {
  const [name, method] = what.split('.');
  if (hasFeature(what)) callFeature(what);
  else if (hasFeature(name)) sayError('a feature lacks the method', name, method);
}

/** Sends the requests of a list such as `FIRST_REQUESTS`. */
export function sendAll(requests: string): void {
  for (const request of requests.split(' ')) {
    const [what, condition] = request.split(':').reverse();
    if (!condition || ports.functions.isOpen(condition)) callListed(what);
  }
}

/** Whether "Class" or "Class.member" exists yet. */
export function hasFeature(what: string): boolean {
  const [name, member] = what.split('.');
  const feature = features.get(name);
  return feature !== undefined && (member === undefined || member in feature);
}

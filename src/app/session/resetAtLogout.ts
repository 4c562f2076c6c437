import { AchievementData } from '#app/data/AchievementData';
import { ActBossData } from '#app/data/ActBossData';
import { ActCardsData } from '#app/data/ActCardsData';
import { ActChargeData } from '#app/data/ActChargeData';
import { ActCountData } from '#app/data/ActCountData';
import { ActDiceData } from '#app/data/ActDiceData';
import { ActExchangeData } from '#app/data/ActExchangeData';
import { ActGiftData } from '#app/data/ActGiftData';
import { ActHeroData } from '#app/data/ActHeroData';
import { ActivityLogicData } from '#app/data/ActivityLogicData';
import { ActivityNoticeData } from '#app/data/ActivityNoticeData';
import { ActivityRedPoint } from '#app/data/ActivityRedPoint';
import { ActivityTimer } from '#app/data/ActivityTimer';
import { ActLoginData } from '#app/data/ActLoginData';
import { ActLotteryData } from '#app/data/ActLotteryData';
import { ActSanctuaryData } from '#app/data/ActSanctuaryData';
import { AdvData } from '#app/data/AdvData';
import { BattleData } from '#app/data/BattleData';
import { BattleSetData } from '#app/data/BattleSetData';
import { BootCampData } from '#app/data/BootCampData';
import { ChargeData } from '#app/data/ChargeData';
import { ChatData } from '#app/data/ChatData';
import { CrazyMoonData } from '#app/data/CrazyMoonData';
import { DailyData } from '#app/data/DailyData';
import { DailyTasksData } from '#app/data/DailyTasksData';
import { DarkWalkerData } from '#app/data/DarkWalkerData';
import { DungeonData } from '#app/data/DungeonData';
import { FastExpData } from '#app/data/FastExpData';
import { FetterData } from '#app/data/FetterData';
import { FountainData } from '#app/data/FountainData';
import { FriendData } from '#app/data/FriendData';
import { FundData } from '#app/data/FundData';
import { FunTipsData } from '#app/data/FunTipsData';
import { GoldMoonData } from '#app/data/GoldMoonData';
import { GroupGiftData } from '#app/data/GroupGiftData';
import { GuideData } from '#app/data/GuideData';
import { GuildData } from '#app/data/GuildData';
import { HangUpData } from '#app/data/HangUpData';
import { HeroChangeData } from '#app/data/HeroChangeData';
import { HeroData } from '#app/data/HeroData';
import { HeroFallBackData } from '#app/data/HeroFallBackData';
import { HeroResolveData } from '#app/data/HeroResolveData';
import { HeroSkinData } from '#app/data/HeroSkinData';
import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { ItemData } from '#app/data/ItemData';
import { JJCCrossData } from '#app/data/JJCCrossData';
import { JJCData } from '#app/data/JJCData';
import { JJCTeamData } from '#app/data/JJCTeamData';
import { JJCTimeData } from '#app/data/JJCTimeData';
import { LuckyQueData } from '#app/data/LuckyQueData';
import { MailData } from '#app/data/MailData';
import { MainMoreData } from '#app/data/MainMoreData';
import { MatrixData } from '#app/data/MatrixData';
import { MidaTouchData } from '#app/data/MidaTouchData';
import { MineData } from '#app/data/MineData';
import { MineTeamData } from '#app/data/MineTeamData';
import { MoonCardData } from '#app/data/MoonCardData';
import { QiriData } from '#app/data/QiriData';
import { RankData } from '#app/data/RankData';
import { RedPointData } from '#app/data/RedPointData';
import { RewardShowData } from '#app/data/RewardShowData';
import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { SevenLoginData } from '#app/data/SevenLoginData';
import { ShareData } from '#app/data/ShareData';
import { ShengWuData } from '#app/data/ShengWuData';
import { ShopData } from '#app/data/ShopData';
import { SignData } from '#app/data/SignData';
import { StrongerData } from '#app/data/StrongerData';
import { SuperTaskData } from '#app/data/SuperTaskData';
import { TeamCopyData } from '#app/data/TeamCopyData';
import { TotemData } from '#app/data/TotemData';
import { TowerData } from '#app/data/TowerData';
import { TriggerGiftData } from '#app/data/TriggerGiftData';
import { VideoStudioData } from '#app/data/VideoStudioData';
import { VipData } from '#app/data/VipData';
import { WorldBossData } from '#app/data/WorldBossData';
import { XSTaskData } from '#app/data/XSTaskData';
import { YuanZhengData } from '#app/data/YuanZhengData';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { ScreenShow } from '#app/manager/ScreenShow';
import { TaskFinishMgr } from '#app/manager/TaskFinishMgr';
import { GuideModel } from '#app/model/GuideModel';
import { HeroModel } from '#app/model/HeroModel';
import { VipModel } from '#app/model/VipModel';
import { GuideControll } from '#app/view/guide/GuideControll';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { ViewMgr } from '#core/view/ViewMgr';

/** Everything that is reset at logout, in this order. */
export const RESET_AT_LOGOUT: readonly { clear(): void }[] = [
  TaskFinishMgr,
  ScreenShow,
  RedPointMgr,
  ConfigUtils,
  XSTaskData,
  ChatData,
  FountainData,
  TowerData,
  MatrixData,
  VipData,
  WorldBossData,
  ShopData,
  TotemData,
  FriendData,
  DailyData,
  YuanZhengData,
  JJCData,
  JJCCrossData,
  SignData,
  MidaTouchData,
  SuperTaskData,
  FastExpData,
  StrongerData,
  LuckyQueData,
  RoleSetData,
  TeamCopyData,
  MoonCardData,
  ItemData,
  HeroData,
  VideoStudioData,
  ChargeData,
  ActivityNoticeData,
  RedPointData,
  BattleData,
  ActivityRedPoint,
  ActivityLogicData,
  { clear: () => ActivityTimer.removeTimer() },
  VipModel,
  GroupGiftData,
  BattleSetData,
  GuideData,
  GuideControll,
  FunTipsData,
  HeroSkinData,
  CrazyMoonData,
  TriggerGiftData,
  ShareData,
  ViewMgr,
  PopUpMgr,
  BootCampData,
  AchievementData,
  JJCTeamData,
  RankData,
  FetterData,
  GoldMoonData,
  { clear: () => HeroFallBackData.resetView() },
  MineTeamData,
  DungeonData,
  QiriData,
  ShengWuData,
  AdvData,
  HeroWarSpiritData,
  JJCTimeData,
  ActLoginData,
  ActChargeData,
  ActGiftData,
  ActHeroData,
  ActCountData,
  ActExchangeData,
  ActSanctuaryData,
  ActLotteryData,
  ActBossData,
  ActDiceData,
  ActCardsData,
  RoleData,
  RewardShowData,
  HangUpData,
  FundData,
  SevenLoginData,
  MailData,
  GuildData,
  MainMoreData,
  GuideModel,
  HeroModel,
  HeroResolveData,
  HeroChangeData,
  MineData,
  DarkWalkerData,
  DailyTasksData,
];

import { ActBossModel } from '#app/model/ActBossModel';
import { ActCardsModel } from '#app/model/ActCardsModel';
import { ActChargeModel } from '#app/model/ActChargeModel';
import { ActCountModel } from '#app/model/ActCountModel';
import { ActDiceModel } from '#app/model/ActDiceModel';
import { ActExchangeModel } from '#app/model/ActExchangeModel';
import { ActGiftModel } from '#app/model/ActGiftModel';
import { ActHeroModel } from '#app/model/ActHeroModel';
import { ActivityModel } from '#app/model/ActivityModel';
import { ActivityNoticeModel } from '#app/model/ActivityNoticeModel';
import { ActLoginModel } from '#app/model/ActLoginModel';
import { ActLotteryModel } from '#app/model/ActLotteryModel';
import { ActSanctuaryModel } from '#app/model/ActSanctuaryModel';
import { AdvModel } from '#app/model/AdvModel';
import { BattleModel } from '#app/model/BattleModel';
import { BootCampModel } from '#app/model/BootCampModel';
import { ChargeModel } from '#app/model/ChargeModel';
import { ChatModel } from '#app/model/ChatModel';
import { CrazyMoonModel } from '#app/model/CrazyMoonModel';
import { CrystalModel } from '#app/model/CrystalModel';
import { DailyModel } from '#app/model/DailyModel';
import { DailyTasksModel } from '#app/model/DailyTasksModel';
import { DarkWalkModel } from '#app/model/DarkWalkModel';
import { DungeonModel } from '#app/model/DungeonModel';
import { EquipModel } from '#app/model/EquipModel';
import { FastExpModel } from '#app/model/FastExpModel';
import { FetterModel } from '#app/model/FetterModel';
import { FormationModel } from '#app/model/FormationModel';
import { FountainModel } from '#app/model/FountainModel';
import { FriendModel } from '#app/model/FriendModel';
import { FundModel } from '#app/model/FundModel';
import { FunTipsModel } from '#app/model/FunTipsModel';
import { GoldMoonModel } from '#app/model/GoldMoonModel';
import { GuideModel } from '#app/model/GuideModel';
import { GuildBossModel } from '#app/model/GuildBossModel';
import { GuildModel } from '#app/model/GuildModel';
import { GuildWarModel } from '#app/model/GuildWarModel';
import { HangUpModel } from '#app/model/HangUpModel';
import { HeroModel } from '#app/model/HeroModel';
import { ItemModel } from '#app/model/ItemModel';
import { JJCCrossModel } from '#app/model/JJCCrossModel';
import { JJCModel } from '#app/model/JJCModel';
import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { JJCTimeModel } from '#app/model/JJCTimeModel';
import { LoginModel } from '#app/model/LoginModel';
import { LuckyQueModel } from '#app/model/LuckyQueModel';
import { MailModel } from '#app/model/MailModel';
import { MatrixModel } from '#app/model/MatrixModel';
import { MidaTouchModel } from '#app/model/MidaTouchModel';
import { MineModel } from '#app/model/MineModel';
import { MingModel } from '#app/model/MingModel';
import { MoonCardModel } from '#app/model/MoonCardModel';
import { NoticeModel } from '#app/model/NoticeModel';
import { QiriModel } from '#app/model/QiriModel';
import { RankModel } from '#app/model/RankModel';
import { RealNameModel } from '#app/model/RealNameModel';
import { RedPointModel } from '#app/model/RedPointModel';
import { RewardModel } from '#app/model/RewardModel';
import { RoleModel } from '#app/model/RoleModel';
import { RoleSetModel } from '#app/model/RoleSetModel';
import { SevenLoginModel } from '#app/model/SevenLoginModel';
import { ShareModel } from '#app/model/ShareModel';
import { ShenqiModel } from '#app/model/ShenqiModel';
import { ShopModel } from '#app/model/ShopModel';
import { SignModel } from '#app/model/SignModel';
import { StrongerModel } from '#app/model/StrongerModel';
import { SuperTaskModel } from '#app/model/SuperTaskModel';
import { TeamCopyModel } from '#app/model/TeamCopyModel';
import { TotemModel } from '#app/model/TotemModel';
import { TowerModel } from '#app/model/TowerModel';
import { TriggerGiftModel } from '#app/model/TriggerGiftModel';
import { VideoStudioModel } from '#app/model/VideoStudioModel';
import { VipModel } from '#app/model/VipModel';
import { WarSpiritModel } from '#app/model/WarSpiritModel';
import { WorldBossModel } from '#app/model/WorldBossModel';
import { XuanShangModel } from '#app/model/XuanShangModel';
import { YuanZhengModel } from '#app/model/YuanZhengModel';
import type { AModel } from '#core/base/Model';

/** All models, in the order in which they register. */
export const MODELS: readonly (typeof AModel & { register(): void })[] = [
  LoginModel,
  RoleModel,
  HangUpModel,
  BattleModel,
  ItemModel,
  EquipModel,
  HeroModel,
  ShenqiModel,
  TowerModel,
  FormationModel,
  CrystalModel,
  MailModel,
  RewardModel,
  ChatModel,
  VipModel,
  MatrixModel,
  TotemModel,
  XuanShangModel,
  GuildModel,
  FountainModel,
  ShopModel,
  SignModel,
  WorldBossModel,
  FriendModel,
  DailyModel,
  ActivityModel,
  YuanZhengModel,
  MidaTouchModel,
  FastExpModel,
  SuperTaskModel,
  JJCModel,
  JJCCrossModel,
  DailyTasksModel,
  StrongerModel,
  LuckyQueModel,
  TeamCopyModel,
  RoleSetModel,
  MoonCardModel,
  DungeonModel,
  VideoStudioModel,
  ChargeModel,
  ShareModel,
  MineModel,
  GuideModel,
  ActivityNoticeModel,
  RedPointModel,
  NoticeModel,
  FunTipsModel,
  CrazyMoonModel,
  TriggerGiftModel,
  SevenLoginModel,
  DarkWalkModel,
  FundModel,
  BootCampModel,
  JJCTeamModel,
  RealNameModel,
  MingModel,
  RankModel,
  FetterModel,
  GoldMoonModel,
  QiriModel,
  AdvModel,
  WarSpiritModel,
  JJCTimeModel,
  ActLoginModel,
  ActChargeModel,
  ActGiftModel,
  ActHeroModel,
  ActCountModel,
  ActExchangeModel,
  ActSanctuaryModel,
  ActLotteryModel,
  ActBossModel,
  ActDiceModel,
  ActCardsModel,
  GuildBossModel,
  GuildWarModel,
];

import { ActGamesCtrl } from '#app/controllers/ActGamesCtrl';
import { ActivityCtrl } from '#app/controllers/ActivityCtrl';
import { ActKindsCtrl } from '#app/controllers/ActKindsCtrl';
import { BagCtrl } from '#app/controllers/BagCtrl';
import { BattleCtrl } from '#app/controllers/BattleCtrl';
import { BootCampCtrl } from '#app/controllers/BootCampCtrl';
import { BuildCtrl } from '#app/controllers/BuildCtrl';
import { ChargeCtrl } from '#app/controllers/ChargeCtrl';
import { ChatCtrl } from '#app/controllers/ChatCtrl';
import { ComCtrl } from '#app/controllers/ComCtrl';
import { CrazyMoonCtrl } from '#app/controllers/CrazyMoonCtrl';
import { DailyCtrl } from '#app/controllers/DailyCtrl';
import { DailyTaskCtrl } from '#app/controllers/DailyTaskCtrl';
import { DarkWalkCtrl } from '#app/controllers/DarkWalkCtrl';
import { DemoCtrl } from '#app/controllers/DemoCtrl';
import { DungeonCtrl } from '#app/controllers/DungeonCtrl';
import { EquipCtrl } from '#app/controllers/EquipCtrl';
import { FastExpCtrl } from '#app/controllers/FastExpCtrl';
import { FountainCtrl } from '#app/controllers/FountainCtrl';
import { FriendCtrl } from '#app/controllers/FriendCtrl';
import { GameCtrl } from '#app/controllers/GameCtrl';
import { GuildCtrl } from '#app/controllers/GuildCtrl';
import { GuildModesCtrl } from '#app/controllers/GuildModesCtrl';
import { HangUpCtrl } from '#app/controllers/HangUpCtrl';
import { HeroCtrl } from '#app/controllers/HeroCtrl';
import { ItemTipsCtrl } from '#app/controllers/ItemTipsCtrl';
import { JJCCtrl } from '#app/controllers/JJCCtrl';
import { LuckyQueCtrl } from '#app/controllers/LuckyQueCtrl';
import { MailCtrl } from '#app/controllers/MailCtrl';
import { MatrixCtrl } from '#app/controllers/MatrixCtrl';
import { MenuCtrl } from '#app/controllers/MenuCtrl';
import { MidaTouchCtrl } from '#app/controllers/MidaTouchCtrl';
import { MineCtrl } from '#app/controllers/MineCtrl';
import { MoonCardCtrl } from '#app/controllers/MoonCardCtrl';
import { QiriCtrl } from '#app/controllers/QiriCtrl';
import { RankCtrl } from '#app/controllers/RankCtrl';
import { RedPointCtrl } from '#app/controllers/RedPointCtrl';
import { RewardCtrl } from '#app/controllers/RewardCtrl';
import { RoleSetCtrl } from '#app/controllers/RoleSetCtrl';
import { ShareCtrl } from '#app/controllers/ShareCtrl';
import { ShopCtrl } from '#app/controllers/ShopCtrl';
import { StrongerCtrl } from '#app/controllers/StrongerCtrl';
import { SuperTaskCtrl } from '#app/controllers/SuperTaskCtrl';
import { TeamCopyCtrl } from '#app/controllers/TeamCopyCtrl';
import { TotemCtrl } from '#app/controllers/TotemCtrl';
import { TowerCtrl } from '#app/controllers/TowerCtrl';
import { TriggerGiftCtrl } from '#app/controllers/TriggerGiftCtrl';
import { VideoStudioCtrl } from '#app/controllers/VideoStudioCtrl';
import { VipCtrl } from '#app/controllers/VipCtrl';
import { WarSpiritCtrl } from '#app/controllers/WarSpiritCtrl';
import { WorldBossCtrl } from '#app/controllers/WorldBossCtrl';
import { XSTaskCtrl } from '#app/controllers/XSTaskCtrl';
import { XuKongFZCtrl } from '#app/controllers/XuKongFZCtrl';
import { YuanZhengCtrl } from '#app/controllers/YuanZhengCtrl';

// Controllers get a shared notification in the order in which they register.

interface Controller {
  register(): void;
}

/** These register as soon as the views are loaded. */
export const VIEW_CONTROLLERS: readonly Controller[] = [ActivityCtrl, BagCtrl, BattleCtrl, ChargeCtrl, GameCtrl];

/** These register at the first game login, after the models. */
export const CONTROLLERS: readonly Controller[] = [
  BuildCtrl,
  DemoCtrl,
  MenuCtrl,
  HangUpCtrl,
  HeroCtrl,
  ItemTipsCtrl,
  MatrixCtrl,
  TowerCtrl,
  EquipCtrl,
  XuKongFZCtrl,
  MailCtrl,
  VipCtrl,
  TotemCtrl,
  XSTaskCtrl,
  GuildCtrl,
  FountainCtrl,
  RewardCtrl,
  ShopCtrl,
  WorldBossCtrl,
  FriendCtrl,
  ChatCtrl,
  DailyCtrl,
  YuanZhengCtrl,
  MidaTouchCtrl,
  FastExpCtrl,
  SuperTaskCtrl,
  JJCCtrl,
  DailyTaskCtrl,
  StrongerCtrl,
  LuckyQueCtrl,
  TeamCopyCtrl,
  RoleSetCtrl,
  MoonCardCtrl,
  DungeonCtrl,
  VideoStudioCtrl,
  ShareCtrl,
  MineCtrl,
  RedPointCtrl,
  ComCtrl,
  CrazyMoonCtrl,
  TriggerGiftCtrl,
  DarkWalkCtrl,
  BootCampCtrl,
  RankCtrl,
  QiriCtrl,
  WarSpiritCtrl,
  ActKindsCtrl,
  ActGamesCtrl,
  GuildModesCtrl,
];

import { LotterySetting } from '#enums/activityGames';
import { SIGN_UP_LEVEL_SETTING, TIMED_FREE_FIGHTS_SETTING } from '#enums/arenas';
import { BattleAttrType as Key } from '#enums/battle';
import { BountySetting } from '#enums/bounty';
import { CarnivalSetting } from '#enums/carnival';
import { DailySetting } from '#enums/daily';
import { ExpeditionSetting } from '#enums/expedition';
import { FountainSetting, POOL_PRICES, PoolType } from '#enums/fountain';
import { FriendSetting } from '#enums/friends';
import { GuildSetting } from '#enums/guild';
import { GuildModeSetting } from '#enums/guildModes';
import { FREE_FIGHTS_SETTING } from '#enums/ladder';
import { MineSetting } from '#enums/MineEnums';
import { OfferSetting } from '#enums/offers';
import { DAILY_LIKES_SETTING } from '#enums/replays';
import { ShareSetting } from '#enums/ShareEnums';
import { Setting } from '#enums/settings';
import { ShopSetting } from '#enums/shop';
import { FREE_DRAWS, type Prices, SUMMON_PRICES, SummonHeroType, SummonSetting } from '#enums/summon';
import { DARK_WALK_DAYS } from '#enums/tasks';
import { TeamSetting } from '#enums/teamDungeon';
import { HOUR } from '#enums/time';
import { TowerSetting } from '#enums/tower';
import { TrialSetting } from '#enums/trials';
import { WarSpiritSetting } from '#enums/warSpirits';
import type { GItem } from '#formats/records';
import { stageId } from '#formats/stage';
import { diamonds, gold, prop } from './give';
import { Item } from './items';
import { SPIRIT_STONE_REFUND } from './rules';
import type { Seed, Seeds } from './seeds';
import { textId } from './textIds';

/** Cards that stand on the empty places of a ranking, one of each camp. */
const FILLERS = [1160105, 2460105, 3360105, 4560105, 5160105];

/** Diamonds for each of the day's fights in the guild's adventure. */
export const RISK_PRICES = [0, 0, 20, 40, 60];

/** What a point of each attribute adds to the power, in hundredths. */
const POWER_WEIGHTS: Record<number, number> = {
  [Key.MaxHp]: 15,
  [Key.SPEED]: 100,
  [Key.ATTACK]: 50,
  [Key.ARMOR]: 50,
  [Key.ACCURATE]: 20,
  [Key.BLOCK]: 20,
  [Key.CRIT_CHANCE]: 20,
  [Key.CRIT_ADD]: 20,
  [Key.SKILL_HURT_ADD]: 20,
  [Key.IMMUNE_CONTROL]: 20,
  [Key.ARMOR_BREAK]: 20,
  [Key.HURT_REDUCE]: 20,
  [Key.REALLY_HURT]: 20,
  117: 20, // stronger skills
  ...Object.fromEntries([200, 201, 202, 203, 204].map(attr => [attr, 10])), // damage against each job
};

/** Settings with one number. Texts that tell a rule take its number from here. */
export const NUMBERS = {
  // Heroes.
  [Setting.ResolvedAtOnce]: 50,
  [Setting.HealthGrowthLevels]: 10,
  [Setting.AttackGrowthLevels]: 10,
  [Setting.DefenceGrowthLevels]: 10,
  [Setting.SpeedGrowthLevels]: 10,
  [Setting.InscriptionStar]: 8,
  [Setting.MaxTotemTalent]: 30,
  [Setting.LentHeroes]: 3,
  [Setting.FirstCommentStage]: stageId(2, 3),
  [Setting.CommentIntervalMs]: 3000,
  [Setting.CommentRepeatMs]: 10_000,

  // Summons and wishes.
  [SummonSetting.HighRedPointLevel]: 20,
  [FREE_DRAWS.normal.hours]: 24,
  [FREE_DRAWS.normal.most]: 2,
  [FREE_DRAWS.high.hours]: 48,
  [FREE_DRAWS.high.most]: 1,
  [SummonSetting.DailyCap]: 200,
  [FountainSetting.BoxProgress]: 100,

  // Shops and offers.
  [ShopSetting.GuideGoods]: 1,
  [ShopSetting.GoldTouchAdverts]: 2,
  [OfferSetting.FundSaleDays]: 15,
  [OfferSetting.FirstAdShowings]: 2,
  [OfferSetting.GiftDiscountSeconds]: HOUR,
  [OfferSetting.MaxGrowGifts]: 3,
  [OfferSetting.GrowGiftDiscountSeconds]: 2 * HOUR,
  [OfferSetting.MaxQueuedCoupons]: 3,
  [CarnivalSetting.HighPrivilegeExp]: 5000,
  [LotterySetting.FullScore]: 1000,
  [LotterySetting.ScoreOnce]: 10,
  [LotterySetting.ScoreTen]: 100,

  // Bounties.
  [BountySetting.DailyCount]: 8,
  [BountySetting.NormalItem]: Item.BountyScroll,
  [BountySetting.AdvancedItem]: Item.BountySeal,
  [BountySetting.RefreshPrice]: 5,
  [BountySetting.MaxLocked]: 10,
  [BountySetting.WarningStar]: 5,
  [BountySetting.MaxUnlocked]: 20,

  // The campaign.
  [Setting.IdleUnitSeconds]: 5, // screens name it, too
  [Setting.IdleHours]: 12,
  [Setting.ChestSomeSeconds]: HOUR,
  [Setting.ChestMuchSeconds]: 4 * HOUR,
  [Setting.BattleLoadMs]: 15_000,
  [Setting.FirstSkippableStage]: stageId(1, 3),

  // Towers, daily dungeons and trials.
  [TowerSetting.FloorsAbove]: 20,
  [TowerSetting.FloorsBelow]: 10,
  [TowerSetting.MaxEnergy]: 10,
  [TowerSetting.RedBelowLevel]: 20,
  [TowerSetting.FirstClearBadges]: 3,
  [DailySetting.FreeAttempts]: 2,
  [DailySetting.AttemptPrice]: 50,
  [TrialSetting.SweepTicketsToBuy]: 20,
  [TrialSetting.RelicFightsToBuyWithPrivilege]: 20,
  [WarSpiritSetting.NextChapterStars]: 18,
  [WarSpiritSetting.FightsToBuy]: 5,

  // Arenas.
  [FREE_FIGHTS_SETTING]: 5,
  [TIMED_FREE_FIGHTS_SETTING]: 5,
  [SIGN_UP_LEVEL_SETTING]: 50,

  // The expedition.
  [ExpeditionSetting.MaxLent]: 1,
  [ExpeditionSetting.MaxBorrowed]: 1,
  [ExpeditionSetting.AssistPercent]: 120,
  [ExpeditionSetting.Rebirths]: 2,
  [ExpeditionSetting.MaxReborn]: 3,

  // The team dungeon.
  [TeamSetting.HirePrice]: 20,
  [TeamSetting.RewardPrice]: 50,
  [TeamSetting.ApplySeconds]: 30,
  [TeamSetting.RefusedSeconds]: 60,

  // The mines.
  [MineSetting.S_BuyTimesCost]: 50,
  [MineSetting.S_RefreshMapCD]: 10,
  [MineSetting.S_BattleProtectCD]: 600,
  [MineSetting.S_LastUnlockVip]: 3,
  [MineSetting.S_FreeCount]: 10,
  [MineSetting.S_RebRewLimit]: 5,
  [MineSetting.S_RegeRewLimit]: 5,
  [MineSetting.S_LogLimit]: 50,
  [MineSetting.S_ChallengeCD]: 60,
  [MineSetting.S_CarEmptyCD]: 60,
  [MineSetting.S_MonsterPower]: 50_000,
  [MineSetting.T_PlayerSetHeroNum]: 2,
  [MineSetting.T_SelectHeroLimit]: 6,
  [MineSetting.T_TeamMemberCount]: 3,
  [MineSetting.T_FreeCount]: 10,
  [MineSetting.T_RebRewLimit]: 5,
  [MineSetting.T_RegeRewLimit]: 5,
  [MineSetting.T_LogLimit]: 50,
  [MineSetting.T_BuyTimesCost]: 50,
  [MineSetting.T_InvitePopRemoveCD]: 15,
  [MineSetting.T_InviteFriendCD]: 60,
  [MineSetting.T_BattleProtectCD]: 600,
  [MineSetting.T_ChallengeCD]: 60,
  [MineSetting.T_RefreshMapCD]: 10,
  [MineSetting.T_CarEmptyCD]: 60,
  [MineSetting.T_MonsterPower]: 80_000,

  // The guild.
  [GuildSetting.NameLength]: 8,
  [GuildSetting.NoticeLength]: 60,
  [GuildSetting.TreasuryPurchases]: 3,
  [GuildSetting.BoxClaims]: 30,
  [GuildSetting.FoundingPrice]: 500,
  [GuildSetting.FoundingVip]: 1,
  [GuildSetting.RenamePrice]: 500,
  [GuildSetting.AbsenceHours]: 7 * 24,
  [GuildSetting.RenameCard]: Item.GuildRenameCard,
  [GuildSetting.MaxAutoJoinLevel]: 100,
  [GuildSetting.SkillResetPrice]: 500,
  [GuildModeSetting.MissionFights]: 3,
  [GuildModeSetting.WarAttacks]: 2,
  [GuildModeSetting.WarDefences]: 5,
  [GuildModeSetting.RiskRepairPrice]: 50,
  [GuildModeSetting.FatigueHours]: 2,
  [GuildModeSetting.FatigueMax]: 10,

  // Friends, invitations and chat.
  [FriendSetting.MaxFriends]: 50,
  [FriendSetting.MaxBlackList]: 50,
  [FriendSetting.DailyHearts]: 20,
  [FriendSetting.HeartProp]: Item.Heart,
  [ShareSetting.BindLevelCap]: 30,
  [ShareSetting.LeastShareMs]: 3000,
  [Setting.KeptSystemLines]: 30,
  [Setting.KeptWorldLines]: 50,
  [Setting.KeptGuildLines]: 50,
  [Setting.KeptSmallChatLines]: 3,
  [Setting.MessageLength]: 60,
  [Setting.PrivatePartners]: 30,
  [Setting.PrivateChatLevel]: 8,
  [Setting.KeptLines]: 100,
  [Setting.QuizDailyTarget]: 10,
  [Setting.QuizCountdownSeconds]: 60,
  [Setting.QuizQuestions]: 10,
  [Setting.QuizRushWinners]: 10,

  // Pop-ups, the guide, and small things.
  [Setting.FirstChargeDays]: 7,
  [Setting.GroupGiftLevel]: 20,
  [Setting.VipLevelsAhead]: 5,
  [Setting.SevenLoginLevel]: 2,
  [Setting.SevenLoginLevelAfterLevelUp]: 3,
  [Setting.RareHeroesShown]: 10,
  [Setting.GuideSkipSeconds]: 3,
  [Setting.GuidePointerMs]: 3000,
  [Setting.GuidePointerAgainMs]: 2000,
  [Setting.GuidedHeroLevel]: 6,
  [Setting.RenamePrice]: 200,
  [Setting.RenameCard]: Item.RenameCard,
  [Setting.VideosPerDay]: 5,
  [Setting.TipGiftRate]: 30,
  [Setting.TipsInRow]: 5,
  [Setting.FirstTipGifts]: 2,
  [DAILY_LIKES_SETTING]: 3,
  [DARK_WALK_DAYS]: 14,

  // Battle scene and sound.
  [Setting.CameraZoom]: 9400, // more would cut off the fighters at the edges
  [Setting.CameraStayMs]: 300,
  [Setting.ZoomInMs]: 300,
  [Setting.ZoomOutMs]: 300,
  [Setting.HitVoiceRate]: 5000,
  [Setting.LimitedSoundGroup]: -1, // none
  [Setting.LimitedSoundPause]: 0,
};

/** Settings with consecutive ids, by the first one. */
const SERIES = {
  [MineSetting.S_MineGDP_1]: [3000, 3000, 2500, 2000, 2000],
  [MineSetting.T_MineGDP_1]: [3000, 3000, 2500, 2000, 2000],
  [Setting.ExpeditionPreview]: [Item.Spirit, Item.HighTicket, Item.ExpeditionCoin],
  [Setting.BossFiller]: FILLERS,
  [GuildModeSetting.MissionFiller]: FILLERS,
};

const priceOfDraws = (
  [once, ten]: Prices,
  one: GItem,
  more = { ...one, num: 10 * one.num },
): Record<number, GItem[]> => ({
  [once]: [one],
  [ten]: [more],
});

/** Prices, prizes and refunds. Of prices the first entry counts. */
const GOODS: Record<number, GItem[]> = {
  ...priceOfDraws(SUMMON_PRICES[SummonHeroType.COMMON], prop(Item.CommonTicket)),
  ...priceOfDraws(SUMMON_PRICES[SummonHeroType.HIGH], prop(Item.HighTicket)),
  ...priceOfDraws(SUMMON_PRICES[SummonHeroType.DIAMOND], diamonds(250), diamonds(2200)),
  ...priceOfDraws(SUMMON_PRICES[SummonHeroType.LOVE], prop(Item.Heart, 10)),
  ...priceOfDraws(SUMMON_PRICES[SummonHeroType.Dir], prop(Item.VoidCrystal)),
  ...priceOfDraws(POOL_PRICES[PoolType.Common], prop(Item.LuckCoin)),
  ...priceOfDraws(POOL_PRICES[PoolType.Rare], prop(Item.HighLuckCoin)),
  [SummonSetting.HighBonus]: [prop(Item.VoidDust, 10)],
  [SummonSetting.DirectedBonus]: [prop(Item.VoidDust, 20)],
  [FountainSetting.RefreshPrice]: [diamonds(20)],
  [FountainSetting.CommonBonus]: [gold(10_000)],
  [TowerSetting.EnergyPrice]: [diamonds(50)],
  [ShareSetting.ShareReward]: [diamonds(50), gold(50_000)],
  [WarSpiritSetting.FightPrice]: [diamonds(50)],
  [WarSpiritSetting.OneDrawItems]: [prop(Item.SpiritCandle)],
  [WarSpiritSetting.TenDrawsItems]: [prop(Item.SpiritCandle, 10)],
  [WarSpiritSetting.OneDrawDiamonds]: [diamonds(200)],
  [WarSpiritSetting.TenDrawsDiamonds]: [diamonds(1800)],
  [Setting.QuizRightReward]: [gold(100_000)],
  [Setting.QuizRushReward]: [diamonds(50)],
  [TrialSetting.RelicFightPrice]: [diamonds(100)],
  [CarnivalSetting.LevelPrice]: [diamonds(100)],
  [LotterySetting.CostOnce]: [prop(Item.LotteryTicket)],
  [LotterySetting.CostTen]: [prop(Item.LotteryTicket, 10)],
  [LotterySetting.ScorePrize]: [diamonds(500)],
};

/** Refunds in percent of what was spent. */
export const LEVEL_REFUND = 80;
const refund = (scale: number, ...goods: GItem[]) => goods.map(({ attr, id }) => ({ attr, id, scale }));
const LEVEL_GOODS = [gold(0), prop(Item.Spirit), prop(Item.BreakStone)];
const CRYSTAL_GOODS = [gold(0), prop(Item.CrystalPowder)];

const OTHERS: Seed<'GlobalCfg'>[] = [
  { id: Setting.ResolveLevelRefund, jsonValue: refund(LEVEL_REFUND, ...LEVEL_GOODS) },
  { id: Setting.ResolveCrystalRefund, jsonValue: refund(LEVEL_REFUND, ...CRYSTAL_GOODS) },
  { id: Setting.RollbackLevelRefund, jsonValue: refund(100, ...LEVEL_GOODS) },
  { id: Setting.RollbackCrystalRefund, jsonValue: refund(100, ...CRYSTAL_GOODS) },
  { id: Setting.CastingRefund, jsonValue: refund(100, prop(Item.CastingSoul)) },
  { id: WarSpiritSetting.Refund, jsonValue: refund(SPIRIT_STONE_REFUND, prop(Item.SpiritStone)) },
  { id: TrialSetting.RelicRefund, jsonValue: refund(100, prop(Item.RelicDust)) },
  { id: SummonSetting.ReplaceCamps, listValue: [1, 2, 3, 4, 5, 6] },
  { id: SummonSetting.ReplaceStars, listValue: [4, 5] },
  {
    id: SummonSetting.ReplacePrices,
    jsonValue: [
      { star: 4, rewards: [prop(Item.VoidDust, 100)] },
      { star: 5, rewards: [prop(Item.VoidDust, 400)] },
    ],
  },
  { id: BountySetting.PrivilegeProps, listValue: [Item.SilverCard, Item.GoldCard] },
  { id: ExpeditionSetting.RebirthPrices, mapValue: { 1: 50, 2: 90, 3: 120 } },
  { id: Setting.TotemLookLevels, listValue: [1, 30, 60, 100] },
  { id: Setting.TotemTalentLevels, listValue: [1, 30, 60, 100] },
  { id: OfferSetting.FirstChargeLevels, intValue: 0, listValue: [8, 30] },
  { id: Setting.ServerChatPause, mapValue: { 1: 10, 30: 5 } },
  { id: Setting.WorldChatPause, mapValue: { 1: 30, 30: 15, 60: 10 } },
  { id: Setting.GuildChatPause, mapValue: { 1: 3 } },
  { id: Setting.PrivateChatPause, mapValue: { 1: 2 } },
  { id: WarSpiritSetting.LockFees, mapValue: { 1: 50, 2: 200 } },
  { id: FountainSetting.MaxLuck, mapValue: { [PoolType.Common]: 100, [PoolType.Rare]: 100 } },
  { id: Setting.QuizSchedule, strValue: '0 30 20 * * MON,TUE,WED,THU,FRI,SAT,SUN' },
  { id: Setting.WholeNameRate, mapValue: { 1: 300 } },
  { id: Setting.InscriptionSkillStars, mapValue: { 1: 11, 2: 12, 3: 13, 4: 14, 5: 15 } },
  { id: Setting.LentIdleLines, listValue: ['等待着并肩作战的伙伴', '正在擦拭心爱的武器'].map(textId) },
  { id: Setting.LentBusyLines, listValue: ['正与%s并肩作战', '在%s的队伍里大显身手'].map(textId) },
  { id: Setting.PowerWeights, mapValue: POWER_WEIGHTS },
  { id: Setting.SkinPieces, mapValue: { 1: 30, 2: 50, 3: 80 } },
  { id: Setting.ArtifactPieces, jsonValue: [3, 4, 5, 6, 7].map(quality => ({ quality, num: quality * 10 })) },
  { id: Setting.RandomMaps, listValue: [0, 101, 102, 103, 104, 105] },
  { id: Setting.WatchedLevels, listValue: [10] },
  { id: GuildModeSetting.RiskPrices, listValue: RISK_PRICES },
];

const by = <T>(column: keyof Seed<'GlobalCfg'>, values: Record<number, T>): Seed<'GlobalCfg'>[] =>
  Object.entries(values).map(([id, value]) => ({ id: Number(id), [column]: value }));
const series = Object.entries(SERIES).flatMap(([first, values]) =>
  values.map((intValue, i) => ({ id: Number(first) + i, intValue })),
);

export const settings: Seeds = {
  GlobalCfg: [...by('intValue', NUMBERS), ...series, ...by('jsonValue', GOODS), ...OTHERS],
};

export default settings;

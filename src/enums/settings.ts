/** Ids of `GlobalCfg` that no feature's own enumeration names. */
export enum Setting {
  // Heroes and their refunds. A refund lists goods with the returned share in percent.
  ResolvedAtOnce = 101003,
  ResolveLevelRefund = 101001,
  ResolveCrystalRefund = 101002,
  RollbackLevelRefund = 101301,
  RollbackCrystalRefund = 101302,
  CastingRefund = 240002,
  /** By camp: the five-star card that a rollback returns for heroes spent on casting. */
  CastingCards = 240003,
  /** So many levels add the attribute's first value once more. */
  HealthGrowthLevels = 210001,
  AttackGrowthLevels = 210002,
  DefenceGrowthLevels = 210003,
  SpeedGrowthLevels = 210004,
  /** What a point of each attribute adds to the power, in hundredths. */
  PowerWeights = 210010,
  /** By inscription slot: the star that unlocks its skill. */
  InscriptionSkillStars = 202401,
  InscriptionStar = 202402,
  /** Pieces that make a skin or an artifact, by quality. */
  SkinPieces = 230000,
  ArtifactPieces = 401001,
  FirstCommentStage = 206003,
  CommentIntervalMs = 206401,
  CommentRepeatMs = 206402,

  // Totems: the levels at which their looks and talents open.
  /** The last is the highest level. */
  TotemLookLevels = 112001,
  TotemTalentLevels = 112003,
  MaxTotemTalent = 112002,

  // The campaign.
  IdleUnitSeconds = 300001,
  IdleHours = 300002,
  /** Seconds of idling after which the chest shows a little, and half. After twice the second it is full. */
  ChestSomeSeconds = 300007,
  ChestMuchSeconds = 300008,
  /** What each part of a battle may take to load. */
  BattleLoadMs = 300010,
  FirstSkippableStage = 300011,
  /** Battlefields for fights without a map of their own. The first entry is none of them. */
  RandomMaps = 300000,
  /** Levels of a chapter whose fights can't be skipped. */
  WatchedLevels = 300012,
  /** The first three props of the expedition's preview. */
  ExpeditionPreview = 110005,
  /** The first of five cards that stand on empty places of the world boss's ranking. */
  BossFiller = 119007,

  // Battle scene and sound. Rates in ten-thousandths, times in milliseconds.
  CameraZoom = 310001,
  CameraStayMs = 310002,
  ZoomInMs = 310003,
  ZoomOutMs = 310004,
  HitVoiceRate = 900303,
  /** The group of sounds that plays at most once a second, and the seconds added to that. */
  LimitedSoundGroup = 900305,
  LimitedSoundPause = 900306,

  // The guide. Times in milliseconds, but the first in seconds.
  GuideSkipSeconds = 122001,
  GuidePointerMs = 122004,
  GuidePointerAgainMs = 122005,
  GuidedHeroLevel = 122006,

  // Pop-ups.
  FirstChargeDays = 180102,
  GroupGiftLevel = 180305,
  VipLevelsAhead = 181001,
  SevenLoginLevel = 350001,
  SevenLoginLevelAfterLevelUp = 350002,
  /** More rare heroes than this at once are not shown one by one. */
  RareHeroesShown = 401002,

  // Chat. The pauses between two messages are in seconds, by the player's level.
  KeptSystemLines = 183004,
  KeptWorldLines = 183005,
  KeptGuildLines = 183006,
  KeptSmallChatLines = 183007,
  MessageLength = 183008,
  PrivatePartners = 183011,
  ServerChatPause = 183013,
  WorldChatPause = 183014,
  GuildChatPause = 183015,
  PrivateChatPause = 183016,
  PrivateChatLevel = 183020,
  /** The client keeps so many of each conversation and channel. */
  KeptLines = 183023,

  // The quiz in the chat.
  QuizDailyTarget = 191001,
  /** The announcement counts minutes before, and seconds from then on. */
  QuizCountdownSeconds = 191003,
  QuizQuestions = 191004,
  QuizRushWinners = 191005,
  QuizSchedule = 191006,
  QuizRightReward = 191008,
  QuizRushReward = 191009,

  // Names.
  RenamePrice = 192001,
  RenameCard = 192003,
  WholeNameRate = 192004,

  // Small things.
  VideosPerDay = 186101,
  /** Percentage of tips that carry a gift, tips in a row, and how many of the first always have one. */
  TipGiftRate = 193002,
  TipsInRow = 193003,
  FirstTipGifts = 193004,
  /** Heroes lent to friends, and what those who wait and those who fight say. */
  LentHeroes = 203002,
  LentIdleLines = 203004,
  LentBusyLines = 203005,
}

/**
 * The messages between client and game server, by the name of the function that handles them in their model.
 * A request and its answer share one id; a push has its own.
 */
export enum ProtoDef {
  // The connection's own events: opened, closed, failed. Never sent.
  onConnectedLogin = 1000,
  onConnectedClose = 2000,
  onConnectedError = 3000,

  // FormationModel
  onFormationReq = 40001,
  onFormationSave = 40002,

  // HangUpModel
  onHangUpInfo = 50001,
  onHangUp = 50002,
  onHangUpGiveCoin = 50003,
  onHangUpFight = 50004,
  getRankItemsReq = 50005,
  ThresholdRewRecResp = 50006,
  ThresholdChapListResp = 50013,

  // LoginModel
  onErrorResq = 100001,
  onSuccessResq = 100002,
  onGMSuccessResp_100003 = 100003,

  // GuideModel, LoginModel, RealNameModel, RoleModel, RoleSetModel
  onLogin = 101001,
  onRoleInfo = 101002,
  RoleRenameResp = 101003,
  onLevelUp = 101005,
  onPropertyUpdate = 101006,
  RolePlayTimeResp = 101010,
  onOtherPlayerInfoReq = 101015,
  ModifyHeadResp = 101016,
  GiftPackConvertResp = 101017,
  ActivationHeadResp = 101018,
  ModifyShowModelResp = 101019,
  GuideUploadStep = 101020,
  onGuideStep = 101021,
  ActivationLimitHeadResp = 101022,
  AddHeadFrameResp = 101023,
  SkipLargeGuide = 101024,
  AddHeadResp = 101025,
  FrameDataResp = 101026,
  FitFrameResp = 101027,
  onVipExpGet = 101028,
  RolePushMessage = 101030,
  onOffline = 101100,
  TotalPowerResp = 101101,
  onTryLine = 101200,

  // ItemModel
  onLoadProp = 102001,
  onAddProp = 102002,
  onSubProp = 102003,
  onUseProp = 102005,
  onRemoveTimeItem = 102008,
  onLoadUseLimitItem = 102009,
  onPushUseLimitItem = 102010,
  onSealProp = 102011,
  onQuickItemBuy = 102012,
  onSendProp = 102013,
  onGetSendProp = 102014,

  // RewardModel
  onAwardShowResp = 103001,

  // MailModel
  LoadMailReq = 104001,
  ReadMailReq = 104002,
  ObtainMailReq = 104003,
  MailPushReq = 104004,
  OnekeyMailReq = 104005,

  // NoticeModel
  GetNotices = 105001,
  AddNewNotice = 105002,
  RemoveNotice = 105003,

  // BattleModel
  FightResult = 106101,
  BattleReport = 106102,

  // LoginModel
  onHeartbeat = 107001,

  // ChatModel
  onChatGroup = 109001,
  onChatPrivate = 109002,
  onChatPrivateLog = 109003,
  onChatGroupLog = 109004,
  onChatServerIn = 109005,
  onChatServerRed = 109006,
  onGetPrivateRids = 109007,
  onChatPrivateRead = 109008,
  onGetPlayerInfo = 109010,
  onChatRemind = 109011,
  onGetChatRemind = 109012,
  onChatUpRemind = 109013,
  onChatSetRed = 109015,
  onOnlineTitleUpdate = 109020,
  onAnswerUpdate = 109021,
  onAnswerNotice = 109022,
  onAnswerOver = 109023,
  onChatAnswerRew = 109024,

  // JJCModel
  onArenaGetInfoReq_110001 = 110001,
  onArenaGetInfoReq_110002 = 110002,
  onArenaRefreshOpponentInfoReq_110003 = 110003,
  onArenaPkReq_110004 = 110004,
  onArenaGetPkCountRewardsReq_110005 = 110005,
  onArenaBuyPkItemReq_110006 = 110006,
  onArenaGetFightReportReq_110007 = 110007,
  onArenaGetFightReportReq_110008 = 110008,
  onArenaGetFormationReq_110009 = 110009,
  onArenaGetHeroInfoReq_110010 = 110010,
  onArenaGetSeasonReq_110011 = 110011,
  onArenaReportRedDotReq_110012 = 110012,

  // GuildModel
  CreateFactionReq = 128001,
  FactionListReq = 128002,
  JoinFactionReq = 128003,
  FactionHallReq = 128004,
  FactionAppyForReq = 128005,
  CheckJoinFactionReq = 128006,
  QuitFactionReq = 128007,
  KickOutFactoinReq = 128008,
  SetPostReq = 128009,
  ChangeNameReq = 128010,
  NoticeChangeReq = 128011,
  GFactoinLogReq = 128012,
  DissolveFactionReq = 128013,
  FactionMemberListReq = 128014,
  JoinChangeReq = 128015,
  SkillInfoReq = 128016,
  SkillUpReq = 128017,
  SkillResetReq = 128018,
  DonateInfoReq = 128019,
  DonateReq = 128020,
  JoinResp = 128021,
  RiskInfoReq_128023 = 128023,
  RiskBossRankReq = 128024,
  RiskBossFastReq = 128025,
  RiskBossReq = 128026,
  RiskBossFightReq = 128027,
  TreasureInfoReq = 128028,
  TreasureBossFightReq = 128029,
  TreasureSearchReq = 128030,
  TreasureRankReq = 128031,
  BattleApplyReq = 128032,
  BattleInfoReq_128033 = 128033,
  BattleFightReq = 128034,
  BattleBoxReq = 128035,
  BattleMatchRankReq = 128036,
  BattleRankReq = 128037,
  BattleLogReq = 128038,
  KickOutResp = 128039,
  MissionInfoReq = 128040,
  MissionBossFightReq = 128041,
  BattleHonourReq = 128042,
  FBodInfoReq = 128043,
  FBodBoxOpenReq = 128044,
  FBodBoxReq = 128045,
  BattleBoxOpenReq = 128046,
  FactionUpdateResp = 128047,
  FAccuseReq = 128048,
  FRecruitReq = 128049,
  PushFTreasureResp = 128050,
  PushLoadInfoResp = 128051,
  AutoJoinReq = 128052,
  ChangeFlagReq = 128053,
  onRiskBossBoxReq_128054 = 128054,
  onRewardRiskBossBoxReq_128055 = 128055,
  onFBattleAllGroupReq_128056 = 128056,
  FactionRedPointReq = 128201,
  PushFRedPointResp = 128202,

  // ShopModel
  onShopDataReq = 129000,
  onShopBuyGoodsReq = 129001,
  onShopFreeUpShopReq = 129002,
  onShopAddFreeNumReq = 129003,
  onShopUpgradeShopReq = 129004,
  onShopPayUpShopReq = 129005,
  onShopMarketLvReq = 129006,

  // MatrixModel
  SummonReplaceSave = 130001,
  SummonHeroReplace = 130002,
  SummonHeroGetInfo = 130003,
  SummonNormalHero = 130004,
  SummonHighHero = 130005,
  SummonLoveHero = 130006,
  SummonDirHero = 130007,
  SummonGetRecord = 130008,
  SummonXKInfo = 130009,
  HeroGetReplaceHeroResp = 130011,
  HeroCancelTenReplaceReq = 130012,
  HeroCancelReplaceReq = 130013,
  SummonHeroBadLuckRankResp = 130039,

  // ActivityModel
  LoadOpenActivitiesReq = 165001,
  OpenActivityResp = 165002,
  RedPointResp = 165003,
  CloseActivityResp = 165004,

  // YuanZhengModel
  onExploreGetInfoReq = 260001,
  onExploreFightReq = 260002,
  onExploreUseItemReq = 260005,
  onExploreGetBoxRewardReq = 260006,
  onExploreChooseDegreeReq = 260007,
  onExploreOpenTimeResp_260008 = 260008,
  onExploreHelpAllReq_260009 = 260009,
  onExploreSeleteHelpHeroReq_260010 = 260010,
  onExploreSetHelpHeroReq_260011 = 260011,
  onExploreRebirthReq_260012 = 260012,

  // JJCCrossModel
  onArenaCrossGetGroupInfoReq_261001 = 261001,
  onArenaCrossGetKingInfoReq_261002 = 261002,
  onArenaCrossPreMatchFightReq_261004 = 261004,
  onArenaCrossPreMatchGetInfoReq_261005 = 261005,
  onArenaCrossPreMatchGetRankReq_261006 = 261006,
  onArenaCrossPreMatchRefreshReq_261007 = 261007,
  onArenaCrossDeployFormation3v3Req_261008 = 261008,
  onArenaGetAthleteFormation3V3Req_261010 = 261010,
  onArenaGuessReq_261011 = 261011,
  onArenaGetKing4Req_261012 = 261012,
  onArenaGetGuessInfoReq_261013 = 261013,
  onArenaGetTimeInfoReq_261014 = 261014,
  onArenaGetGroupInfoReq_261015 = 261015,
  onCrossArenaReportReq_261016 = 261016,
  onCrossArenaKingFormationReq_261018 = 261018,
  onCrossArenaBeChallengeLogReq_261019 = 261019,
  onCrossArenaPreMatchReportReq_261020 = 261020,

  // VideoStudioModel
  onReportLikeReq_262001 = 262001,
  onReportGetReportReq_262002 = 262002,
  onReportGetReportListReq_262003 = 262003,
  onReportGetInfoReq_262004 = 262004,
  onFightVodieReportReq_262005 = 262005,
  onReportCollectReq_262006 = 262006,
  onReportUnclollectReq_262007 = 262007,
  onReportPlayReq_262008 = 262008,
  onReportShareReq_262009 = 262009,
  onReportCollectListReq_262010 = 262010,

  // HeroModel
  onDisscussionLikeDisscussionReq_263001 = 263001,
  onDisscussionLikeHeroReq_263002 = 263002,
  onDisscussionGetListReq_263003 = 263003,
  onDisscussionAddReq_263004 = 263004,
  onDisscussionAccusationReq_263005 = 263005,

  // MineModel
  MineDataReq = 264000,
  MineRefreshMapReq = 264001,
  MineQueryReq = 264002,
  MineOccupyReq = 264003,
  MineLeaveReq = 264004,
  MineGetRewReq = 264005,
  MineGetBattleLogReq = 264006,
  MineRevengeQueryReq = 264007,
  MineWarReportReq = 264008,
  JumpMineMapReq = 264009,
  MineBuyRobNumReq = 264010,
  MineRevengeReq = 264011,
  MineSendMineBeRobbedResp = 264050,
  MineSendMineDateResp = 264051,

  // JJCTimeModel
  onTimeArenaGetInfoReq_363001 = 363001,
  onTimeArenaGetRanksReq_363002 = 363002,
  onTimeArenaRefreshOpponentInfoReq_363003 = 363003,
  onTimeArenaPkReq_363004 = 363004,
  onTimeArenaGetPkCountRewardsReq_363005 = 363005,
  onTimeArenaBuyPkItemReq_363006 = 363006,
  onTimeArenaGetFightReportViewReq_363007 = 363007,
  onTimeArenaGetFightReportReq_363008 = 363008,
  onTimeArenaGetFormationReq_363009 = 363009,
  onTimeArenaGetHeroInfoReq_363010 = 363010,
  onTimeArenaGetSeasonReq_363011 = 363011,
  onTimeArenaReportRedDotResp_363012 = 363012,
  onTimeArenaMyFormationReq_363013 = 363013,
  onTimeArenaSaveFormationReq_363014 = 363014,

  // EquipModel
  onLoadEquip = 1012001,
  onEquipSell = 1012003,
  onGetEquip = 1012005,
  onCostEquip = 1012006,
  onEquipCompose = 1012011,
  onECompoundOneKeyReq_1012012 = 1012012,
  onECompoundOneKeyRecordReq_1012013 = 1012013,

  // LuckyQueModel
  onTopicQuizInfo = 1160001,
  onRefreshTopic = 1160002,
  onChooseAnswerReq_1160003 = 1160003,
  onBroadcastAnswerResp_1160004 = 1160004,
  onTopicQuizEndResp_1160005 = 1160005,
  onTopicQuizNoticeResp_1160006 = 1160006,
  onBroadcastRoleAnswerResp_1160007 = 1160007,

  // ActivityModel
  ActivityTemplateReq = 1170001,

  // JJCTeamModel
  onArenaTeamRankReq_1171001 = 1171001,
  onArenaTeamReq_1171002 = 1171002,
  onArenaTeamListReq_1171003 = 1171003,
  onCreateArenaTeamReq_1171004 = 1171004,
  onArenaTeamDataResp_1171005 = 1171005,
  onLeaveArenaTeamReq_1171006 = 1171006,
  onJoinArenaTeamReq_1171007 = 1171007,
  onInviteFriendListReq_1171008 = 1171008,
  onInviteJoinTeamReq_1171009 = 1171009,
  onKickOutTeamMemberReq_1171010 = 1171010,
  onArenaTeamApplyListReq_1171011 = 1171011,
  onArenaTeamAgreeApplyReq_1171012 = 1171012,
  onArenaTeamRefuseApplyReq_1171013 = 1171013,
  onArenaTeamApplyReq_1171014 = 1171014,
  onTransferArenaTeamReq_1171015 = 1171015,
  onRemoveArenaTeamReq_1171016 = 1171016,
  onArenaTeamMemberReadyReq_1171017 = 1171017,
  onSignUpArenaTeamReq_1171018 = 1171018,
  onArenaTeamReportReq_1171019 = 1171019,
  onArenaTeamCampReq_1171020 = 1171020,
  onUpdateArenaTeamCampReq_1171021 = 1171021,
  onReceiveArenaTeamInviteResp_1171022 = 1171022,
  onArenaTeamInviteListReq_1171023 = 1171023,
  onRefuseArenaTeamInviteReq_1171024 = 1171024,
  onAgreeArenaTeamInviteReq_1171025 = 1171025,
  onJoinArenaTeamSuccResp_1171026 = 1171026,
  onApplyArenaTeamSuccResp_1171027 = 1171027,
  onArenaTeamHeroReq_1171028 = 1171028,
  onArenaTeamTeamCampReq_1171029 = 1171029,
  onArenaTeamOpponentReq_1171030 = 1171030,
  onArenaTeamOpponentDataReq_1171031 = 1171031,
  onArenaTeamFightReq_1171032 = 1171032,
  onArenaTeamFightReportReq_1171033 = 1171033,
  onArenaTeamRecruitReq_1171034 = 1171034,

  // TotemModel
  onTotemListReq = 1200001,
  onUpTotemReq = 1200002,
  onUpTotemPassiveReq = 1200003,
  onTotemRebirthReq = 1200004,
  onShowTotemReq = 1200005,
  onTotemRecordReq_1200006 = 1200006,

  // WorldBossModel
  onBossInfoReq = 1201001,
  onAttackBossReq = 1201002,
  onRankReq = 1201003,
  onWatchBattleReq = 1201004,
  onSelectBossReq_1201005 = 1201005,
  onQuitBossReq_1201006 = 1201006,
  onWorldBossTimeResp_1201007 = 1201007,

  // TeamCopyModel
  onTeamsInfo = 1202001,
  onCreateTeam = 1202002,
  onLeaveTeam = 1202003,
  onApplyJoin = 1202004,
  onAgreeApply = 1202005,
  onInviteJoin = 1202006,
  onAgreeInvite = 1202007,
  onKickOut = 1202008,
  onReady = 1202009,
  onEnterHeroSet = 1202010,
  onSelectHero = 1202011,
  onTeamFight = 1202012,
  onTeamRank = 1202013,
  onSendTeamMsg = 1202014,
  onTeamOneKeyCall = 1202015,
  onReEnterTeam = 1202016,
  onExistTeamView = 1202017,
  onGetTeamReward = 1202018,
  onCancelSelect = 1202019,
  onTeamPlayerList = 1202020,
  onBuyRewardTimes = 1202021,
  onTeamSelectCopyId = 1202022,
  onTeamReturnHall = 1202023,
  onChangeLeader = 1202024,
  onTeamHireList = 1202025,
  onTeamHire = 1202026,

  // DungeonModel
  DungeonEnterInfoReq = 1203001,
  DungeonSaveSelectHerosReq = 1203002,
  DungeonUPHeroReq = 1203003,
  DungeonFightReq = 1203004,
  DungeonMerchantReq = 1203005,
  DungeonTurnCardReq = 1203006,
  DungeonSweepReq = 1203007,
  DungeonHandAwardReq = 1203008,
  DungeonRankReq = 1203009,
  DungeonUpdateRetainHeroResp = 1203010,
  DungeonBuyTempleShopReq = 1203011,
  BloodTempleTimeResp = 1203012,

  // ActivityModel
  SanctuaryActiInfoReq = 1204001,
  SanctuaryExchangeReq = 1204002,

  // ActivityModel
  WeekGiftDataResp = 1205001,
  GetWeekRechargeAwardResp = 1205002,

  // ActivityModel
  HighDrawReq = 1206001,
  AssignDrawReq = 1206002,
  VacantDrawReq = 1206003,

  // ActivityModel
  GrayDwarfInfoReq = 1207001,
  GrayDwarfExchangeReq = 1207002,

  // ActivityModel
  PubRewardResp = 1208001,

  // ActivityModel
  TotalLoginDataReq = 1209001,
  TotalGetAwardReq = 1209002,

  // FunTipsModel
  onPromptAwardReq = 1210001,

  // CrazyMoonModel
  CarnivalMonthResp = 1211001,
  TaskAwardResp = 1211002,
  LevelAwardResp = 1211003,
  BuyLevelResp = 1211004,
  updateTaskProgressResp = 1211005,
  GetAdvanceDayGiftResp = 1211006,
  onGetMonthShopData = 1211007,
  onBuyMonthGood = 1211008,

  // ActivityModel
  CumuDayChargeDataReq = 1212001,
  CumuDayChargeReward = 1212002,

  // ActivityModel
  onBossChallengeInfoReq_1213001 = 1213001,
  onBossChallengeReq_1213002 = 1213002,
  onPointsAwardReq_1213003 = 1213003,
  onBuyGoodsReq_1213004 = 1213004,
  onBuyBossTimesReq_1213005 = 1213005,
  HeroBattlePreview = 1213006,

  // HeroModel
  PackageCapacityBuyReq = 1240001,

  // CrystalModel, EquipModel, HeroModel, ShenqiModel
  onLoadHero = 1241001,
  onHeroSell = 1241003,
  onUpdateHero = 1241004,
  onGetHero = 1241005,
  onCostHero = 1241006,
  onGetHeroCanSell = 1241007,
  onHeroBagChange = 1241008,
  SummonHeroReplaceReq = 1241010,
  onHeroUpgrade = 1241012,
  onHeroCristaUp = 1241013,
  onHeroCristaTrans = 1241014,
  onHeroCristaTransUpload = 1241015,
  onHeroWear = 1241016,
  onHeroTakeOff = 1241017,
  onHeroShenqiStarUp = 1241018,
  onHeroDecompose = 1241019,
  onHeroCompose = 1241020,
  onHeroStarUpReq = 1241021,
  HeroPutSkillReq = 1241022,
  SummonHeroSaveReq = 1241023,
  HeroBackReq = 1241025,
  HeroToggleLockReq = 1241026,
  onHeroShareReq_1241027 = 1241027,
  onSeeHeroReq_1241028 = 1241028,
  onHeroCristaCacheReq_1241029 = 1241029,
  onTakeOffAllReq_1241030 = 1241030,
  onEquipSpiritReq_1241031 = 1241031,
  onEquipSpiritResetReq_1241032 = 1241032,
  onHeroAutoResolve = 1241039,

  // ShenqiModel
  onLoadShenqi = 1242001,
  onShenqiSell = 1242003,
  onGetShenqi = 1242005,
  onCostShenqi = 1242006,

  // XuanShangModel
  onXSTask = 1244000,
  onXSAccept = 1244001,
  onXSTaskAdd = 1244002,
  onXSTaskLock = 1244003,
  onXSTaskOpen = 1244004,
  onXSTaskUpdate = 1244005,
  onXSTaskSpeedOne = 1244006,
  onXSTaskSpeedAll = 1244007,
  onXSTaskSubOne = 1244008,
  onXSTaskSubAll = 1244009,

  // TowerModel
  TowerDataReq = 1245000,
  TowerBattle = 1245001,
  TowerBuyEnergy = 1245002,
  TowerRankReq = 1245003,
  TowerBattleLog = 1245004,
  TowerLogPlay = 1245005,
  TowerEnergyRecover = 1245006,
  TowerGetReward = 1245007,

  // DailyModel
  onDailyInfoReq = 1246001,
  onDailyFightReq = 1246002,
  onDailyBuyReq = 1246003,

  // StrongerModel
  IntensifyInfoResp = 1247001,
  IntensifyRankResp = 1247002,

  // SignModel
  SignInInfoResp = 1248001,
  SignInResp = 1248002,

  // ActivityModel
  OnlineRewardInfoReq = 1249001,
  OnlineRewardReq = 1249002,

  // HeroModel
  onHeroMapInfoReq_1250001 = 1250001,
  onHeroMapRewardReq_1250002 = 1250002,
  onAddHeroMapResp_1250003 = 1250003,
  onHeroMapAllRewardResp_1250004 = 1250004,

  // MoonCardModel
  MonthCardInfoResp = 1251001,

  // ActivityModel
  DayChargeInfoReq = 1252001,

  // ActivityModel
  InfoResp = 1253001,
  BATotalChargeRewardResp = 1253002,

  // ActivityModel
  IntegralInfoReq = 1254001,

  // ActivityModel
  HeroMiracleInfoReq = 1255001,

  // ActivityModel
  ComposeHeroInfoReq = 1256001,

  // ChargeModel
  RechargeInfoResp = 1257001,
  UpdRechargeResp = 1257002,
  FirstChargeInfoResp = 1257003,
  UpdFirstChargeResp = 1257004,
  RechargeFirstRewardResp = 1257005,

  // RedPointModel
  onLoadRedDotReq = 1258001,
  onUpdateRedDotSystemResp = 1258002,

  // MineModel
  MSaveFightInfoReq = 1259000,
  MAutoJoinTeamReq = 1259001,
  MCreateTeamReq = 1259002,
  MLeaveTeamReq = 1259003,
  MTeamAddMemberResp = 1259004,
  MJoinReq = 1259005,
  MInviteJoinReq = 1259006,
  MSetLeaderReq = 1259007,
  MKickOutReq = 1259008,
  MReadyReq = 1259009,
  MInviteInfoReq = 1259010,
  MineTeamInfoReq = 1259011,
  onMTShowTeamReq_1259012 = 1259012,
  onMTAllTeamReq_1259013 = 1259013,
  onMTAllApplyReq_1259014 = 1259014,
  onMTDissolveTeamReq_1259015 = 1259015,
  onMTApplyTeamReq_1259016 = 1259016,
  onMTApplyTeamDisposeReq_1259017 = 1259017,
  onMTApplyAddResp_1259018 = 1259018,
  onMTTeamChatReq_1259019 = 1259019,
  MineTeamDataReq = 1259100,
  MineTeamRefreshMapReq = 1259101,
  MineTeamQueryReq = 1259102,
  MineTeamOccupyReq = 1259103,
  MineTeamLeaveReq = 1259104,
  MineTeamGetRewReq = 1259105,
  MineTeamGetBattleLogReq = 1259106,
  MineTeamRevengeQueryReq = 1259107,
  MineTeamWarReportReq = 1259108,
  MineTeamJumpMapReq = 1259109,
  MineTeamBuyRobNumReq = 1259110,
  MineTeamRevengeReq = 1259111,
  MineTeamChatReq = 1259112,
  MineTeamCfgSetLeaderReq = 1259113,
  MineTeamUpdFightInfoReq = 1259114,
  MineTeamUpdMemberInfoResp = 1259115,
  MineTeamDataResp = 1259116,
  MineTeamSendBeRobbedResp = 1259150,
  MineTeamSendDateResp = 1259151,
  MineTeamSendUpdResp = 1259152,

  // VipModel
  VipData = 1300000,
  DrawVipTaskRew = 1300001,
  DrawVipRew = 1300002,
  /** Only sent; a reply with this id is handled under the later member with the same value. */
  ConvertVipExp = 1300003,
  VipIntegralDataResp = ConvertVipExp,
  RecTaskGroupRewResp = 1300004,
  VipDataUpdate = 1300010,
  VipTaskUpdate = 1300011,

  // SuperTaskModel
  SmeltDataResp = 1301000,
  ChallSmeltResp = 1301001,
  RecSmeltRewResp = 1301002,
  SmeltRankResp = 1301003,
  SendSmeltRedResp = 1301011,

  // FountainModel
  onGetFountainData = 1302000,
  onFountainTurn = 1302001,
  onItemBuy = 1302002,
  onFountainUpdateFree = 1302003,
  onFountainUpdatePay = 1302004,
  onFountainLog = 1302005,
  onFountainTimesAdd = 1302006,
  onFountainRefresh = 1302007,
  onFountainGetRew = 1302008,

  // FriendModel
  onFriendDataReq = 1303000,
  onQueryPlayerReq = 1303001,
  onFriendRecUpReq = 1303002,
  onFriendApplyReq = 1303003,
  onDelFriendApplyReq = 1303004,
  onFriendAddReq = 1303005,
  onDelFriendReq = 1303006,
  onBlackFriendReq = 1303007,
  onGiveLoveReq = 1303008,
  onReceiveLoveReq = 1303009,
  onFriendBattleReq = 1303010,
  onAllFriendGiveReceiveReq = 1303011,
  onDelBlackFriendReq = 1303012,
  FriendPrivateChatReq_1303013 = 1303013,
  RecFriendOuQiResp = 1303014,
  onSendAddFriendApplyResp = 1303020,
  onSendDelFriendApplyResp = 1303021,
  onSendFriendAddResp = 1303022,
  onSendDelFriendReq = 1303023,
  onSendGiveLoveResp = 1303024,
  onSendFriendInfoTurnResp = 1303025,

  // MidaTouchModel
  GildingDataResp = 1304000,
  FreeRecResp = 1304001,
  PayRecResp = 1304002,
  AdvMidaRew = 1304003,
  SendGildingDataResp = 1304010,

  // DailyTasksModel
  ActiveDataResp = 1305000,
  OpenActiveBoxResp = 1305001,
  RecActiveTaskRewResp = 1305002,
  SendActiveTaskResp = 1305010,
  SendActiveTaskRedResp = 1305011,

  // FastExpModel
  AdventureDataResp = 1306000,
  AdventureBuyResp = 1306001,

  // ChargeModel
  FundDataResp = 1307000,
  SendFundRechargeResp = 1307010,

  // ActivityModel
  GradeActiDataReq = 1308000,
  GradeActiRewRecReq = 1308001,
  SendGradeActiRewResp = 1308050,

  // ActivityModel
  VowActiDataReq = 1309000,

  // ActivityModel
  ShopActiDataReq = 1310000,
  BuyShopActiReq = 1310001,

  // ActivityModel
  ConvertActiDataReq = 1311000,
  BuyConvertActiReq = 1311001,

  // SuperTaskModel
  CampDataResp = 1312000,
  ChallCampResp = 1312001,
  SweepCampResp = 1312002,
  BuySweepItemResp = 1312003,
  SendCampRedResp = 1312011,

  // HeroModel
  onGuiseDataReq_1313001 = 1313001,
  onGuiseWearReq_1313002 = 1313002,
  onGuiseTakeOffReq_1313003 = 1313003,
  onGuiseHideReq_1313004 = 1313004,
  onGuiseDecomposeReq_1313005 = 1313005,
  onLookGuiseReq_1313006 = 1313006,
  onGetGuiseResp_1313050 = 1313050,
  onUpdateGuiseResp_1313051 = 1313051,

  // ShareModel
  ShareDataReq = 1314000,
  BinDingInviteReq = 1314001,
  RecInviteAchRewReq = 1314002,
  RecBeInviteAchRewReq = 1314003,
  ShareReq = 1314004,
  RecShareRewReq = 1314005,
  ShareDotReq = 1314050,
  SendInviteAchResp = 1314100,

  // ActivityNoticeModel
  ActivityNoticeDataResp = 1315000,

  // ActivityModel
  SignInActiDataReq = 1316000,
  RecSignInActiRewReq = 1316001,

  // TriggerGiftModel
  TriggerGiftReq = 1317000,
  PackExpireReq = 1317001,
  TriggerGiftUpdateResp = 1317050,
  TriggerGiftDeletResp = 1317051,

  // HangUpModel
  onAchieveDataReq_1318000 = 1318000,
  onRecAchieveRewReq_1318001 = 1318001,
  onSendAchieveDataResp_1318050 = 1318050,

  // BootCampModel
  onTrainDataReq_1319000 = 1319000,
  onRecTrainRewReq_1319001 = 1319001,
  onSendTrainDataResp_1319050 = 1319050,

  // MingModel
  onEpigraphPackReq_1320000 = 1320000,
  onEpigraphWearReq_1320001 = 1320001,
  onEpigraphOffReq_1320002 = 1320002,
  onEpigraphSellReq_1320003 = 1320003,
  onEpigraphResolveReq_1320004 = 1320004,
  onAllEpigraphOffReq_1320005 = 1320005,
  MingCompose = 1320006,
  onEpigraphUpdateResp_1320050 = 1320050,

  // FetterModel
  onGetHelpHeroReq_1321000 = 1321000,
  onFitHelpHeroReq_1321001 = 1321001,
  onRemoveHelpHeroReq_1321002 = 1321002,
  onGetFettersReq_1321020 = 1321020,
  onGetUseHelpHeroReq_1321021 = 1321021,
  onFettersDataReq_1321022 = 1321022,
  onFettersRedResp_1321050 = 1321050,

  // FriendModel
  onOuQiDataReq = 1322000,
  onOuQiRecReq = 1322001,
  onOuQiDataUpdateResp = 1322050,

  // GoldMoonModel
  onGoldCardReq = 1323000,

  // ActivityModel
  onLimitGiftActiDataReq_1324000 = 1324000,

  // ActivityModel
  LotteryDrawData = 1325001,
  LotteryDraw = 1325002,
  LotteryLog = 1325050,

  // ActivityModel
  ActData6230 = 1326001,
  ActGetReward6230 = 1326002,
  ActRankData6230 = 1326003,
  ActDataUpdate6230 = 1326050,

  // SuperTaskModel
  onShengqiTaskData = 1327000,
  onShengqiTaskBuyNum = 1327001,
  onShengqiTaskFight = 1327002,
  onShengqiTaskSweep = 1327003,
  onShengqiTaskSet = 1327004,
  onShengqiTaskRank = 1327005,

  // ChargeModel
  PrivilegeDataReq = 1328000,
  PrivilegeBuy = 1328001,
  privilegeRefresh = 1328050,

  // TowerModel
  TowerEternityData = 1329000,
  TowerEternityFight = 1329001,
  TowerEternitySweep = 1329002,
  TowerEternityBuy = 1329003,
  TowerEternityRewGet = 1329004,
  TowerEternityRank = 1329005,

  // AdvModel
  AdvOnlineData = 1330000,
  AdvLevelUpRew = 1330001,
  AdvOnlineRew = 1330002,

  // ActivityModel
  onOptionalActiDataReq_1331000 = 1331000,
  onFitPackActiReq_1331001 = 1331001,
  onUpdatePackActiResp_1331050 = 1331050,

  // WarSpiritModel
  onWarSpiritRiskData = 1332000,
  onWarSpiritRiskFight = 1332001,
  onWarSpiritRiskSweep = 1332002,
  onWarSpiritRiskBuy = 1332003,
  onWarSpiritRiskStarRew = 1332004,
  onWarSpiritRiskRank = 1332005,

  // WarSpiritModel
  onWarSpiritPrayData = 1333000,
  onWarSpiritPray = 1333001,
  onWarSpiritPrayBox = 1333002,
  onWarSpiritPrayLogUpdate = 1333050,

  // WarSpiritModel
  onExchangeDataReq_1334000 = 1334000,
  onExchangeGoodsReq_1334001 = 1334001,

  // ActivityModel
  onDepositData = 1335000,
  onDeposit = 1335001,
  onDepositRew = 1335002,

  // ActivityModel
  DailyInfoResp = 1351001,
  RewardResp = 1351002,

  // ActivityModel
  ExpeditionInfoReq = 1352001,

  // SevenLoginModel
  SDRewardInfoResp = 1353001,
  SDRewardResp = 1353002,

  // DarkWalkModel
  DarkActInfoResp = 1354001,
  DarkActRewardResp = 1354002,

  // FundModel
  LimitedFundsInfoReq = 1355001,
  LimitedFundsRewardReq = 1355002,

  // QiriModel
  QiriTargetInfoReq = 1356001,
  QiriTargetTaskRew = 1356002,
  QiriTargetFinalRew = 1356003,
  QiriTargetShopBuy = 1356004,
  QiriTargetTaskUpdate = 1356005,

  // ActivityModel
  HeroUpActData = 1357001,
  HeroUpActReward = 1357002,

  // ActivityModel
  onBAActivityDropInfoReq_1358001 = 1358001,
  onBAActivityDropBuyReq_1358002 = 1358002,

  // HeroModel
  onHalidomInfoReq_1359001 = 1359001,
  onUpdateHalidomCampResp_1359002 = 1359002,
  onHalidomLevelUpReq_1359003 = 1359003,
  onHalidomGradeUpReq_1359004 = 1359004,
  onHalidomGradeResetReq_1359005 = 1359005,

  // ActivityModel
  onFishRiskTaskReq_1360001 = 1360001,
  onFishRiskInfoReq_1360002 = 1360002,
  onFishRiskThrowReq_1360003 = 1360003,
  onFishRiskTaskRewardReq_1360004 = 1360004,

  // ActivityModel
  onLuckTreasureReq_1361001 = 1361001,
  onLuckTreasureInfoReq_1361002 = 1361002,
  onLuckTreasureSelectReq_1361003 = 1361003,
  onLuckTreasureTaskRewardReq_1361004 = 1361004,
  onLuckTreasureDrawReq_1361005 = 1361005,

  // WarSpiritModel
  onWarSpiritPackageReq_1362001 = 1362001,
  onUpdateWarSpiritResp_1362004 = 1362004,
  onGetWarSpiritResp_1362005 = 1362005,
  onCostWarSpiritResp_1362006 = 1362006,
  onWarSpiritBaptizeReq_1362007 = 1362007,
  onWarSpiritComposeReq_1362008 = 1362008,
  onWarSpiritResolveReq_1362009 = 1362009,
  onWarSpiritBaptizeUpdReq_1362010 = 1362010,
  onWarSpiritUseReq_1362011 = 1362011,
  onWarSpiritUseAllReq_1362012 = 1362012,
  onWarSpiritDisboardAllReq_1362013 = 1362013,
  onWarSpiritBaptizeQueryReq_1362014 = 1362014,
  onWarSpiritBaptizeSaveReq_1362015 = 1362015,

  // RankModel
  onGetLvRank = 1750001,
  onHistoryRank = 1750002,
  onHistoryRankRoles = 1750003,
  onHistoryRankRew = 1750004,
  onHistoryRankRed = 1750005,

  onArenaBackupReq_11710001 = 11710001,
}

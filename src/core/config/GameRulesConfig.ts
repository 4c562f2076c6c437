import { EFuncType } from '#enums/EFuncType';
import { C } from './C';

/** Whose rules the rules pop-up shows. */
export enum GameRuleType {
  GuildHomePage = 1,
  GuildBattle = 2,
  GuildTask = 3,
  GuildTreasury = 4,
  GuildRisk = 5,
  GuildExplore = 6,
  HeroResolve = 7,
  MatrixRule = 8,
  MatrixProbability = 9,
  YuanZheng = 10,
  JJC_Arena = 11,
  JJC_Cross = 12,
  XKFZ_Summon = 13,
  XKFZ_SummonRate = 14,
  XKFZ_Change = 15,
  Daily = 16,
  Tower = 17,
  ComFoutain = 18,
  RateFoutain = 19,
  ChatAnswer = 20,
  SuperTask = 21,
  TeamTask = 22,
  WorldBoss = 23,
  HeroChange = 24,
  HeroBack = 25,
  Dungeon = 26,
  TeamCopy = 27,
  XuanShange = 28,
  MidaTouch = 29,
  LuckyQue = 30,
  Activity_Sanctuary = 31,
  ComFountainRule = 32,
  RareFountainRule = 33,
  FogMine = 34,
  Shop = 35,

  // Shops, by their function.
  Sacred_Shop = 1001,
  ResolveShop = 1011,
  Sum_Shop = 1025,
  SuperShop = 1041,
  JJC_Shop = 1094,
  YuanZheng_Shop = 1101,
  FountainShop = 1133,
  TaskShop = 1163,
  VipShop = 1813,
  GuildShop = 5030,

  Sign = 5031,
  CrazyMoon = 5032,
  Share = 5033,
  UnfortunateRank = 5034,
  HeroCompose = 5035,
  BootCamp = 5036,
  SendProp = 5037,
  JJC_TEAM = 5038,
  HERO_MING = 5039,
  HeroFetter = 5040,
  Friend_Parent = 5041,
  GUILD_BATTLE_BOX = 5042,
  QiriTarget = 5043,
  CumulateDayRecharge = 5044,
  HeroUpAct = 5045,
  Lottery = 5046,
  Act6210 = 5047,
  ShengWu = 5048,
  MingCompose = 5049,
  ShengqiTask = 5050,
  Act6222 = 5051,
  EquipSpirit = 5052,
  EternityTower = 5053,
  Act6254 = 5054,
  WarSpirit = 5055,
  WarSpiritCompose = 5056,
  WarSpiritRisk = 5057,
  WarSpiritPray = 5058,
  JJC_TIME = 5059,
}

/** The ids of two texts. */
export interface RuleTexts {
  title: number;
  content: number;
}

const RULES = [
  [GameRuleType.GuildHomePage, 5000166, 5000167],
  [GameRuleType.GuildBattle, 5000168, 5000169],
  [GameRuleType.GuildTask, 5000170, 5000171],
  [GameRuleType.GuildTreasury, 5000172, 5000173],
  [GameRuleType.GuildRisk, 5000174, 5000175],
  [GameRuleType.GuildExplore, 5000176, 5000177],
  [GameRuleType.HeroResolve, 1010016, 1010017],
  [GameRuleType.MatrixRule, 1020009, 1020010],
  [GameRuleType.MatrixProbability, 1020011, 1020012],
  [GameRuleType.YuanZheng, 1100002, 1100003],
  [GameRuleType.JJC_Arena, 1091001, 1091002],
  [GameRuleType.JJC_Cross, 1092001, 1092002],
  [GameRuleType.XKFZ_Summon, 1030010, 1030011],
  [GameRuleType.XKFZ_SummonRate, 1030012, 1030013],
  [GameRuleType.XKFZ_Change, 1030014, 1030015],
  [GameRuleType.Daily, 1111022, 1111023],
  [GameRuleType.Tower, 1080006, 1080007],
  [GameRuleType.ComFoutain, 1130023, 1130024],
  [GameRuleType.RateFoutain, 1130025, 1130026],
  [GameRuleType.ChatAnswer, 1910019, 1910006],
  [GameRuleType.SuperTask, 1160001, 1160002],
  [GameRuleType.TeamTask, 1161001, 1161002],
  [GameRuleType.WorldBoss, 1190002, 1190003],
  [GameRuleType.HeroChange, 1012001, 1012002],
  [GameRuleType.HeroBack, 1013001, 1013002],
  [GameRuleType.Dungeon, 1170001, 1170002],
  [GameRuleType.TeamCopy, 1140046, 1140047],
  [GameRuleType.XuanShange, 1050001, 1050002],
  [GameRuleType.MidaTouch, 1890009, 1890008],
  [GameRuleType.LuckyQue, 1301010, 1301011],
  [GameRuleType.Activity_Sanctuary, 6012101, 6012102],
  [GameRuleType.ComFountainRule, 1130013, 1130014],
  [GameRuleType.RareFountainRule, 1130015, 1130016],
  [GameRuleType.FogMine, 1041001, 1150043],
  [GameRuleType.Shop, 1041001, 1041002],
  [GameRuleType.Sacred_Shop, 1041001, 1041002],
  [GameRuleType.ResolveShop, 1041001, 1041002],
  [GameRuleType.Sum_Shop, 1041001, 1041002],
  [GameRuleType.SuperShop, 1041001, 1041002],
  [GameRuleType.JJC_Shop, 1041001, 1041002],
  [GameRuleType.YuanZheng_Shop, 1041001, 1041002],
  [GameRuleType.FountainShop, 1041001, 1041002],
  [GameRuleType.TaskShop, 1041001, 1041002],
  [GameRuleType.VipShop, 1041001, 1041002],
  [GameRuleType.GuildShop, 1041001, 1041002],
  [GameRuleType.Sign, 1850002, 1850003],
  [GameRuleType.CrazyMoon, 6206501, 6206502],
  [GameRuleType.Share, 1210051, 1210052],
  [GameRuleType.UnfortunateRank, 2090005, 2090006],
  [GameRuleType.HeroCompose, 1070012, 1070013],
  [GameRuleType.SendProp, 1041001, 1806002],
  [GameRuleType.JJC_TEAM, 1041001, 1093003],
  [GameRuleType.HERO_MING, 1041001, 2024001],
  [GameRuleType.GUILD_BATTLE_BOX, 1041001, 5000303],
  [GameRuleType.QiriTarget, 90131260, 90141260],
  [GameRuleType.CumulateDayRecharge, 2030013, 2030044],
  [GameRuleType.HeroUpAct, 2030013, 2030045],
  [GameRuleType.Lottery, 2030013, 2030046],
  [GameRuleType.MingCompose, 90132027, 90142027],
  [GameRuleType.ShengqiTask, 90132201, 90142201],
  [GameRuleType.EternityTower, 90131083, 90141083],
  [GameRuleType.WarSpiritCompose, 90132505, 90142505],
  [GameRuleType.WarSpiritRisk, 90132501, 90142501],
  [GameRuleType.WarSpiritPray, 90132504, 90142504],
] as const;

/** Shops have their rules in the function table. */
const SHOPS = [
  EFuncType.Sacred_Shop,
  EFuncType.ResolveShop,
  EFuncType.Sum_Shop,
  EFuncType.SuperShop,
  EFuncType.EternityTowerShop,
  EFuncType.JJC_Shop,
  EFuncType.YuanZheng_Shop,
  EFuncType.FountainShop,
  EFuncType.MineShop,
  EFuncType.TaskShop,
  EFuncType.VipShop,
  EFuncType.GuildShop,
];

/** Which texts explain a feature. */
export class GameRulesConfig {
  static readonly IConfig = new Map<number, RuleTexts>(
    RULES.map(([kind, title, content]) => [kind, { title, content }]),
  );

  static getRulesConfig(kind: number): RuleTexts | null {
    return GameRulesConfig.IConfig.get(kind) ?? null;
  }

  static checkShopRules(functionId: number): boolean {
    return SHOPS.includes(functionId);
  }

  /** Null when the shop explains nothing. */
  static getShopRules(functionId: number): RuleTexts | null {
    if (!GameRulesConfig.checkShopRules(functionId)) return null;
    const { desBar: title, desCon: content } = C.FunctionOpenCfg[functionId] ?? {};
    return title && content ? { title, content } : null;
  }

  /** For features whose texts are known only when their view opens; the first ones stay. */
  static addRulesConfig(kind: number, title: number, content: number): void {
    if (!GameRulesConfig.IConfig.has(kind)) GameRulesConfig.IConfig.set(kind, { title, content });
  }
}

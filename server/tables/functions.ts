import { EFuncType } from '#enums/EFuncType';
import type { GItem } from '#formats/records';
import { ANNOUNCED_FUNCTIONS } from './announcedFunctions';
import { diamonds, gold, prop } from './give';
import { Item } from './items';
import { INSCRIPTION_LEVEL } from './rules';
import type { Seed, Seeds } from './seeds';
import { SHOP_COINS } from './shopCoins';

/** Functions with their names and opening levels. A red point also shows on the function's parents. */
const TREE = `
  MainCity 主城
    FZ_FenJie 英雄祭坛 8
      ResolveShop 祭坛商店 8
      HeroChange 英雄置换 40
      HeroBack 英雄回退 30
      AutoResolve 自动分解 20
    FZ_ZhaoHuan 召唤法阵
      NormalMatrix 普通召唤
      ClassMatrix 高级召唤
      LoveMatrix 友情召唤 10
      SumJumpAni 跳过动画 15
      Sum_Shop 召唤商店 10
    FZ_XuKong 虚空法阵 35
      FZ_XKSummon 定向召唤 35
      FZ_XKChange 英雄替换 35
      FZ_XKAniJump 跳过动画 35
    Shop 集市 7
      SuperShop 超级商店 7
      LimitShop 限时商店 7
      Sacred_Shop 圣物商店 45
    XuanShang 悬赏栏 18
    EquipCompose 铁匠铺 10
    FZ_HeCheng 英雄合成 12
    Tower 无尽之塔 14
      TowerVideo 通关录像 14
      TowerAutoFight 自动挑战 20
    JJC 竞技场 15
      JJC_ARENA 天梯赛 15
      JJC_CROSS 跨服赛 50
      JJC_TEAM 组队赛 55
      JJC_TIME 限时赛 45
      JJC_Shop 竞技商店 15
    YuanZheng 虚空远征 32
      YuanZheng_Shop 远征商店 32
      YuanZheng_Rebirth 远征复活 32
    Daily 日常副本 16
      Daily_gold 金币副本 16
      Daily_upgrade 升级副本 18
      Daily_hero 英雄副本 22
      Daily_ming 铭文副本 60
    Totem 图腾 25
      TotemDiscuss 图腾评论 25
      TotemPassive 图腾天赋 30
    Fountain 许愿池 20
      CommonFountain 普通许愿 20
      RareFountain 高级许愿 40
      FountainShop 幸运商店 20
      ComFounOne 许愿一次 20
      ComFounTen 许愿十次 20
      RareFounOne 高级许愿一次 40
      RareFounTen 高级许愿十次 40
      FounBoxRew 幸运宝箱 20
      FounProbability 许愿概率 20
    EMengDiGong 噩梦地宫 38
    SingleMine 迷雾矿区 42
      TeamMine 团队矿区 48
      MineShop 矿区商店 42
    SuperTask 超凡试炼 36
      TeamTask 阵营试炼 36
      jobTask 职业试炼 52
      ShengqiTask 圣器试炼 45
      TaskShop 试炼商店 36
    Dungeon 血色神殿 28
    WorldBoss 世界首领 34
  Hero 英雄
    HeroUpgrade 升级
    HeroTuPo 突破 10
    HeroEquip 装备 3
    EquipManager 装备管理 20
    HeroMing 铭文 60
      HeroMingBatchResolve 批量分解 60
      HeroMingOneKeyManager 一键管理 60
      MingCompose 铭文合成 62
    HeroFetter 羁绊 40
    HeroUpStar 觉醒 12
    HeroHeCheng 合成 12
    HeroDiscuss 英雄评论 10
      HeroDiscussChat 发表评论 10
      HeroDiscussLike 点赞 10
      HeroDiscussAcc 举报 10
      HeroDiscussDanMu 弹幕 10
    HeroShare 分享英雄 10
    HeroGrowth 成长之路 8
    UnfortunateRank 厄运榜 20
    HeroSkin 皮肤 20
      HeroSkinTuJian 皮肤图鉴 20
      HeroSkinPiece 皮肤碎片 20
      HeroSkinDecompose 皮肤分解 20
    HeroTuJian 英雄图鉴 5
    EquipSpirit 装备铸魂 100
    WarSpirit 战灵 70
      WarSpiritRisk 战灵试炼 70
      WarSPiritPray 战灵祈福 70
      WarSpiritCompose 战灵合成 72
      WarSpiritXiLian 战灵洗练 70
      WarSpiritShop 战灵商城 70
      WarSpiritChange 战灵兑换 70
  ShengWu 阵营圣器 45
  ThresHold 战役
    FastExp 快速探索 6
    Battle2Speed 二倍速
    BattleSkip 跳过战斗
    PassReward 通关奖励 2
    HeroSpeak 英雄对话
    TaskFinish 任务提醒 5
    HangUpMax 挂机上限
  Bag 背包
    BagHeroPiece 碎片
    BagEquip 装备
    BagProp 道具
    BagShenqi 神器 30
      BagShenqiTujian 神器图鉴 30
    BagMing 铭文 60
      BagMingTujian 铭文图鉴 60
    BagWarSpirit 战灵 70
      WarSpiritTuJian 战灵图鉴 70
  Guild 公会 22
    GuildCreate 创建公会 22
    GuildDonate 公会捐献 22
    GuildShop 公会商店 22
    GuildSkill 公会科技 26
    GuildBattle 公会争霸 30
      GuildBattle_2 争霸对阵 30
      GuildBattle_3 争霸宝箱 30
      GuildBattle_4 争霸荣誉 30
      GuildBattleRank_1 青铜榜 30
      GuildBattleRank_2 白银榜 30
      GuildBattleRank_3 铂金榜 30
      GuildBattleRank_4 王者榜 30
    GuildRisk 公会冒险 24
    GuildExplore 公会寻宝 28
    GuildTask 公会任务 22
    GuildSetting 公会设置 22
    GuildTreasure 公会宝库 22
  Activity 精彩活动 3
    LimitGift 限时礼包 3
    AccumulativeCharge 累计充值 3
    LuckyActivity 幸运英雄 10
    Act6018 掉落兑换 10
    WeekGift 每周礼包 3
    RewardOffer 悬赏达人 18
    Act6209 幸运抽奖 10
    Act6210 魔王来袭 20
    Act6222 深海寻宝 20
    Act6223 幸运寻宝 20
    Act6254 自选礼包 10
  CrazyMoon 狂欢月 10
    CrazyMoonTab1 狂欢奖励 10
    CrazyMoonTab2 狂欢任务 10
    CrazyMoonTab3 狂欢商店 10
  Rank 排行榜 5
    CurRank 当前排名 5
    HistoryRank 里程碑 5
    RoleLevel 等级榜 5
  DailyTasks 任务 4
    DailyTasks_tab 日常任务 4
    WeekTasks 周常任务 10
    Achievement 成就 4
  InvateShare 邀请好友 10
    InvateShareRew 邀请奖励 10
    InvateShareList 邀请名单 10
    BeInvateShareRew 受邀奖励 10
    InvateShareGroupBuy 好友团购 10
    InvateBtn 邀请 10
  ActivityNotice 活动预告 5
  ShopBuy 购买道具
  QiriTarget 七日目标 3
  LuckyQue 幸运问答 10
  VideoStudio 录像馆 15
  Vip VIP
    VipExDir VIP特权
    VipTask 冒险之路
    VipShop VIP商店 10
    Vip_Act VIP活动
  Charge 充值
    FirstCharge 首充好礼
    MoonCard 月卡
    GoldMoon 荣耀卡 10
    GroupGift 成长基金 5
    Fund 限时基金 10
    TriggerGift 惊喜礼包 5
    PrivilegeMall 特权商城 5
  SendCoupon 赠送优惠券 20
  Friend_Parent 好友 8
    Friend 好友列表 8
    Friend_search 添加好友 8
    Friend_add 好友申请 8
    Friend_search_1 查找好友 8
    Friend_black 黑名单 8
    OuQi 欧气 20
  ServerChatLook 跨服聊天 10
  ServerChatSend 跨服发言 20
  WorldChatLook 世界聊天
  WorldChatSend 世界发言 10
  FactionChat 公会聊天 22
  FriendChat 私聊 8
  SystemChat 系统消息
  TeamChat 组队聊天 15
  ChatNoticeOther 提醒他人
  Mail 邮件
    SystemMail 系统邮件
    GuildMail 公会邮件 22
  Sign 签到 3
  SevenLogin 七日登录
  OnlineReward 在线奖励
  Adv 视频有礼 5
  Stronger 超级攻略 8
  MidaTouch 点金手 6
  LevelReward 等级奖励
  FunTips 功能预告
  DarkWalk 暗影行者 12
  BootCamp 训练营 3
  ServerAnswer 全服答题 10
  EternityTower 永恒之塔 60
    EternityTowerShop 永恒商店 60
  RoleSet 角色
    Role 信息
    FunSet 设置
    PublicTips 公告
    FeedBack 反馈
    CodeView 礼包码
    Rename 改名
    ChangeHead 更换头像
      heroHead 英雄头像
      heroTabHead 头像
      SkinHead 皮肤头像 20
      SpHead 特殊头像
      HeadBorder 头像框
      ShowHead 形象
    ExCode 礼包码
    Probability 概率公示
    CanAt 提醒我
  More 更多
  GM 控制台
  Share 分享
`;

/**
 * Their red points have a rule of their own. A function with children would show the sum of theirs instead, so what
 * belongs to these stands at the root.
 */
const OWN_RED_POINT: ReadonlySet<EFuncType> = new Set([
  EFuncType.Shop,
  EFuncType.Tower,
  EFuncType.JJC,
  EFuncType.YuanZheng,
  EFuncType.Daily,
  EFuncType.Totem,
  EFuncType.EternityTower,
]);

/** Switched off by default; a platform that collects feedback switches it on. */
const OFF: ReadonlySet<EFuncType> = new Set([EFuncType.FeedBack]);

/**
 * Buildings and what stands in them show while they are locked, and say when they open. Everything else appears with
 * its level, so that beginners are not lost among buttons. A mode's shop has no tab until the mode opens.
 */
const showsWhileLocked = (functionId: EFuncType, top?: EFuncType): boolean =>
  top === EFuncType.MainCity && !SHOP_COINS[functionId] && functionId !== EFuncType.Sacred_Shop;

/** What a hero must have reached besides. */
const HERO_CONDITIONS: Partial<Record<EFuncType, { cardLv: number }>> = {
  [EFuncType.HeroMing]: { cardLv: INSCRIPTION_LEVEL },
};

const COINS = [gold(0), diamonds(0)];
/** Functions whose currency bar differs from the default. */
const OWN_COINS: Partial<Record<EFuncType, GItem[]>> = {
  [EFuncType.Guild]: [prop(Item.GuildCoin, 0), ...COINS],
  [EFuncType.CrazyMoon]: [prop(Item.CarnivalCoin, 0), diamonds(0)],
  [EFuncType.FZ_ZhaoHuan]: [prop(Item.HighTicket, 0), diamonds(0)],
  [EFuncType.NormalMatrix]: [prop(Item.CommonTicket, 0), diamonds(0)],
  [EFuncType.ClassMatrix]: [prop(Item.HighTicket, 0), diamonds(0)],
  [EFuncType.LoveMatrix]: [prop(Item.Heart, 0), diamonds(0)],
  [EFuncType.FZ_XKSummon]: [prop(Item.VoidCrystal, 0), diamonds(0)],
  [EFuncType.FZ_XKChange]: [prop(Item.VoidDust, 0), diamonds(0)],
  [EFuncType.CommonFountain]: [prop(Item.LuckCoin, 0), diamonds(0)],
  [EFuncType.RareFountain]: [prop(Item.HighLuckCoin, 0), diamonds(0)],
  [EFuncType.TeamTask]: [prop(Item.SweepTicket, 0), prop(Item.TrialToken, 0)],
  [EFuncType.JJC]: [prop(Item.ArenaCoin, 0), diamonds(0)],
  [EFuncType.YuanZheng]: [prop(Item.ExpeditionCoin, 0), diamonds(0)],
  [EFuncType.HeroUpgrade]: [gold(0), prop(Item.Spirit, 0)],
  [EFuncType.Friend_Parent]: [gold(0), prop(Item.Heart, 0)],
  [EFuncType.HeroMing]: [gold(0), prop(Item.InscriptionDust, 0)],
  [EFuncType.WarSpirit]: [gold(0), prop(Item.SpiritStone, 0)],
  [EFuncType.WarSpiritCompose]: [gold(0), prop(Item.SpiritStone, 0)],
  [EFuncType.Totem]: [gold(0), prop(Item.TotemBlood, 0)],
  [EFuncType.TotemPassive]: [gold(0), prop(Item.TotemHeart, 0)],
  [EFuncType.HeroTuPo]: [gold(0), prop(Item.BreakStone, 0)],
};

function read(tree: string): Seed<'FunctionOpenCfg'>[] {
  const above = [EFuncType.Root];
  return tree
    .trimEnd()
    .split('\n')
    .slice(1)
    .map(line => {
      const [member, name, level = 1] = line.trim().split(' ');
      const functionId = EFuncType[member as keyof typeof EFuncType];
      const depth = line.search(/\S/) / 2;
      above[depth] = functionId;
      const shopCoin = SHOP_COINS[functionId];
      const [sign, funDes = 0] = ANNOUNCED_FUNCTIONS[functionId] ?? [];
      return {
        functionId,
        name,
        defaultBtn: OFF.has(functionId) ? 0 : 1,
        con: Number(level) > 1 ? [{ lv: Number(level), ...HERO_CONDITIONS[functionId] }] : [],
        showBtn: Number(showsWhileLocked(functionId, above[1])),
        parentFunId: OWN_RED_POINT.has(above[depth - 1]) ? EFuncType.Root : above[depth - 1],
        des: `角色达到${level}级后开启`,
        resBar: OWN_COINS[functionId] ?? (shopCoin ? [shopCoin, diamonds(0)] : COINS),
        funIcon: sign ? `${sign}.png` : '',
        showHerald: sign ? 1 : 0,
        funDes,
      };
    });
}

export const functions: Seeds = { FunctionOpenCfg: read(TREE) };

/** The role level at which a function opens. */
export const levelOfFunction = (func: EFuncType): number =>
  functions.FunctionOpenCfg!.find(({ functionId }) => functionId === func)?.con?.[0]?.lv ?? 1;

export default functions;

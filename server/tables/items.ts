import { BattleAttrType } from '#enums/battle';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import { diamonds } from './give';
import type { Seed, Seeds } from './seeds';

/** Props that tables and rules name. Hero pieces, chests and the like come from the features that own them. */
export enum Item {
  Gold = 10006,
  Diamond = 10007,
  Exp = 10008,
  GuildExp = 10009,
  VipExp = 10010,
  Score = 10011,
  ActivityScore = 10013,
  BossScore = 10014,
  GuildCoin = 10015,
  ArenaCoin = 10016,
  ExpeditionCoin = 10017,
  HeroSoul = 10021,
  SummonPoint = 10022,
  LuckPoint = 10023,
  TrialCoin = 10024,
  MineCoin = 10025,
  EternityCoin = 10026,
  RenameCard = 10031,
  GuildRenameCard = 10032,
  SilverCard = 10033,
  GoldCard = 10034,
  Heart = 11001,
  CommonTicket = 11002,
  HighTicket = 11003,
  VoidCrystal = 11004,
  VoidDust = 11005,
  /** Pays for hero levels. */
  Spirit = 11007,
  /** Pays for breakthroughs. */
  BreakStone = 11008,
  CrystalPowder = 11010,
  TotemBlood = 11011,
  TotemHeart = 11012,
  LuckCoin = 11013,
  HighLuckCoin = 11014,
  BountyScroll = 11015,
  BountySeal = 11016,
  CarnivalExp = 11061,
  CarnivalCoin = 11062,
  RelicDust = 11017,
  CastingSoul = 11018,
  SpiritStone = 11019,
  SpiritCandle = 11020,
  ArenaTicket = 11021,
  LotteryTicket = 11022,
  HealthPotion = 11024,
  EnergyPotion = 11025,
  RebirthPotion = 11026,
  BossTicket = 11029,
  SweepTicket = 11030,
  TrialToken = 11031,
  RelicOil = 11032,
  TempleHealth = 11034,
  TempleEnergy = 11035,
  TemplePoison = 11036,
  TempleToken = 11037,
  BlessingOfAttack = 11038,
  BlessingOfHealth = 11039,
  BlessingOfSpeed = 11040,
  InscriptionDust = 11047,
  /** Stand for inscriptions, war spirits and skins as a kind. */
  Inscription = 10018,
  WarSpirit = 10019,
  Skin = 10020,
}

/** Prop, picture, quality, name, description. */
const PROPS: [Item, string, number, string, string][] = [
  [Item.Gold, 'coin', 3, '金币', '沼地通用的钱币，升级、合成都离不开它。'],
  [Item.Diamond, 'gem', 5, '钻石', '闪闪发亮的宝石，什么都能换到。'],
  [Item.Exp, 'potion', 3, '经验', '提升角色等级。'],
  [Item.GuildExp, 'banner', 3, '公会经验', '提升公会等级。'],
  [Item.VipExp, 'crown', 5, 'VIP经验', '提升VIP等级，也能在VIP商店使用：VIP等级不会因此降低，但会晚些提升。'],
  [Item.Score, 'cup', 3, '积分', '活动中累积的积分。'],
  [Item.ActivityScore, 'calendar', 3, '活跃度', '完成任务获得。'],
  [Item.BossScore, 'wheel', 4, '讨伐积分', '挑战魔王获得，积分越高，可以领取的奖励越多。'],
  [Item.GuildCoin, 'guildCoin', 4, '公会币', '用于学习公会科技，也能在公会商店使用。'],
  [Item.ArenaCoin, 'medal', 4, '竞技币', '在竞技商店使用。'],
  [Item.ExpeditionCoin, 'compass', 4, '远征币', '在远征商店使用。'],
  [Item.HeroSoul, 'hero_soul', 4, '英魂', '分解英雄获得，在祭坛商店使用。'],
  [Item.SummonPoint, 'star_key', 4, '召唤积分', '召唤英雄获得，在召唤商店使用。'],
  [Item.LuckPoint, 'moon_shell', 4, '幸运贝', '许愿获得，在幸运商店使用。'],
  [Item.TrialCoin, 'laurels', 4, '试炼徽记', '在试炼商店使用。'],
  [Item.MineCoin, 'gold_bar', 4, '矿晶锭', '在矿区商店使用。'],
  [Item.EternityCoin, 'portal_stone', 5, '永恒印记', '在永恒商店使用。'],
  [Item.RenameCard, 'parchment', 4, '改名卡', '可以更改一次名字。'],
  [Item.GuildRenameCard, 'flag', 4, '公会改名卡', '可以更改一次公会名称。'],
  [Item.SilverCard, 'ticket', 4, '白银月卡', '激活后每天领取钻石，每天补充的悬赏中至少有一个达到三星。'],
  [Item.GoldCard, 'ticket_gold', 5, '黄金月卡', '激活后每天领取大量钻石，每天补充的悬赏中至少有一个达到五星。'],
  [Item.Heart, 'heart', 3, '爱心', '好友赠送的心意，用于友情召唤。'],
  [Item.CommonTicket, 'scroll_2', 2, '普通召唤券', '进行一次普通召唤。'],
  [Item.HighTicket, 'scroll_5', 5, '高级召唤券', '进行一次高级召唤，有机会得到五星英雄。'],
  [Item.VoidCrystal, 'crystal_ball', 5, '虚空水晶', '在虚空法阵召唤指定阵营的英雄。'],
  [Item.VoidDust, 'dust', 4, '虚空之尘', '用于英雄的替换、置换与回退。'],
  [Item.Spirit, 'spirit_flame', 3, '灵焰', '提升英雄的等级。'],
  [Item.BreakStone, 'rune_night', 4, '突破石', '突破英雄的等级上限。'],
  [Item.CrystalPowder, 'crystal', 4, '水晶粉末', '提升英雄的水晶。得到新属性时，每种属性机会均等。'],
  [Item.TotemBlood, 'totem_piece', 4, '图腾残片', '提升图腾的主动天赋。'],
  [Item.TotemHeart, 'dragon_scale', 5, '图腾之心', '提升图腾的被动天赋。'],
  [Item.LuckCoin, 'clover', 3, '幸运币', '投入许愿池，许下愿望。'],
  [Item.HighLuckCoin, 'star_shard', 5, '高级幸运币', '投入高级许愿池，许下更大的愿望。'],
  [Item.BountyScroll, 'map', 4, '悬赏令', '张贴一个三星及以上的悬赏。'],
  [Item.CarnivalExp, 'carnival_mask', 3, '狂欢值', '提升狂欢月的等级。'],
  [Item.CarnivalCoin, 'carnival_coin', 4, '狂欢币', '在狂欢月的商店里兑换商品。'],
  [Item.BountySeal, 'wax_seal', 5, '悬赏密令', '张贴一个五星及以上的悬赏。'],
  [Item.RelicDust, 'sun_stone', 5, '圣尘', '提升阵营圣器的阶级。'],
  [Item.CastingSoul, 'ink', 5, '铸灵之魂', '提升装备铸魂的等级。'],
  [Item.SpiritStone, 'moon_stone', 4, '洗练石', '洗练战灵的属性。'],
  [Item.SpiritCandle, 'lantern', 5, '祈福灯', '点亮它，进行一次战灵祈福。'],
  [Item.ArenaTicket, 'arena_ticket', 4, '竞技场门票', '在竞技场发起一次挑战。'],
  [Item.LotteryTicket, 'bell', 4, '抽奖券', '参加一次幸运抽奖。'],
  [Item.HealthPotion, 'potion_6', 4, '治疗药水', '远征中恢复一名英雄的生命。'],
  [Item.EnergyPotion, 'potion_3', 4, '能量药水', '远征中补充一名英雄的能量。'],
  [Item.RebirthPotion, 'potion_5', 5, '复活药水', '远征中复活一名英雄。'],
  [Item.BossTicket, 'horn', 4, '讨伐令', '向世界首领发起一次挑战。'],
  [Item.SweepTicket, 'hourglass', 3, '扫荡券', '扫荡一次已通关的试炼。'],
  [Item.TrialToken, 'flag', 4, '试炼战旗', '在阵营试炼中发起一次挑战。'],
  [Item.RelicOil, 'relic_oil', 4, '圣油', '提升阵营圣器的等级。'],
  [Item.TempleHealth, 'honey', 3, '生命蜜露', '神殿中恢复英雄的生命。'],
  [Item.TempleEnergy, 'dew', 3, '能量甘泉', '神殿中补满英雄的能量。'],
  [Item.TemplePoison, 'mushroom', 4, '毒雾蘑菇', '毒倒神殿当前这一层的守卫。'],
  [Item.TempleToken, 'skeleton_key', 4, '商人信物', '召来神殿中的商人。'],
  [Item.BlessingOfAttack, 'torch', 4, '攻击祝福', '神殿中提升攻击。'],
  [Item.BlessingOfHealth, 'leaf', 4, '生命祝福', '神殿中提升生命。'],
  [Item.BlessingOfSpeed, 'feather', 4, '速度祝福', '神殿中提升速度。'],
  [Item.Inscription, 'ming_preview_3_0', 3, '铭文', '镶嵌在英雄身上，增加属性。'],
  [Item.WarSpirit, 'war_spirit', 5, '战灵', '穿戴在英雄身上，增加属性。'],
  [Item.Skin, 'robe', 5, '皮肤', '改变英雄的外观，还能增加属性。集齐皮肤碎片就能合成。'],
  [Item.InscriptionDust, 'quill', 4, '铭文之尘', '提升铭文的等级。'],
];

/** In diamonds. */
export const QUICK_PRICES: Partial<Record<Item, number>> = {
  [Item.CommonTicket]: 50,
  [Item.HighTicket]: 250,
  [Item.BountyScroll]: 50,
  [Item.ArenaTicket]: 50,
  [Item.LuckCoin]: 40,
  [Item.HighLuckCoin]: 200,
  [Item.LotteryTicket]: 100,
  [Item.TrialToken]: 30,
  [Item.BossTicket]: 80,
  [Item.SpiritCandle]: 200,
};

/** What one stack of a temple blessing adds, in 1/10,000. */
const BLESSINGS: Partial<Record<Item, { attr: BattleAttrType; num: number }>> = {
  [Item.BlessingOfAttack]: { attr: BattleAttrType.ATTACK, num: 250 },
  [Item.BlessingOfHealth]: { attr: BattleAttrType.MaxHp, num: 300 },
  [Item.BlessingOfSpeed]: { attr: BattleAttrType.SPEED, num: 150 },
};
/** The blood temple shows its own props. */
const isTempleProp = (id: Item): boolean => id >= Item.TempleHealth && id <= Item.BlessingOfSpeed;

/** Stand for skins, month cards or points. Nobody holds such a prop: the bag omits it, and its tip shows no amount. */
const DISPLAY_ONLY: ReadonlySet<Item> = new Set([
  Item.GuildExp,
  Item.Score,
  Item.ActivityScore,
  Item.BossScore,
  Item.SilverCard,
  Item.GoldCard,
  Item.CarnivalExp,
  Item.Skin,
]);

/** The windows in which these are used. */
const USED_IN: Partial<Record<Item, EEvent>> = {
  [Item.RenameCard]: EEvent.RoleRenameView,
  [Item.GuildRenameCard]: EEvent.GuildChangeNameOpen,
};

/** A prop without an effect of its own, shown in the bag with its amount. Its picture lies in `itemIcon/`. */
export const plainProp = (row: Seed<'PropCfg'>): Seed<'PropCfg'> => ({
  type: 1,
  value: [],
  showInBag: 1,
  showNum: 1,
  ...row,
});

const row = ([id, icon, quality, name, des]: (typeof PROPS)[number]): Seed<'PropCfg'> =>
  plainProp({
    id,
    icon: `${icon}.png`,
    name,
    quality,
    des,
    value: BLESSINGS[id] ? [BLESSINGS[id]] : [],
    showInBag: id >= Item.RenameCard && !isTempleProp(id) && !DISPLAY_ONLY.has(id) ? 1 : 0,
    showNum: DISPLAY_ONLY.has(id) ? 0 : 1,
    interid: USED_IN[id] ? [Number(USED_IN[id])] : [],
    buyPrice: QUICK_PRICES[id] ? diamonds(QUICK_PRICES[id]) : undefined,
  });

const CURRENCIES: Partial<Record<number, Item>> = {
  [RoleAttrEnum.Gold]: Item.Gold,
  [RoleAttrEnum.Diamond]: Item.Diamond,
};
/** A currency, or a prop of the list above, with its amount. */
export function goodsText({ attr, id, num }: GItem): string {
  const wanted = CURRENCIES[attr] ?? id;
  const name = PROPS.find(([item]) => item === wanted)?.[3];
  if (!name) throw new Error(`no name for goods ${attr}/${id}`);
  return `${name}×${num}`;
}

export const items: Seeds = { PropCfg: PROPS.map(row) };

export default items;

import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { ShopLimit as Limit } from '#enums/shop';
import type { GItem } from '#formats/records';
import { CHOICE, FIREWORK, HERO_PIECES, SUPPLIES, TREASURE } from './chests';
import { COUPONS } from './coupons';
import { equipId } from './gearIds';
import { diamonds, give, gold, prop } from './give';
import { FRAME_ITEMS, HEAD_ITEMS } from './heads';
import { Item } from './items';
import { pieces } from './pieces';
import { discountOf } from './prices';
import type { Seed } from './seeds';

export type Goods = Seed<'ShopGoodsCfg'>;
/** A shop's goods, given a price in the shop's own currency. */
type Stock = (coins: (num: number) => GItem) => Goods[];

/** Always on sale. */
const fixed = (content: GItem, cost: GItem, limit: Limit, numLimit = 0, more: Goods = {}): Goods => ({
  content,
  cost,
  limit,
  numLimit,
  dis: discountOf(content, cost),
  ...more,
});
/** By these weights a refresh draws from a shop's changing goods. */
export const USUAL_WEIGHT = 10;
export const PIECES_WEIGHT = 4;
/** May be drawn at a refresh. */
const drawn = (content: GItem, cost: GItem, numLimit = 1, more: Goods = {}): Goods =>
  fixed(content, cost, Limit.Round, numLimit, { weight: USUAL_WEIGHT, ...more });

const fromLevel = (lv: number): Goods => ({ buyCon: [{ lv }], des: `${lv}级解锁` });
const fromVip = (vip: number): Goods => ({ buyCon: [{ vip }], des: `VIP${vip}解锁` });
const fromMarket = (supMar: number): Goods => ({ buyCon: [{ supMar }], des: `集市${supMar}级解锁` });
const fromStars = (towerStar: number): Goods => ({ buyCon: [{ towerStar }], des: `永恒之塔${towerStar}星解锁` });

const equip = (part: number, quality: number): GItem => give(Kind.Equip, 1, equipId(part, quality));
/** The artifacts that have pieces, at their first star, numbered from 1. */
const ARTIFACTS = pieces.PropCfg!.flatMap(({ value }) => value?.[0].churingaId ?? []);
const artifact = (n: number): GItem => give(Kind.Shenqi, 1, ARTIFACTS[n - 1]);
const PARTS = [1, 2, 3, 4];

/** Pieces of every `step`th hero of a star, so that each shop sells other heroes. */
const heroPieces = (star: number, num: number, first: number, step: number): GItem[] =>
  pieces
    .PropCfg!.filter(({ quality, value }) => quality === star && value?.[0].cardId)
    .filter((_, i) => i % step === first)
    .map(({ id }) => prop(Number(id), num));

const skinPieces = (quality: number): GItem[] =>
  pieces.PropCfg!.filter(row => row.quality === quality && row.value?.[0].skinId).map(({ id }) => prop(Number(id), 10));

export const marketList = (level: number): Goods[] => [
  fixed(prop(Item.HighTicket), diamonds(200), Limit.Day, 1),
  drawn(prop(Item.Spirit, 2000 * level), gold(20_000 * level), 3),
  drawn(prop(Item.BreakStone, 20 * level), gold(30_000 * level), 2),
  drawn(prop(Item.BreakStone, 100 * level), diamonds(90 * level), 1),
  drawn(prop(Item.CommonTicket, level), gold(25_000 * level), 2),
  drawn(prop(Item.CrystalPowder, 30 * level), diamonds(42 * level), 2),
  drawn(prop(Item.LuckCoin, level), diamonds(20 * level), 2),
  drawn(prop(Item.ArenaTicket, level), gold(60_000 * level)),
  drawn(prop(SUPPLIES), diamonds(30), 3),
  drawn(equip(1 + (level % 4), Math.min(5, level + 1)), gold(40_000 * level ** 2)),
];

/** Renewed at midnight, and never by the player. */
const DAILY = { limit: Limit.Day };
export const marketPlate = (level: number): Goods[] => [
  drawn(prop(HERO_PIECES, 10 * level), diamonds(280 * level), 1, DAILY),
  drawn(prop(Item.HighTicket, 2 * level), diamonds(350 * level), 1, DAILY),
  drawn(prop(TREASURE, level), diamonds(50 * level), 1, DAILY),
  drawn(gold(200_000 * level), diamonds(80 * level), 1, DAILY),
  drawn(prop(Item.VoidCrystal, level), diamonds(400 * level), 1, DAILY),
];

export const rarities: Stock = () => [
  fixed(prop(CHOICE), diamonds(600), Limit.Day, 1),
  fixed(prop(Item.HighTicket, 5), diamonds(875), Limit.Day, 3),
  fixed(prop(Item.RelicDust, 20), diamonds(240), Limit.Day, 2),
  fixed(prop(Item.Spirit, 5000), gold(120_000), Limit.None),
  fixed(artifact(3), diamonds(1800), Limit.Ever, 1),
  fixed(prop(Item.TotemBlood, 10), gold(360_000), Limit.Week, 4),
  fixed(prop(TREASURE), diamonds(100), Limit.Day, 3),
  fixed(equip(2, 5), diamonds(980), Limit.Week, 1, fromMarket(3)),
  fixed(prop(Item.CastingSoul, 5), diamonds(300), Limit.Month, 9, fromLevel(65)),
  ...[1, 2, 5].map(n => fixed(artifact(n), diamonds(n === 2 ? 900 : 400), Limit.Month, 1)),
  ...skinPieces(4).map(item => fixed(item, diamonds(200), Limit.Week, 3, fromLevel(20))),
  ...skinPieces(5).map(item => fixed(item, diamonds(300), Limit.Week, 3, fromLevel(20))),
  fixed(prop(HEAD_ITEMS.rarities), diamonds(120), Limit.Week, 1),
];

export const materials: Stock = () => [
  drawn(prop(Item.BreakStone, 20), gold(30_000), 3),
  drawn(prop(Item.BreakStone, 100), diamonds(100), 2),
  ...[Item.CrystalPowder, Item.InscriptionDust, Item.SpiritStone, Item.TotemBlood].flatMap(id => [
    drawn(prop(id, 20), gold(200_000), 3),
    drawn(prop(id, 100), diamonds(160), 2),
  ]),
  drawn(prop(Item.RelicDust, 10), diamonds(120), 5),
  drawn(prop(Item.TotemHeart, 2), diamonds(200), 2),
];

export const supplies: Stock = () => [
  fixed(gold(100_000), diamonds(50), Limit.None),
  fixed(prop(SUPPLIES), diamonds(24), Limit.Day, 5),
  fixed(prop(Item.ArenaTicket), diamonds(35), Limit.Day, 5),
  fixed(prop(Item.BountyScroll), diamonds(40), Limit.Day, 3),
  fixed(prop(Item.LuckCoin), diamonds(32), Limit.Day, 5),
  fixed(prop(Item.SweepTicket), gold(80_000), Limit.Day, 3),
  fixed(prop(Item.BossTicket), diamonds(60), Limit.Week, 5),
  fixed(prop(Item.LotteryTicket), diamonds(80), Limit.Day, 5),
  fixed(prop(FIREWORK), diamonds(20), Limit.Week, 1),
  fixed(prop(Item.RenameCard), diamonds(200), Limit.Month, 1),
  fixed(prop(Item.GuildRenameCard), diamonds(500), Limit.Month, 1),
  fixed(prop(Item.Spirit, 10_000), diamonds(50), Limit.Day, 5),
];

export const altar: Stock = coins => [
  fixed(prop(HERO_PIECES, 10), coins(900), Limit.Day, 2),
  ...heroPieces(5, 10, 0, 4).map(item => drawn(item, coins(1200))),
  ...heroPieces(4, 10, 0, 1).map(item => drawn(item, coins(240), 3, { weight: PIECES_WEIGHT })),
  drawn(prop(Item.BreakStone, 100), coins(160), 3),
  drawn(prop(Item.VoidDust, 10), coins(300), 2),
];

/** Nothing costs more than the amount that lights the red point. */
export const summon: Stock = coins => [
  fixed(prop(HERO_PIECES, 50), coins(1000), Limit.None),
  ...heroPieces(5, 25, 1, 4).map(item => fixed(item, coins(1000), Limit.Week, 2)),
  fixed(prop(Item.VoidCrystal), coins(300), Limit.Week, 3),
  fixed(prop(Item.HighTicket), coins(150), Limit.Day, 2),
  fixed(prop(Item.CommonTicket, 5), coins(100), Limit.Day, 2),
];

export const guild: Stock = coins => [
  fixed(prop(Item.HighTicket), coins(600), Limit.Week, 3),
  fixed(prop(Item.BreakStone, 100), coins(240), Limit.Day, 3),
  fixed(gold(200_000), coins(200), Limit.Day, 5),
  ...PARTS.map(part => fixed(equip(part, 4), coins(1500), Limit.Week, 1)),
  ...PARTS.map(part => fixed(equip(part, 5), coins(4500), Limit.Month, 1, fromLevel(70))),
  fixed(prop(FRAME_ITEMS.guildShop), coins(500), Limit.Week, 1),
  fixed(prop(COUPONS.treasury.id), coins(300), Limit.Month, 1),
];

export const arena: Stock = coins => [
  fixed(prop(Item.ArenaTicket, 2), coins(120), Limit.Day, 3),
  fixed(prop(Item.HighTicket), coins(500), Limit.Week, 5),
  fixed(artifact(7), coins(6000), Limit.Month, 1),
  ...skinPieces(6).map(item => fixed(item, coins(1500), Limit.Week, 2, fromLevel(20))),
  fixed(prop(FRAME_ITEMS.arenaShop), coins(2000), Limit.Ever, 1),
  ...heroPieces(5, 10, 2, 4).map(item => drawn(item, coins(1000), 2)),
  drawn(prop(Item.CrystalPowder, 100), coins(280), 3),
  drawn(prop(Item.Spirit, 20_000), coins(200), 3),
];

export const expedition: Stock = coins => [
  fixed(prop(Item.Spirit, 10_000), coins(100), Limit.Day, 5),
  fixed(prop(Item.TotemBlood, 5), coins(100), Limit.Day, 5),
  fixed(prop(Item.VoidDust, 10), coins(400), Limit.Day, 2),
  fixed(prop(Item.HealthPotion), coins(60), Limit.Day, 3),
  fixed(prop(Item.EnergyPotion), coins(60), Limit.Day, 3),
  fixed(prop(Item.RebirthPotion), coins(150), Limit.Day, 1),
  ...heroPieces(5, 10, 3, 4).map(item => drawn(item, coins(1100), 2)),
  drawn(prop(Item.BreakStone, 200), coins(450), 2),
  drawn(artifact(6), coins(3200)),
];

export const luck: Stock = coins => [
  fixed(prop(Item.HighLuckCoin), coins(500), Limit.Week, 5),
  fixed(prop(FRAME_ITEMS.luckShop), coins(600), Limit.Ever, 1),
  fixed(prop(HEAD_ITEMS.luckShop), coins(400), Limit.Month, 1),
  ...PARTS.map(part => drawn(equip(part, 4), coins(1200))),
  drawn(prop(HERO_PIECES, 10), coins(800), 2),
  drawn(prop(TREASURE), coins(200), 3),
  drawn(prop(Item.BountySeal), coins(350), 2),
  drawn(prop(Item.VoidDust, 10), coins(260), 2),
  drawn(prop(Item.CrystalPowder, 50), coins(100), 5),
  drawn(gold(300_000), coins(150), 3),
];

export const trials: Stock = coins => [
  fixed(prop(Item.RelicDust, 20), coins(200), Limit.Day, 5),
  fixed(prop(Item.SweepTicket, 2), coins(80), Limit.Day, 3),
  fixed(prop(Item.TrialToken, 2), coins(60), Limit.Day, 3),
  fixed(prop(Item.TotemBlood, 20), coins(300), Limit.Day, 3),
  fixed(prop(Item.TotemHeart, 5), coins(900), Limit.Week, 2),
  fixed(prop(Item.VoidCrystal), coins(1200), Limit.Week, 2),
  fixed(prop(CHOICE), coins(1500), Limit.Week, 1),
  ...[9, 10, 11].map((n, i) => fixed(artifact(n), coins(1600 * 2 ** i), Limit.Month, 1)),
];

export const mine: Stock = coins => [
  fixed(gold(500_000), coins(300), Limit.Day, 5),
  fixed(prop(Item.CrystalPowder, 200), coins(560), Limit.Day, 2),
  fixed(prop(Item.InscriptionDust, 100), coins(400), Limit.Day, 3, fromLevel(60)),
  fixed(prop(Item.CastingSoul, 5), coins(900), Limit.Week, 4, fromLevel(65)),
  fixed(prop(Item.HighTicket, 2), coins(1000), Limit.Week, 2),
  ...PARTS.map(part => fixed(equip(part, 5), coins(5000), Limit.Month, 1)),
];

export const eternity: Stock = coins => [
  fixed(prop(Item.InscriptionDust, 100), coins(200), Limit.Day, 5),
  fixed(prop(Item.SpiritStone, 50), coins(250), Limit.Day, 5),
  fixed(prop(Item.CastingSoul, 5), coins(500), Limit.Week, 5),
  fixed(prop(Item.SpiritCandle), coins(400), Limit.Week, 5, fromStars(15)),
  fixed(prop(Item.TotemHeart, 5), coins(800), Limit.Week, 3, fromStars(30)),
  fixed(prop(HERO_PIECES, 50), coins(3000), Limit.Month, 2, fromStars(45)),
  ...[4, 8, 12].map((n, i) => fixed(artifact(n), coins(9000), Limit.Ever, 1, fromStars(60 + 30 * i))),
];

export const vip: Stock = coins => [
  fixed(prop(Item.HighTicket), coins(60), Limit.Week, 5),
  fixed(gold(500_000), coins(40), Limit.Day, 3),
  fixed(prop(Item.BreakStone, 200), coins(48), Limit.Day, 3),
  fixed(prop(Item.HighLuckCoin, 2), coins(100), Limit.Week, 3, fromVip(2)),
  fixed(prop(Item.VoidCrystal), coins(120), Limit.Week, 3, fromVip(3)),
  fixed(prop(CHOICE), coins(200), Limit.Week, 2, fromVip(5)),
  fixed(prop(HERO_PIECES, 50), coins(500), Limit.Month, 2, fromVip(6)),
  fixed(artifact(11), coins(1500), Limit.Ever, 1, fromVip(8)),
  fixed(artifact(12), coins(4000), Limit.Ever, 1, fromVip(10)),
];

import type { GItem } from '#formats/records';
import { diamonds, gold, prop } from './give';
import { Item } from './items';
import type { Seed, Seeds } from './seeds';
import { textId } from './textIds';

type Setting = Seed<'GlobalCfg'>;

/** The first four digits of a setting are, as a rule, its function. */
const NUMBERS: Record<number, number> = {
  101003: 50, // heroes resolved at once
  102003: 20, // the level up to which the summon shows a red point whenever it can be paid
  102103: 24, // hours until the next free common summon
  102105: 2, // free common summons kept
  102206: 48, // hours until the next free high summon
  102209: 1, // free high summons kept
  104002: 1, // the goods that the guide buys
  105001: 8, // bounties a day
  105002: Item.BountyScroll,
  105003: Item.BountySeal,
  105006: 5, // diamonds for refreshing one bounty
  105007: 10, // locked bounties
  105009: 5, // the star from which a refresh asks first
  108005: 20, // floors of the tower shown above the player
  108006: 10, // and below
  108007: 10, // attempts kept
  108010: 20, // the level from which unused attempts show a red point
  108302: 3, // prizes shown on a stage of the eternal tower
  109113: 5, // free fights a day: the ladder
  109213: 50, // the level for signing up to the cross-server arena
  109302: 5, // the team arena
  109413: 5, // the timed arena
  110005: Item.Spirit, // first three prizes in the expedition's preview
  110006: Item.HighTicket,
  110007: Item.ExpeditionCoin,
  110008: 1, // heroes lent to others
  110009: 1, // heroes borrowed
  110011: 120, // percent of the own best hero that a borrowed one may have
  110012: 2, // rebirths
  110013: 3, // heroes reborn at once
  111101: 2, // free attempts a day
  111103: 50, // diamonds for one more
  112002: 30, // highest level of a passive talent
  113109: 100, // luck that opens the fountain's chest
  113207: 20, // unlocked bounties
  114002: 20, // diamonds for borrowing a hero
  114003: 50, // and for one more reward
  114008: 30, // seconds between two applications
  114009: 60, // seconds for which a team that refused a player is closed to them
  115003: 3000, // ten-thousandths taken from a crystal mine, then gold, silver, copper, iron
  115004: 3000,
  115005: 2500,
  115006: 2000,
  115007: 2000,
  115008: 50, // diamonds for one more robbery
  115010: 10,
  115011: 600,
  115015: 3, // VIP level for the third mine
  115016: 10,
  115017: 5, // robberies a day that pay
  115018: 5, // revenges a day that pay
  115019: 50,
  115020: 60,
  115021: 60, // seconds that a cart looks empty
  115023: 50_000, // power of the mine's guards
  115101: 2, // heroes that each member of a team sends
  115102: 6, // heroes that each member offers
  115103: 3, // members of a team
  115104: 10,
  115105: 5,
  115106: 5,
  115107: 50,
  115108: 50,
  115109: 15, // seconds an invitation shows
  115110: 60, // seconds until the next one
  115111: 600,
  115112: 60,
  115114: 3,
  115115: 3000,
  115116: 3000,
  115117: 2500,
  115118: 2000,
  115119: 2000,
  115121: 10,
  115127: 60,
  115128: 2,
  115132: 80_000,
  116105: 20, // sweep tickets to buy
  119007: 1160105, // who stands on empty places of the ranking
  119008: 2460105,
  119009: 3360105,
  119010: 4560105,
  119011: 5160105,
  121002: 30, // the level up to which an inviter can be named
  121003: 3000, // milliseconds that sharing takes at least
  122001: 3, // seconds until the guide can be skipped
  122002: 0,
  122003: 0,
  122004: 3000, // milliseconds until the guide points at its target
  122005: 2000, // and points again
  122006: 6, // the level that the guide raises a hero to
  140001: 3, // replay likes a day
  160001: 15, // days that funds are on sale
  180102: 7, // days after the server's opening on which the first charge is advertised
  180104: 2, // showings
  180305: 20, // the level at which the group gift shows itself
  180401: 3600, // seconds of a gift's discount
  180404: 3, // times a gift returns
  180501: 7200,
  181001: 5, // VIP levels shown to newcomers
  182001: 50, // friends
  182002: 50, // black list
  182004: 20, // hearts received a day
  182007: Item.Heart,
  183004: 30, // messages kept: system, world, guild
  183005: 50,
  183006: 50,
  183007: 3,
  183008: 60, // letters of a message
  183011: 30, // partners of private chats
  183020: 8, // the level for private chats
  183023: 100,
  186101: 5, // adverts a day
  186106: 18, // stars that open the next chapter of the spirit trial
  186109: 5, // fights to buy
  189001: 2, // gold touches by advert
  191001: 10, // questions of the quiz
  191003: 60, // the last seconds count down
  191004: 10,
  191005: 10, // quick answers that are rewarded
  192001: 200, // diamonds for a new name
  192003: Item.RenameCard,
  193002: 30, // percent of tips that carry a gift
  193003: 5, // tips in a row
  193004: 2, // first tips that always do
  202402: 8, // the star from which inscriptions matter
  203002: 3, // heroes lent to friends
  206003: 10203, // the stage from which heroes can be discussed
  206401: 3000, // milliseconds between comments that fly by
  206402: 10_000,
  210001: 10, // growth: the level's share of health, attack, defence, speed
  210002: 10,
  210003: 10,
  210004: 10,
  220102: 20, // fights of the relic trial to buy, with its privilege
  300001: 5, // seconds of an idle unit: screens name them
  300002: 12, // hours that idle gains are kept
  300007: 3600, // the chest fills up
  300008: 14_400,
  300010: 15_000, // milliseconds that a battle may take to load
  300011: 10103, // the stage from which battles can be skipped
  310001: 9400, // the camera draws near for a totem; more would cut off the fighters at the edges
  310002: 1500,
  310003: 300,
  310004: 300,
  330001: 3, // coupons shown at once
  350001: 2, // the seven-day login shows itself above this level
  350002: 3,
  370001: 14, // days of the dark walker
  401002: 10, // rare heroes shown one by one
  500002: 8, // letters of a guild's name
  500003: 60, // and of its notice
  500006: 3, // treasury chests to buy a day
  500007: 30, // members that a chest serves
  500009: 3, // mission fights a day
  501001: 500, // diamonds for founding a guild
  501002: 1, // VIP level for it
  501004: 500, // diamonds for renaming it
  501005: 168, // hours until an absent president can be replaced
  501008: Item.GuildRenameCard,
  501011: 100, // the highest level a guild may ask for
  504001: 500, // diamonds for resetting a job's skills again
  505002: 2, // attacks and defences of a member
  505014: 5,
  506002: 50, // diamonds for a missed fight
  506008: 1160105, // who stands on empty places of the ranking
  506009: 2460105,
  506010: 3360105,
  506011: 4560105,
  506012: 5160105,
  507002: 2, // hours for one point of stamina
  507003: 10,
  620605: 5000,
  620902: 1000, // score that fills the lottery's bar
  620904: 10,
  620906: 100,
  900303: 5000, // a hit is heard in so many of 10000
  900304: 0,
  900305: 2, // the group of sounds that plays at most one in each second
  900306: 0, // seconds added to that pause
  902001: 200, // draws a day
};

/** Prices, prizes and refunds. Of prices the first entry counts. */
const GOODS: Record<number, GItem[]> = {
  102101: [prop(Item.CommonTicket)], // summons, one and ten: common
  102102: [prop(Item.CommonTicket, 10)],
  102201: [prop(Item.HighTicket)], // high, and in diamonds
  102202: [prop(Item.HighTicket, 10)],
  102203: [diamonds(250)],
  102204: [diamonds(2200)],
  102208: [prop(Item.VoidDust, 10)], // comes along with each
  102301: [prop(Item.Heart, 10)], // for hearts
  102302: [prop(Item.Heart, 100)],
  103001: [prop(Item.VoidCrystal)], // directed
  103002: [prop(Item.VoidCrystal, 10)],
  103003: [prop(Item.VoidDust, 20)],
  108009: [diamonds(50)], // an attempt at the tower
  113101: [prop(Item.LuckCoin)], // the fountain, common and rare
  113102: [prop(Item.LuckCoin, 10)],
  113105: [diamonds(20)],
  113107: [gold(10_000)],
  113201: [prop(Item.HighLuckCoin)],
  113202: [prop(Item.HighLuckCoin, 10)],
  121004: [diamonds(50), gold(50_000)], // sharing
  186108: [diamonds(50)], // a fight of the spirit trial
  186111: [prop(Item.SpiritCandle)], // spirit prayers
  186112: [prop(Item.SpiritCandle, 10)],
  186113: [diamonds(200)],
  186114: [diamonds(1800)],
  191008: [gold(100_000)], // the quiz: right answers, quick ones
  191009: [diamonds(50)],
  220103: [diamonds(100)], // a fight of the relic trial
  620603: [diamonds(100)], // a level of the carnival
  620901: [prop(Item.LotteryTicket)],
  620903: [diamonds(500)],
  620905: [prop(Item.LotteryTicket, 10)],
};

const refund = (item: GItem, scale: number) => ({ attr: item.attr, id: item.id, scale });

const OTHERS: Setting[] = [
  // Refunds in percent of the cost: for resolving a hero, for its crystal, for a rollback.
  { id: 101001, jsonValue: [refund(gold(0), 80), refund(prop(Item.Spirit), 80), refund(prop(Item.BreakStone), 80)] },
  { id: 101002, jsonValue: [refund(gold(0), 80), refund(prop(Item.CrystalPowder), 80)] },
  { id: 101301, jsonValue: [refund(gold(0), 100), refund(prop(Item.Spirit), 100), refund(prop(Item.BreakStone), 100)] },
  { id: 101302, jsonValue: [refund(gold(0), 100), refund(prop(Item.CrystalPowder), 100)] },
  { id: 186105, jsonValue: [refund(prop(Item.SpiritStone), 50)] },
  { id: 220001, jsonValue: [refund(prop(Item.RelicDust), 100)] },
  { id: 240002, jsonValue: [refund(prop(Item.CastingSoul), 100)] },
  // Hero replacement: the camps, the stars, and the price by star.
  { id: 103004, listValue: [1, 2, 3, 4, 5, 6] },
  { id: 103005, listValue: [4, 5] },
  {
    id: 103006,
    jsonValue: [
      { star: 4, rewards: [prop(Item.VoidDust, 100)] },
      { star: 5, rewards: [prop(Item.VoidDust, 400)] },
    ],
  },
  { id: 105011, listValue: [Item.SilverCard, Item.GoldCard] },
  { id: 110014, mapValue: { 1: 50, 2: 90, 3: 120 } },
  // Totems: the levels of their four looks, and of their four talents.
  { id: 112001, listValue: [1, 30, 60, 100] },
  { id: 112003, listValue: [1, 30, 60, 100] },
  // The nightmare dungeon pays in these hours.
  { id: 180103, intValue: 0, listValue: [8, 30] },
  // Seconds between two messages, by the player's level: server, world, guild, private.
  { id: 183013, mapValue: { 1: 10, 30: 5 } },
  { id: 183014, mapValue: { 1: 30, 30: 15, 60: 10 } },
  { id: 183015, mapValue: { 1: 3 } },
  { id: 183016, mapValue: { 1: 2 } },
  // Spirits: the price of kept attributes, the sure prize after so many prayers.
  { id: 186110, mapValue: { 1: 50, 2: 200 } },
  { id: 186116, mapValue: { 10: 1, 30: 2, 60: 3 } },
  { id: 186119, mapValue: { 1: 100, 2: 100 } },
  { id: 191006, strValue: '0 30 20 * * MON,TUE,WED,THU,FRI,SAT,SUN' },
  { id: 192004, mapValue: { 1: 3000 } },
  // The star that unlocks an inscription's talent, by slot.
  { id: 202401, mapValue: { 1: 11, 2: 12, 3: 13, 4: 14, 5: 15 } },
  { id: 203004, listValue: ['等待着并肩作战的伙伴', '正在擦拭心爱的武器'].map(textId) },
  { id: 203005, listValue: ['正与%s并肩作战', '在%s的队伍里大显身手'].map(textId) },
  // What a point of each attribute is worth in power, in hundredths.
  {
    id: 210010,
    mapValue: {
      101: 15,
      105: 100,
      106: 50,
      107: 50,
      108: 20,
      109: 20,
      110: 20,
      111: 20,
      112: 20,
      113: 20,
      114: 20,
      115: 20,
      116: 20,
      117: 20,
      200: 10,
      201: 10,
      202: 10,
      203: 10,
      204: 10,
    },
  },
  // Pieces that make a skin or an artifact, by quality.
  { id: 230000, mapValue: { 1: 30, 2: 50, 3: 80 } },
  { id: 401001, jsonValue: [3, 4, 5, 6, 7].map(quality => ({ quality, num: quality * 10 })) },
  { id: 240003, mapValue: { 1: 1160105, 2: 2460105, 3: 3360105, 4: 4560105, 5: 5160105, 6: 6260105 } },
  { id: 300000, listValue: [0, 101, 102, 103, 104, 105] },
  { id: 300012, listValue: [10] },
  // Diamonds for each fight of the guild's adventure.
  { id: 506001, listValue: [0, 0, 20, 40, 60] },
];

const by = <T>(column: keyof Setting, values: Record<number, T>): Setting[] =>
  Object.entries(values).map(([id, value]) => ({ id: Number(id), [column]: value }));

export const settings: Seeds = { GlobalCfg: [...by('intValue', NUMBERS), ...by('jsonValue', GOODS), ...OTHERS] };

export default settings;

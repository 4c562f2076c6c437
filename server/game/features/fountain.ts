import { EFuncType } from '#enums/EFuncType';
import { FountainSetting, LuckType, POOL_PRICES, PoolLogType, PoolType } from '#enums/fountain';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { priceSetting, SummonHeroTimes } from '#enums/summon';
import type { RequestOf, ResponseOf } from '#formats/messages';
import type { MsgLuckLog, MsgLuckLogContent, MsgPosGoods, MsgVowPool } from '#formats/messages/fountain';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import {
  BOX_PER_WISH,
  BOX_REWARD,
  FILLER_POSITION,
  FREE_REFRESH_HOURS,
  GRAND_POSITION,
  LUCK_PER_WISH,
  POSITIONS,
} from '../../tables/fountain';
import { Item } from '../../tables/items';
import type { Feature } from '../feature';
import { checkOpen, isOpen } from '../functions';
import { multiply, pay, reward } from '../goods';
import { keep, type Player, share } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { goodsOf, setting } from '../setting';
import { addToLog, anyOf, checkDailyCap, drawByWeight, rewardDraws, sampleLog } from '../summonDraws';
import { HOUR, isSameDay } from '../time/calendar';
import { keepDaily } from '../time/periodic';
import { buyProp } from './trade';

type Prize = Cfg<'WishingWellCfg'>;

const TYPES = [PoolType.Common, PoolType.Rare];
const FUNCTIONS = { [PoolType.Common]: EFuncType.CommonFountain, [PoolType.Rare]: EFuncType.RareFountain };

const perPool = <T>(begin: (type: PoolType) => T): Record<PoolType, T> => ({
  [PoolType.Common]: begin(PoolType.Common),
  [PoolType.Rare]: begin(PoolType.Rare),
});

const prizesOf = (type: PoolType): Prize[] => [...tables.WishingWellCfg.values()].filter(row => row.type === type);
const prizeOf = ({ id }: MsgPosGoods): Prize => tables.WishingWellCfg.get(id)!;

const newWheel = (type: PoolType): MsgPosGoods[] =>
  POSITIONS.map((_, i) => ({ id: anyOf(prizesOf(type).filter(row => row.pos === i + 1)).id, pos: i + 1, getNum: 0 }));

const todayOf = keepDaily('wishesToday', () => perPool(type => ({ wheel: newWheel(type), count: 0 })));
const ownOf = keep('wishingPools', () =>
  perPool(() => ({ freeAt: 0, lucky: 0, box: 0, log: [] as MsgLuckLogContent[] })),
);
const serverLogsOf = share('wishingPoolLogs', game => perPool(type => sampleLog(game, prizesOf(type), type)));

const isRefreshFree = (player: Player, type: PoolType): boolean => player.game.now >= ownOf(player)[type].freeAt;

const maxLuckOf = (type: PoolType): number => tables.GlobalCfg.get(FountainSetting.MaxLuck)!.mapValue![type];
/** The next wish then brings the grand prize, even if it has been won on this wheel. */
const isLuckFull = (player: Player, type: PoolType): boolean => ownOf(player)[type].lucky >= maxLuckOf(type);

function poolOf(player: Player, type: PoolType): MsgVowPool {
  const { freeAt, lucky, box } = ownOf(player)[type];
  const { wheel, count } = todayOf(player)[type];
  const free = isRefreshFree(player, type) ? { freeNum: 1, freeUpdateTime: 0 } : { freeNum: 0, freeUpdateTime: freeAt };
  const isBack = ({ pos }: MsgPosGoods) => pos === GRAND_POSITION && isLuckFull(player, type);
  const msgPosGoods = wheel.map(goods => (isBack(goods) ? { ...goods, getNum: 0 } : goods));
  return { type, ...free, msgPosGoods, boxSch: box, luckDrawNum: count, lucky };
}

const poolsOf = (player: Player): MsgVowPool[] => TYPES.map(type => poolOf(player, type));

const logsOf = (player: Player, type: PoolType): MsgLuckLog[] => [
  { type, logType: PoolLogType.Own, msgLuckLogContent: ownOf(player)[type].log },
  { type, logType: PoolLogType.Server, msgLuckLogContent: serverLogsOf(player.game)[type] },
];

function checkPool(player: Player, type: number): PoolType {
  if (!TYPES.includes(type)) refuse(Refusal.BadRequest);
  checkOpen(player, FUNCTIONS[type as PoolType]);
  return type;
}

const WEIGHTS = POSITIONS.map(({ percent }, i) => ({ pos: i + 1, weight: percent }));

function drawOne(player: Player, type: PoolType): Prize {
  const own = ownOf(player)[type];
  const { wheel } = todayOf(player)[type];
  const isLeft = (pos: number) => wheel[pos - 1].getNum < prizeOf(wheel[pos - 1]).numLimit;
  const drawPosition = (): number => {
    const { pos } = drawByWeight(WEIGHTS);
    return isLeft(pos) ? pos : FILLER_POSITION;
  };

  const goods = wheel[(isLuckFull(player, type) ? GRAND_POSITION : drawPosition()) - 1];
  goods.getNum++;
  own.lucky = goods.pos === GRAND_POSITION ? 0 : Math.min(maxLuckOf(type), own.lucky + LUCK_PER_WISH);
  if (type === PoolType.Common) own.box += BOX_PER_WISH;
  return prizeOf(goods);
}

function addLogs(player: Player, type: PoolType, won: readonly Prize[]): void {
  const { game } = player;
  const own = won.map(({ id }) => ({ id, time: game.now }));
  const shining = won.filter(row => row.effect).map(({ id }) => ({ name: roleOf(player).nick, id, time: game.now }));
  addToLog(ownOf(player)[type].log, own);
  addToLog(serverLogsOf(game)[type], shining);
  player.push(ProtoDef.onFountainLog, { msgLuckLog: [{ type, logType: PoolLogType.Own, msgLuckLogContent: own }] });
  if (!shining.length) return;
  const msgLuckLog = [{ type, logType: PoolLogType.Server, msgLuckLogContent: shining }];
  for (const other of game.online) other.push(ProtoDef.onFountainLog, { msgLuckLog });
}

function wish(player: Player, request: RequestOf<ProtoDef.onFountainTurn>): ResponseOf<ProtoDef.onFountainTurn> {
  const type = checkPool(player, request.type);
  if (!(request.luckType in LuckType)) refuse(Refusal.BadRequest);
  const count = request.luckType === LuckType.Once ? SummonHeroTimes.ONCE : SummonHeroTimes.TEN;
  const today = todayOf(player)[type];
  if (type === PoolType.Common) checkDailyCap(today.count, count);
  pay(player, goodsOf(priceSetting(POOL_PRICES[type], count)));

  today.count += count;
  const won = Array.from({ length: count }, () => drawOne(player, type));
  const drawn = won.map(({ id, con }) => ({ item: con, rowId: id }));
  const bonus = type === PoolType.Common ? multiply(goodsOf(FountainSetting.CommonBonus), count) : [];
  rewardDraws(player, RewardType.FOUNTAIN, drawn, bonus);
  addLogs(player, type, won);
  recordAction(player, PlayerAction.Wish, { amount: count, detail: FUNCTIONS[type] });
  const { msgPosGoods, boxSch, luckDrawNum, lucky } = poolOf(player, type);
  return { type, id: won.map(({ id }) => id), msgPosGoods, boxSch, luckDrawNum, lucky };
}

function refresh(player: Player, type: PoolType): { msgVowPool: MsgVowPool } {
  todayOf(player)[type].wheel = newWheel(type);
  return { msgVowPool: poolOf(player, type) };
}

export default {
  answers: {
    [ProtoDef.onGetFountainData]: player => ({
      msgVowPool: poolsOf(player),
      msgLuckLog: TYPES.flatMap(type => logsOf(player, type)),
    }),
    [ProtoDef.onFountainTurn]: wish,
    [ProtoDef.onItemBuy]: (player, { buyNum }) => {
      checkOpen(player, EFuncType.CommonFountain);
      buyProp(player, Item.LuckCoin, buyNum);
      return {};
    },
    [ProtoDef.onFountainUpdateFree]: (player, request) => {
      const type = checkPool(player, request.type);
      if (!isRefreshFree(player, type)) refuse(Refusal.Times);
      ownOf(player)[type].freeAt = player.game.now + FREE_REFRESH_HOURS * HOUR;
      return refresh(player, type);
    },
    [ProtoDef.onFountainUpdatePay]: (player, request) => {
      const type = checkPool(player, request.type);
      pay(player, goodsOf(FountainSetting.RefreshPrice));
      return refresh(player, type);
    },
    [ProtoDef.onFountainTimesAdd]: (player, { type }) => ({
      msgVowPool: { ...poolOf(player, checkPool(player, type)), msgPosGoods: [] },
    }),
    [ProtoDef.onFountainGetRew]: player => {
      checkOpen(player, EFuncType.FounBoxRew);
      const own = ownOf(player)[PoolType.Common];
      const needed = setting(FountainSetting.BoxProgress);
      if (own.box < needed) refuse(Refusal.NotReached);
      own.box -= needed;
      reward(player, RewardType.GET_ITEM, BOX_REWARD);
      return { boxSch: own.box };
    },
  },

  tick(game, now, before) {
    if (isSameDay(now, before)) return;
    for (const player of game.everybody()) {
      if (!player.connection || !isOpen(player, EFuncType.Fountain)) continue;
      player.push(ProtoDef.onFountainRefresh, { msgVowPool: poolsOf(player) });
      game.state.changed();
    }
  },
} satisfies Feature;

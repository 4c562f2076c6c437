import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { GUARANTEED_GRADE, PRAY_PRICES, PrayType, WarSpiritSetting } from '#enums/warSpirits';
import type { ResponseOf } from '#formats/messages';
import type { MsgWinningRecord } from '#formats/messages/warSpirits';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import { checkOpen } from '../functions';
import { canPay, pay, reward } from '../goods';
import { keep, type Player, share } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { goodsOf } from '../setting';
import { addToLog, drawByWeight, rewardDraws } from '../summonDraws';

type Prize = Cfg<'WarSpiritBlessCfg'>;

const RARE_QUALITY = 5;
const SAMPLE_RECORDS = 6;

const prizes = (): Prize[] => [...tables.WarSpiritBlessCfg.values()];
const isRare = ({ rew }: Prize): boolean =>
  rew.attr === RoleAttrEnum.WarSpirit && tables.WarSpiritEquipCfg.get(rew.id)?.quality === RARE_QUALITY;

const prayerOf = keep('warSpiritPrayer', () => ({
  totalLuckNum: 0,
  surplusLuckNum: 0,
  /** Draws since the last rare piece. */
  floorsNum: 0,
  recJewelBox: [] as number[],
  luckDrawList: [] as number[],
}));

/** The rare prizes of each server, the oldest first. */
const recordsOf = share('warSpiritRecords', (): Record<number, MsgWinningRecord[] | undefined> => ({}));

function serverRecords({ game, record }: Player): MsgWinningRecord[] {
  const all = recordsOf(game);
  const rare = prizes().filter(isRare);
  all[record.serverId] ??= game.computers
    .slice(-SAMPLE_RECORDS)
    .map((winner, i) => ({ name: roleOf(winner).nick, rewId: rare[(5 * i) % rare.length].id }));
  return all[record.serverId]!;
}

function announce(winner: Player, rare: readonly Prize[]): void {
  const msgWinningRecord = rare.map(({ id }) => ({ name: roleOf(winner).nick, rewId: id }));
  addToLog(serverRecords(winner), msgWinningRecord);
  for (const player of winner.game.everybody(winner.record.serverId))
    player.push(ProtoDef.onWarSpiritPrayLogUpdate, { msgWinningRecord });
}

function drawOne(prayer: { floorsNum: number }): Prize {
  const grades = tables.GlobalCfg.get(WarSpiritSetting.Guarantee)!.mapValue as Record<number, number>;
  const isDue = grades[++prayer.floorsNum] === GUARANTEED_GRADE;
  const prize = drawByWeight(isDue ? prizes().filter(isRare) : prizes());
  if (isRare(prize)) prayer.floorsNum = 0;
  return prize;
}

function pray(player: Player, type: PrayType): ResponseOf<ProtoDef.onWarSpiritPray> {
  checkOpen(player, EFuncType.WarSPiritPray);
  const [items, diamonds] = PRAY_PRICES.map(prices => goodsOf(prices[type] ?? refuse(Refusal.BadRequest)));
  pay(player, canPay(player, items) ? items : diamonds);

  const prayer = prayerOf(player);
  const drawn = Array.from({ length: type === PrayType.Ten ? 10 : 1 }, () => drawOne(prayer));
  const luckDrawList = drawn.map(({ id }) => id);
  prayer.totalLuckNum += drawn.length;
  prayer.surplusLuckNum += drawn.length;
  addToLog(prayer.luckDrawList, luckDrawList);
  rewardDraws(
    player,
    RewardType.WarSpiritPray,
    drawn.map(({ id, rew }) => ({ item: rew, rowId: id })),
    [],
  );
  if (drawn.some(isRare)) announce(player, drawn.filter(isRare));
  recordAction(player, PlayerAction.SpiritPrayer, { amount: drawn.length });
  const { totalLuckNum, surplusLuckNum, floorsNum } = prayer;
  return { totalLuckNum, surplusLuckNum, floorsNum, luckDrawList };
}

/** With the last chest a new round begins; the draws beyond it count for that. */
function openChest(player: Player, id: number): ResponseOf<ProtoDef.onWarSpiritPrayBox> {
  const chests = tables.WarSpiritBlessStarRewardCfg;
  const chest = chests.get(id) ?? refuse(Refusal.BadRequest);
  const prayer = prayerOf(player);
  if (prayer.surplusLuckNum < chest.level) refuse(Refusal.NotReached);
  if (prayer.recJewelBox.includes(id)) refuse(Refusal.Received);
  prayer.recJewelBox.push(id);
  if (prayer.recJewelBox.length === chests.size) {
    prayer.recJewelBox = [];
    prayer.surplusLuckNum -= Math.max(...[...chests.values()].map(({ level }) => level));
  }
  reward(player, RewardType.DEFAULT, chest.reward);
  return { surplusLuckNum: prayer.surplusLuckNum, recJewelBox: prayer.recJewelBox };
}

export default {
  answers: {
    [ProtoDef.onWarSpiritPrayData]: player => ({ ...prayerOf(player), msgWinningRecord: serverRecords(player) }),
    [ProtoDef.onWarSpiritPray]: (player, { type }) => pray(player, type),
    [ProtoDef.onWarSpiritPrayBox]: (player, { temId }) => openChest(player, temId),
  },
} satisfies Feature;

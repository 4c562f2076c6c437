import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { EXPLORED_HOURS } from '../../tables/rules';
import type { Feature } from '../feature';
import { checkOpen, isOpen } from '../functions';
import { pay, reward } from '../goods';
import type { Player } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { refuse } from '../refuse';
import { HOUR } from '../time/calendar';
import { keepDaily } from '../time/periodic';
import { idleEarningsOf } from './campaign';
import { cardDaysLeft } from './cards';

const DAILY_PURCHASES = 3;
const EXPLORED_SECONDS = EXPLORED_HOURS * HOUR;

const todayOf = keepDaily('quickExplore', () => ({ bought: 0 }));

function countsOf(player: Player) {
  const { bought } = todayOf(player);
  const cards = [...tables.MonthCfg.values()].filter(({ id }) => cardDaysLeft(player, id) >= 0);
  const limit = cards.reduce((sum, { addNum }) => sum + addNum, DAILY_PURCHASES);
  return { buyNum: bought, surplusBuyNum: Math.max(0, limit - bought) };
}

const nextCost = (player: Player) => tables.FastExpCfg.get(todayOf(player).bought + 1)?.cost[0];

function explore(player: Player) {
  checkOpen(player, EFuncType.FastExp);
  const cost = nextCost(player);
  if (!cost || countsOf(player).surplusBuyNum < 1) refuse(Refusal.Times);
  if (cost.num > 0) pay(player, [cost]);
  todayOf(player).bought++;
  reward(player, RewardType.QuickRisk, idleEarningsOf(player, EXPLORED_SECONDS));
  recordAction(player, PlayerAction.QuickExplore);
  return countsOf(player);
}

export default {
  answers: { [ProtoDef.AdventureDataResp]: countsOf, [ProtoDef.AdventureBuyResp]: explore },
  redPoints: { [EFuncType.FastExp]: player => isOpen(player, EFuncType.FastExp) && nextCost(player)?.num === 0 },
} satisfies Feature;

import { CAMPS } from '#enums/camps';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { CAMP_FORMATIONS, CampCheckState, TrialSetting } from '#enums/trials';
import type { RequestOf } from '#formats/messages';
import type { MsgCampCopy } from '#formats/messages/trials';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { prop } from '../../tables/give';
import { Item } from '../../tables/items';
import { CAMP_TRIAL } from '../../tables/rules';
import { refusals } from '../../tables/trials';
import type { Feature } from '../feature';
import { sendFight } from '../fight';
import { checkOpen, isOpen } from '../functions';
import { countOf, multiply, pay, reward } from '../goods';
import { keep, type Player } from '../Player';
import { recordFight } from '../playerActions';
import { pushWhenDue } from '../pushWhenDue';
import { refuse } from '../refuse';
import { setting } from '../setting';
import { keepDaily } from '../time/periodic';
import { trialFight, trialFightType } from '../trialFight';

/** The first visit of a day fills the player's stock up to these amounts. */
const DAILY_SUPPLIES = [prop(Item.TrialToken, CAMP_TRIAL.tokens), prop(Item.SweepTicket, CAMP_TRIAL.sweepTickets)];

/** Checks cleared, by camp index. */
const clearedOf = keep('campTrial', () => CAMPS.map(() => 0));
const todayOf = keepDaily('campTrialDay', () => ({ bought: 0, isSupplied: false }));

const checksOf = (camp: number) => [...tables.TrialTwoCfg.values()].filter(({ type }) => type === camp);

const findCheck = (camp: number, check: number) =>
  checksOf(camp).find(({ chanpterId }) => chanpterId === check) ?? refuse(Refusal.BadRequest);

function stateOf(player: Player, camp: number, check: number): CampCheckState {
  const cleared = clearedOf(player)[camp - 1];
  if (check < cleared) return CampCheckState.Cleared;
  if (check === cleared) return CampCheckState.Sweepable;
  return check === cleared + 1 ? CampCheckState.Open : CampCheckState.Locked;
}

/** Leaves out the checks below the last cleared one, the only one to sweep. */
const recordOf = (player: Player, camp: number): MsgCampCopy => ({
  type: camp,
  msgCopyCheck: checksOf(camp)
    .map(({ chanpterId: check }) => ({ check, state: stateOf(player, camp, check) }))
    .filter(({ state }) => state !== CampCheckState.Cleared),
});

const awaitsSupplies = (player: Player): boolean => isOpen(player, EFuncType.TeamTask) && !todayOf(player).isSupplied;

function supply(player: Player): void {
  todayOf(player).isSupplied = true;
  const missing = DAILY_SUPPLIES.map(item => ({ ...item, num: item.num - countOf(player, item.attr, item.id) }));
  reward(
    player,
    RewardType.TEAMTASK_DAILY,
    missing.filter(({ num }) => num > 0),
  );
}

/** A lost fight costs its token too. */
function challenge(player: Player, { type: camp, check }: RequestOf<ProtoDef.ChallCampResp>): void {
  checkOpen(player, EFuncType.TeamTask);
  const row = findCheck(camp, check);
  const state = stateOf(player, camp, check);
  if (state === CampCheckState.Locked) refuse(refusals.codes.CheckLocked);
  if (state !== CampCheckState.Open) refuse(refusals.codes.CheckCleared);
  const battle = trialFight(player, CAMP_FORMATIONS[camp - 1], row.monsterId);
  pay(player, [prop(Item.TrialToken)]);

  if (battle.isWon) {
    clearedOf(player)[camp - 1] = check;
    player.push(ProtoDef.ChallCampResp, { msgCampCopy: recordOf(player, camp) });
  }
  const prize = battle.isWon ? tables.DropCfg.get(row.dropId)!.dropItems : [];
  sendFight(player, battle, [RewardType.TEAMTASK_REWARD, prize]);
}

function sweep(player: Player, { type: camp, check, num }: RequestOf<ProtoDef.SweepCampResp>): void {
  const { secondReward } = findCheck(camp, check);
  if (num < 1) refuse(Refusal.BadRequest);
  if (stateOf(player, camp, check) !== CampCheckState.Sweepable) refuse(Refusal.NotReached);
  pay(player, [prop(Item.SweepTicket, num)]);
  reward(player, RewardType.GET_ITEM, multiply(secondReward, num));
  recordFight(player, trialFightType(CAMP_FORMATIONS[camp - 1]), true, num);
}

function buyTickets(player: Player, count: number): number {
  checkOpen(player, EFuncType.TeamTask);
  const today = todayOf(player);
  if (count < 1) refuse(Refusal.BadRequest);
  if (today.bought + count > setting(TrialSetting.SweepTicketsToBuy)) refuse(Refusal.Times);
  const prices = Array.from({ length: count }, (_, i) => tables.CampNumCfg.get(today.bought + i + 1)!.cost);
  pay(player, prices);
  today.bought += count;
  reward(player, RewardType.GET_ITEM, [prop(Item.SweepTicket, count)]);
  return today.bought;
}

export default {
  answers: {
    [ProtoDef.CampDataResp]: player => {
      if (awaitsSupplies(player)) supply(player);
      const msgCampCopy = CAMPS.map(camp => recordOf(player, camp));
      return { msgCampData: { buyNum: todayOf(player).bought, msgCampCopy } };
    },
    [ProtoDef.ChallCampResp]: (player, request) => {
      challenge(player, request);
      return null;
    },
    [ProtoDef.SweepCampResp]: (player, request) => {
      sweep(player, request);
      return {};
    },
    [ProtoDef.BuySweepItemResp]: (player, { buyNum }) => ({ buyNum: buyTickets(player, buyNum) }),
  },
  ...pushWhenDue(awaitsSupplies, player => player.push(ProtoDef.SendCampRedResp, {})),
} satisfies Feature;

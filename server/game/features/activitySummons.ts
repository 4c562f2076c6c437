import { EActivityType as Kind } from '#enums/activity';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { LUCKY_HERO_PERCENT } from '../../tables/summon';
import { activityKind } from '../activityKind';
import { mailOnce, nonePaid } from '../activityPrizes';
import type { Feature } from '../feature';
import type { Player } from '../Player';
import { PlayerAction } from '../playerActions';
import { anyOf } from '../summonDraws';

const lucky = activityKind(Kind.LuckyActivity, 'LuckyCfg', () => ({}));

/** The card that replaces a five-star draw of the high summon, if one does. */
export function drawLuckyCard(player: Player): number | undefined {
  const cards = lucky.running(player).flatMap(({ rows }) => rows[0].cardId);
  const isLucky = cards.length > 0 && Math.random() * 100 < LUCKY_HERO_PERCENT;
  return isLucky ? anyOf(cards) : undefined;
}

/** A kind that counts summons in rounds. What exceeds a round's last goal counts for the next. */
function summonRounds(kind: Kind, table: 'BusActSummonCfg' | 'BusActEmptyCfg') {
  const rounds = activityKind(kind, table, () => ({ ...nonePaid(), round: 1, drawTimes: 0 }));
  type Activity = ReturnType<typeof rounds.get>;
  const rowsOf = ({ rows }: Activity, round: number) => rows.filter(row => row.round === round);

  function advance(player: Player, activity: Activity): void {
    const { state } = activity;
    const rows = rowsOf(activity, state.round);
    const last = Math.max(...rows.map(({ summonNum }) => summonNum));
    mailOnce(
      player,
      activity,
      rows.filter(({ summonNum }) => state.drawTimes >= summonNum),
    );
    if (state.drawTimes < last || !rowsOf(activity, state.round + 1).length) return;
    state.round++;
    state.drawTimes -= last;
    advance(player, activity);
  }

  return {
    info(player: Player, { activityId }: { activityId: number }) {
      const activity = rounds.get(player, activityId);
      const { round, drawTimes } = activity.state;
      return { activityId, drawTimes, idList: rowsOf(activity, round).map(({ id }) => id) };
    },
    count(player: Player, amount: number): void {
      for (const activity of rounds.running(player)) {
        activity.state.drawTimes += amount;
        advance(player, activity);
      }
    },
  };
}

const high = summonRounds(Kind.SeniorSummon, 'BusActSummonCfg');
const directed = summonRounds(Kind.VoidSummon, 'BusActEmptyCfg');

export default {
  answers: { [ProtoDef.HighDrawReq]: high.info, [ProtoDef.VacantDrawReq]: directed.info },
  onAction(player, { kind, detail, amount }) {
    if (kind !== PlayerAction.Summon) return;
    if (detail === EFuncType.ClassMatrix) high.count(player, amount);
    else if (detail === EFuncType.FZ_XKSummon) directed.count(player, amount);
  },
} satisfies Feature;

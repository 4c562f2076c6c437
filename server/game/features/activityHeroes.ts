import { EActRowType, EStarUpGoal, EActivityType as Kind } from '#enums/activity';
import { ProtoDef } from '#enums/ProtoDef';
import type { GItem } from '#formats/records';
import { tables } from '../../tables';
import { activityKind, type Running } from '../activityKind';
import { claimedTiers, mailGoals, mailPrize, nonePaid } from '../activityPrizes';
import type { Feature } from '../feature';
import type { Player } from '../Player';
import { type ActionRecord, PlayerAction } from '../playerActions';

/** By row id. */
type Counts = Record<number, number | undefined>;

/** The heroes that the star-up activity counts as copies. */
const COPY_STAR = 5;

// --- Rows that pay each time, up to a limit --------------------------------------------------

const named = activityKind(Kind.HeroSummon, 'BusActAssignCfg', (): Counts => ({}));
const composed = activityKind(Kind.ComposeHero, 'BusActComposeHeroCfg', (): Counts => ({}));

function payAgain(
  player: Player,
  activity: Running<unknown, Counts>,
  row: { id: number; reward: GItem[] },
  limit: number,
) {
  const done = activity.state[row.id] ?? 0;
  if (done >= limit) return;
  activity.state[row.id] = done + 1;
  mailPrize(player, activity, row.reward);
}

// --- Heroes of a camp, in rounds -------------------------------------------------------------

const gathering = activityKind(Kind.HeroMiracle, 'HeroSignCfg', () => ({
  ...nonePaid(),
  round: 0,
  counts: {} as Counts,
}));
type Gathering = ReturnType<typeof gathering.get>;

const roundOf = ({ rows, state }: Gathering) => rows.filter(({ turn }) => turn === state.round);

function gather(player: Player, activity: Gathering, cardId: number): void {
  const { heroId, star } = tables.HeroCfg.get(cardId)!;
  const { team } = tables.HeroBaseCfg.get(heroId)!;
  const { state } = activity;
  const rows = roundOf(activity);
  const goal = rows.find(row => row.type === EActRowType.Single && row.days === team && row.star === star);
  if (!goal) return;
  state.counts[goal.id] = (state.counts[goal.id] ?? 0) + 1;
  const isDone = mailGoals(player, activity, rows, {
    isOverall: ({ type }) => type === EActRowType.Overall,
    isReached: ({ id, heroNum }) => (state.counts[id] ?? 0) >= heroNum,
  });
  if (isDone) state.round++;
}

// --- Star-ups, claimed by the player ---------------------------------------------------------

const starUps = activityKind(Kind.HeroUp, 'StarUpRewardCfg', () => ({ ...nonePaid(), maxStar: 0, count: 0 }));
const starTiers = claimedTiers(
  starUps,
  ({ type, value }, { maxStar, count }) => (type === EStarUpGoal.HighestStar ? maxStar : count) >= value,
);

function starInfo(player: Player, aid: number) {
  const activity = starUps.get(player, aid);
  const { maxStar, count } = activity.state;
  const task = activity.rows.map(row => ({ tid: row.id, status: starTiers.stateOf(player, activity, row) }));
  return { aid, task, maxStar, count };
}

/** Counts one hero that was gained, or raised to a star. */
function countHero(player: Player, { kind, detail: star, id: cardId }: ActionRecord): void {
  const isRaised = kind === PlayerAction.HeroStarUp;
  for (const activity of gathering.running(player)) gather(player, activity, cardId);
  for (const { state } of starUps.running(player)) {
    if (isRaised) state.maxStar = Math.max(state.maxStar, star);
    if (star === COPY_STAR) state.count++;
  }
  if (isRaised)
    for (const activity of composed.running(player))
      for (const row of activity.rows) if (row.need === star) payAgain(player, activity, row, row.limit);
  for (const activity of named.running(player))
    for (const row of activity.rows) if (row.cardId === cardId) payAgain(player, activity, row, row.limitTime);
}

export default {
  answers: {
    [ProtoDef.AssignDrawReq]: (player, { activityId }) => {
      const { rows, state } = named.get(player, activityId);
      return { activityId, cells: rows.map(({ id, limitTime }) => ({ id, leftTimes: limitTime - (state[id] ?? 0) })) };
    },
    [ProtoDef.ComposeHeroInfoReq]: (player, { aid }) => {
      const { rows, state } = composed.get(player, aid);
      return { info: rows.map(({ id }) => ({ tid: id, num: state[id] ?? 0 })) };
    },
    [ProtoDef.HeroMiracleInfoReq]: (player, { aid }) => {
      const activity = gathering.get(player, aid);
      const { round, counts } = activity.state;
      const goals = roundOf(activity).filter(({ type }) => type === EActRowType.Single);
      return { round, hs: goals.map(({ id, days, star }) => ({ camp: days, star, num: counts[id] ?? 0 })) };
    },
    [ProtoDef.HeroUpActData]: (player, { aid }) => starInfo(player, aid),
    [ProtoDef.HeroUpActReward]: (player, { aid, tid }) => {
      starTiers.claim(player, aid, tid);
      player.push(ProtoDef.HeroUpActReward, {});
      player.push(ProtoDef.HeroUpActData, starInfo(player, aid));
      return null;
    },
  },
  activityFlags: { [Kind.HeroUp]: starTiers.isAnyReady },
  onAction(player, action) {
    if (action.kind !== PlayerAction.GainHero && action.kind !== PlayerAction.HeroStarUp) return;
    for (let i = 0; i < action.amount; i++) countHero(player, action);
  },
} satisfies Feature;

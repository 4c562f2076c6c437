import { BattleType, FormatType } from '#enums/battle';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { Setting } from '#enums/settings';
import type { ResponseOf } from '#formats/messages';
import type { Cfg, GItem } from '#formats/records';
import { chapterOf, FIRST_STAGE, isLord, stageAfter, stageId } from '#formats/stage';
import { tables } from '../../tables';
import { BACK_BOSS_SLOT } from '../../tables/battle/monsters';
import { Totem } from '../../tables/battle/totems';
import { Refusal } from '../../tables/errors';
import { droppingSeconds } from '../activityDrops';
import { withNumbers } from '../commands';
import type { Feature } from '../feature';
import { type Camp, fight, monstersOf, sendFight } from '../fight';
import { FULL } from '../fight/Fighter';
import { friendsOf } from '../friends';
import { reward } from '../goods';
import { guildmatesOf } from '../guild';
import { keep, type Player } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { briefOf } from '../playerBrief';
import { rankPlayers } from '../ranking';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { setting } from '../setting';
import { MINUTE } from '../time/calendar';

/** Between two rolls for a random find. */
const FIND_SECONDS = 10 * MINUTE;

const CLAIMED = 2;
/** The reward type without a special display. */
const PLAIN = 0 as RewardType;

interface Campaign {
  /** The frontier: the next stage to fight. */
  mainLineId: number;
  hangUpId: number;
  maxHangId: number;
  /** The very last stage is won. */
  isPass: boolean;
  /** Idle earnings up to a time (in milliseconds), and the seconds they cover. Amounts are not rounded. */
  store: GItem[];
  seconds: number;
  settled: number;
  /** Passed stages whose reward was claimed. */
  claimed: number[];
}

/** The sample player's stage, and the idle hours waiting to be claimed. */
const SAMPLE = { stage: stageId(7, 5), hours: 3 };
/** Computer players have won so many stages for each of their levels: about as far as their strength goes. */
const STAGES_PER_LEVEL = 0.8;

function startingStage(player: Player): number {
  if (player.isBeginner) return FIRST_STAGE;
  if (!player.isComputer) return SAMPLE.stage;
  const stages = [...tables.MainLineCfg.keys()].map(Number);
  return stages[Math.min(Math.round(roleOf(player).level * STAGES_PER_LEVEL), stages.length - 1)];
}

export const campaignOf = keep('campaign', (player): Campaign => {
  const stage = startingStage(player);
  const settled = player.game.nowMs - (player.isBeginner ? 0 : SAMPLE.hours * 3_600_000);
  return {
    mainLineId: stage,
    hangUpId: stage,
    maxHangId: stage,
    isPass: false,
    store: [],
    seconds: 0,
    settled,
    claimed: [],
  };
});

/** The player's frontier stage. */
export const frontierOf = (player: Player): number => campaignOf(player).mainLineId;

/** The id of the last stage that a player has won, or 0. */
export function lastWonStageOf(player: Player): number {
  const { mainLineId, isPass } = campaignOf(player);
  return isPass
    ? mainLineId
    : Math.max(0, ...([...tables.MainLineCfg.keys()] as number[]).filter(id => id < mainLineId));
}

const stageOf = (id: number): Cfg<'MainLineCfg'> => tables.MainLineCfg.get(id) ?? refuse(Refusal.BadRequest);

// --- Idle earnings -------------------------------------------------------------------------------

/** Adds the earnings since the last call to the store. Call it before anything changes the rate. */
function settle(player: Player): Campaign {
  const campaign = campaignOf(player);
  const { store, seconds } = campaign;
  const now = player.game.nowMs;
  const passed = Math.max(0, Math.min((now - campaign.settled) / 1000, setting(Setting.IdleHours) * 3600 - seconds));
  earn(player, store, passed);
  Object.assign(campaign, { seconds: seconds + passed, settled: now });
  return campaign;
}

/** Adds what the heroes earn on their stage in so many seconds. */
function earn(player: Player, store: GItem[], passed: number): void {
  const { dropExp, dropItems } = stageOf(campaignOf(player).hangUpId);
  const bonus = 1 + (tables.VIPCfg.get(roleOf(player).vipLevel)?.dropExp ?? 0) / 100;
  for (const { attr, id, num } of dropExp)
    put(store, { attr, id, num: (num * bonus * passed) / setting(Setting.IdleUnitSeconds) });
  for (const { prob, activityid, ...item } of dropItems.flatMap(drop => tables.DropCfg.get(drop)?.dropItems ?? [])) {
    const seconds = activityid ? droppingSeconds(player, activityid, passed) : passed;
    if (seconds) put(store, { ...item, num: item.num * times((seconds / FIND_SECONDS) * (prob / 10_000)) });
  }
}

/** What so many seconds of idling would bring, apart from the player's own store. */
export function idleEarningsOf(player: Player, seconds: number): GItem[] {
  const store: GItem[] = [];
  earn(player, store, seconds);
  return whole(store);
}

/** Rounds an expected count up or down at random, keeping its mean. */
const times = (expected: number): number => Math.floor(expected + Math.random());

function put(store: GItem[], { attr, id, num }: GItem): void {
  const same = store.find(item => item.attr === attr && item.id === id);
  if (same) same.num += num;
  else store.push({ attr, id, num });
}

const whole = (store: readonly GItem[]): GItem[] =>
  store.map(item => ({ ...item, num: Math.floor(item.num) })).filter(({ num }) => num);

function collect(player: Player): null {
  const campaign = settle(player);
  if (campaign.seconds < setting(Setting.IdleUnitSeconds)) refuse(Refusal.Waiting);
  const paid = whole(campaign.store);
  Object.assign(campaign, { store: [], seconds: 0 });
  reward(player, RewardType.THRESHOLD, paid);
  recordAction(player, PlayerAction.CollectIdle);
  pushState(player);
  return null;
}

/** Adds hours of idle time. */
export function idleFor(player: Player, hours: number): void {
  campaignOf(player).settled -= hours * 3_600_000;
  settle(player);
  pushState(player);
}

// --- The way -------------------------------------------------------------------------------------

function pushState(player: Player): void {
  const { mainLineId, hangUpId, maxHangId, isPass, store, seconds, settled, claimed } = campaignOf(player);
  player.push(ProtoDef.onHangUpInfo, {
    mainLineId,
    hangUpId,
    maxHangId,
    isPass,
    rewardExpTime: settled,
    accumulateRewards: whole(store),
    accumulateSeconds: Math.floor(seconds),
    thresholdRewState: claimed.map(id => ({ id, state: CLAIMED })),
  });
}

function moveTo(player: Player, stage: number): null {
  stageOf(stage);
  const campaign = settle(player);
  if (stage > campaign.mainLineId) refuse(Refusal.NotReached);
  campaign.hangUpId = stage;
  campaign.maxHangId = Math.max(campaign.maxHangId, stage);
  player.push(ProtoDef.onHangUp, {});
  pushState(player);
  return null;
}

/** From this chapter on a boss brings a totem, and begins with the energy for its skill. */
const STRONG_BOSS_CHAPTER = 4;

export function enemyOf(stage: number): Camp {
  const { mons } = stageOf(stage);
  const camp = monstersOf(mons);
  const hasBoss = tables.MonsterGroupCfg.get(mons)?.type === FormatType.Boss2;
  if (!hasBoss || chapterOf(stage) < STRONG_BOSS_CHAPTER) return camp;
  const seats = camp.seats.map(seat => (seat.slot === BACK_BOSS_SLOT ? { ...seat, energy: FULL } : seat));
  return { ...camp, seats, totem: { id: isLord(stage) ? Totem.Owl : Totem.Quillback, activeLv: 1, passives: [] } };
}

/** Opens the stage after a frontier that is won, also one that was added since. */
function openNext(campaign: Campaign): void {
  const next = stageAfter(campaign.mainLineId);
  if (campaign.isPass && tables.MainLineCfg.has(next)) Object.assign(campaign, { mainLineId: next, isPass: false });
}

/** Fights on the frontier, unless the last stage is won. */
function advance(player: Player): null {
  const campaign = campaignOf(player);
  const { mainLineId: stage } = campaign;
  const { openLel, reward: prize } = stageOf(stage);
  if (campaign.isPass) refuse(Refusal.Received);
  if (roleOf(player).level < openLel) refuse(Refusal.Level);
  const battle = fight(player, {
    type: BattleType.Main,
    formation: FormationType.THRESHOLD_ATK,
    enemy: enemyOf(stage),
  });
  sendFight(player, battle, [RewardType.THRESHOLD_Pass, battle.isWon ? prize : []]);
  if (battle.isWon) {
    settle(player);
    Object.assign(campaign, { hangUpId: stage, maxHangId: stage, isPass: true });
    openNext(campaign);
  }
  pushState(player);
  return null;
}

function claim(player: Player, id: number): null {
  const { mainLineId, isPass, claimed } = campaignOf(player);
  const row = [...tables.CustomrRewardCfg.values()].find(row => row.id === id) ?? refuse(Refusal.BadRequest);
  if (id > mainLineId || (id === mainLineId && !isPass)) refuse(Refusal.NotReached);
  if (claimed.includes(id)) refuse(Refusal.Received);
  claimed.push(id);
  player.push(ProtoDef.ThresholdRewRecResp, { thresholdRewState: { id, state: CLAIMED } });
  reward(player, PLAIN, row.reward);
  return null;
}

// --- Others on the way ---------------------------------------------------------------------------

const describe = (player: Player) => {
  const { rid, nick, level, head, headFrame } = briefOf(player);
  return { rid, head, headFrame, level, name: nick, value: frontierOf(player) };
};

/** The bits of a `relationship`. */
const FRIEND = 1;
const GUILDMATE = 2;

function companions(player: Player, chapId: number): ResponseOf<ProtoDef.ThresholdChapListResp> {
  const friends = friendsOf(player);
  const guildmates = guildmatesOf(player);
  const list = [...new Set([...friends, ...guildmates])].map(other => ({
    ...describe(other),
    relationship: (friends.includes(other) ? FRIEND : 0) + (guildmates.includes(other) ? GUILDMATE : 0),
  }));
  return { chapId, list: list.filter(({ value }) => chapterOf(value) === chapId) };
}

const RANKED = 50;

function ranking({ game, record }: Player): ResponseOf<ProtoDef.getRankItemsReq> {
  const all = rankPlayers(game.everybody(record.serverId), frontierOf);
  const items = all.slice(0, RANKED).map(({ player, rank }) => ({
    ...describe(player),
    rank,
    // The client shows the stage before `value`, and would step back once more for a passed one.
    isPass: false,
  }));
  return { items };
}

export const campaign: Feature = {
  answers: {
    [ProtoDef.onHangUp]: (player, { mainLineId }) => moveTo(player, mainLineId),
    [ProtoDef.onHangUpGiveCoin]: collect,
    [ProtoDef.onHangUpFight]: advance,
    [ProtoDef.getRankItemsReq]: ranking,
    [ProtoDef.ThresholdRewRecResp]: (player, { id }) => claim(player, id),
    [ProtoDef.ThresholdChapListResp]: (player, { chapId }) => companions(player, chapId),
  },
  commands: { thReward: withNumbers(idleFor) },
  enter(player) {
    openNext(campaignOf(player));
    pushState(player);
  },
};

export default campaign;

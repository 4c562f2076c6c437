import { beforeAll, expect, test } from 'vitest';
import { LoadCtrl } from '#client/LoadCtrl';
import type { AView } from '#core/base/AView';
import { TimeUtils } from '#core/utils/TimeUtils';
import { Label, type Node, RichText } from '#engine';
import { ProtoDef } from '#enums/ProtoDef';
import { DAY, HOUR, MINUTE } from '#enums/time';
import { compareResting, linesOf } from '../lostAnswers/appearance';
import { type Entrance, entrances, open, topScreen } from '../lostAnswers/entrances';
import { prepare } from '../lostAnswers/prepare';
import { TestSocket } from '../quiet/TestSocket';
import * as game from '../quietGame';
import { shareScreens } from '../shareScreens';

/** The number of test files in this folder. */
const SHARDS = 2;
/** "3天 04:05:06", "04:05" as hours and minutes, or "30秒". */
const TIME = /(?:(\d+)天\s*)?(\d+):(\d+)(?::(\d+))?|(\d+)秒/;
/** The requests that screens send without a tap, after they have opened. */
const REQUESTS: Record<string, ProtoDef[]> = {
  EMengDiGong: [ProtoDef.onTeamsInfo],
  GuildBattle: [ProtoDef.BattleInfoReq_128033],
  GuildExplore: [ProtoDef.TreasureInfoReq],
  GuildExploreBossList: [ProtoDef.TreasureInfoReq],
  MidaTouch: [ProtoDef.GildingDataResp],
  MidaTouchView: [ProtoDef.GildingDataResp],
  TeamCopyView: [ProtoDef.onTeamsInfo],
};
/** Screens that go on showing what has ended until they are opened again. */
const LASTING = [
  'JJCCrossMainView',
  'JJCTeamMain',
  'TriggerGiftMain',
  'TriggerGiftView',
  'WorldBoss',
  'WorldBossMainView',
];
/** Until all times have arrived and faded in. */
const SETTLING_MS = 1200;
/** The screen is opened so long before the end, when what else happens at a jump of the clock is over. */
const AHEAD = 10;
const AFTER_END_MS = 5000;
/** So long a screen is left alone. */
const WATCHING_MS = 11_000;

/** The cross-server arena and the blood temple are open then. */
const BEGIN = 'sat 12:00';
/** When the last new player began. */
let start = 0;
let players = 0;

/** One test for each entrance of a shard. */
export function testScreens(shard: number): void {
  const screens = shareScreens(
    entrances().filter(({ choose }) => !choose),
    shard,
    SHARDS,
  );
  beforeAll(beginAnew);
  test.for(screens)('$name requests nothing by itself, and is up to date when its time is over', async entrance => {
    const { requests, toasts, outdated } = await passEnds(entrance);
    expect([requests, toasts]).toEqual([(REQUESTS[entrance.name] ?? []).map(id => ProtoDef[id]), []]);
    if (LASTING.includes(entrance.name)) expect(outdated, 'it is up to date: take it off LASTING').not.toEqual([]);
    else expect(outdated, 'these lines are out of date (-)').toEqual([]);
  });
}

/** The clock only goes forward, so what has run out comes back only to a new player, at the same hour of the week. */
async function beginAnew(): Promise<void> {
  await game.setTime(BEGIN);
  const account = `watcher${++players}`;
  await useUp(account);
  await game.enterAs(account);
  await prepare();
  start = game.server.game.now;
}

/** Uses some of what comes back with time. */
async function useUp(account: string): Promise<void> {
  const { client, player } = await game.joinAs(account);
  await client.ask(ProtoDef.SummonNormalHero, { count: 1 });
  await client.ask(ProtoDef.SummonHighHero, { count: 1 });
  await client.ask(ProtoDef.TreasureSearchReq);
  for (let i = 0; i < 2; i++) await client.ask(ProtoDef.TreasureBossFightReq, { rid: player.rid });
}

interface Watched {
  requests: string[];
  toasts: string[];
  /** How the screen differs from itself opened anew. */
  outdated: string[];
}

/** What the client requests and shows while a screen is only looked at and its countdowns end. */
async function passEnds(entrance: Entrance): Promise<Watched> {
  if (LoadCtrl.view || game.server.game.now > start + HOUR) await beginAnew();
  const requests = new Set<string>();
  const toasts: string[] = [];
  const outdated: string[] = [];
  const watch = async (ms: number, until = 0) => {
    const before = [TestSocket.sent.length, game.toasts.length];
    if (until > game.server.game.now) await game.setTime(until);
    await game.pass(ms);
    for (const { id } of TestSocket.sent.slice(before[0])) if (id !== ProtoDef.onHeartbeat) requests.add(ProtoDef[id]);
    toasts.push(...game.toasts.slice(before[1]));
  };
  const screen = await open(entrance);
  await game.pass(SETTLING_MS);
  await watch(WATCHING_MS);
  const first = start;
  for (const end of screen ? await endsOn(screen) : []) {
    const seconds = end - first;
    if (game.server.game.now > start + seconds - AHEAD) await beginAnew();
    await game.setTime(Math.max(game.server.game.now, start + seconds - AHEAD));
    await game.pass(3000);
    await open(entrance);
    await watch(AFTER_END_MS, start + seconds + 1);
    const left = look();
    await open(entrance);
    await game.pass(SETTLING_MS);
    const anew = look();
    await game.pass(SETTLING_MS);
    outdated.push(...compareResting(left, anew, look()));
  }
  return { requests: [...requests], toasts, outdated };
}

const look = (): string[] => linesOf(topScreen()!);

const textOf = (node: Node): string => {
  if (node instanceof Label) return node.text;
  return node instanceof RichText ? node.content : '';
};

/** The seconds that each text shows. */
function timesOn(view: AView): Map<Node, number> {
  const times = new Map<Node, number>();
  for (const node of game.shownNodes(view)) {
    const match = TIME.exec(textOf(node));
    if (!match) continue;
    const [days, hours, minutes, seconds, alone] = match.slice(1).map(part => Number(part ?? 0));
    times.set(node, days * DAY + hours * HOUR + minutes * MINUTE + seconds + alone);
  }
  return times;
}

/**
 * When the countdowns of a screen end, by the server's clock, in order. Those that end together count once, and midnight
 * not at all: then every open screen asks for the new day's data.
 */
async function endsOn(view: AView): Promise<number[]> {
  const before = timesOn(view);
  const { now } = game.server.game;
  await game.skipTime(MINUTE);
  const passed = game.server.game.now - now;
  const ends: number[] = [];
  for (const [node, seconds] of timesOn(view)) {
    const left = before.get(node) ?? 0;
    const end = now + left;
    const counts = Math.abs(left - seconds - passed) <= 2;
    if (counts && !isMidnight(end) && !ends.some(other => Math.abs(other - end) < 3)) ends.push(end);
  }
  return ends.sort((a, b) => a - b);
}

const isMidnight = (seconds: number): boolean => !TimeUtils.isSameDay2(seconds - 3, seconds + 3);

import { beforeAll, expect, test } from 'vitest';
import { LoadCtrl } from '#client/LoadCtrl';
import type { AView } from '#core/base/AView';
import { Label, type Node, RichText } from '#engine';
import { DAY, HOUR, MINUTE } from '#enums/time';
import { compareResting, linesOf } from '../lostAnswers/appearance';
import { type Entrance, entrances, open, topScreen } from '../lostAnswers/entrances';
import { prepare } from '../lostAnswers/prepare';
import { CONNECTION_ENDED } from '../quiet/errors';
import * as game from '../quietGame';
import { shareScreens } from '../shareScreens';

/** The number of test files in this folder. */
const SHARDS = 4;
/** "3天 04:05:06", "04:05" as hours and minutes, or "30秒". */
const TIME = /(?:(\d+)天\s*)?(\d+):(\d+)(?::(\d+))?|(\d+)秒/;
const LEFT_OUT = [
  // A page of a window that goes on to the next gift.
  'TriggerGiftView',
  // Tabs of ended activities stay, and say so when they are chosen.
  'Activity',
];
/** The shopkeeper greets only at first. */
const GREETING = /^img_welcome\//;
/** A screen that says so needs no other change. */
const SAYS_SO = /活动已结束|已过期/;
/** Until all times have arrived and faded in. */
const SETTLING_MS = 1200;
/** The screen is opened so long before the end, when what else happens at a jump of the clock is over. */
const AHEAD = 10;
/** Lists of other players repeat their requests every 10 s. */
const AFTER_END_MS = 12_000;

/** The cross-server arena and the blood temple are open then. */
const BEGIN = process.env.BEGIN ?? 'sat 12:00';
/** When the last new player began. */
let start = 0;
let players = 0;

/** One test for each entrance of a shard. */
export function testScreens(shard: number): void {
  const isActivity = (name: string) => name.startsWith('activity ');
  const counting = entrances().filter(({ name, choose }) => !choose && !isActivity(name) && !LEFT_OUT.includes(name));
  const screens = shareScreens(counting, shard, SHARDS);
  beforeAll(beginAnew);
  test.for(screens)('$name follows its countdowns', async entrance => {
    expect(await frozenCountdowns(entrance)).toEqual([]);
  });
}

/** The clock only goes forward, so what has run out comes back only to a new player, at the same hour of the week. */
async function beginAnew(): Promise<void> {
  await game.setTime(BEGIN);
  await game.enterAs(`watcher${++players}`);
  await prepare();
  start = game.server.game.now;
}

/** The countdowns at whose end the open screen differs from the same screen opened anew, with what differs. */
export async function frozenCountdowns(entrance: Entrance): Promise<string[]> {
  if (LoadCtrl.view || game.server.game.now > start + HOUR) await beginAnew();
  const screen = await open(entrance);
  const faults: string[] = [];
  if (!screen) return faults;
  const first = start;
  for (const [path, end] of await endsOn(screen)) {
    const lines = await passEnd(entrance, end - first);
    if (lines.length) faults.push(`${path} after ${end - first} s: ${lines.join(' | ')}`);
  }
  game.takeErrors(CONNECTION_ENDED);
  return faults;
}

const textOf = (node: Node): string => {
  if (node instanceof Label) return node.text;
  return node instanceof RichText ? node.content : '';
};
const pathOf = (node: Node): string => `${node.parent?.name}/${node.name}`;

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

/** When the countdowns of a screen end, by the server's clock. Those that end together count once. */
async function endsOn(view: AView): Promise<[path: string, end: number][]> {
  await game.pass(SETTLING_MS);
  const before = timesOn(view);
  const { now } = game.server.game;
  await game.skipTime(MINUTE);
  const passed = game.server.game.now - now;
  const ends: [string, number][] = [];
  for (const [node, seconds] of timesOn(view)) {
    const end = now + (before.get(node) ?? 0);
    const counts = Math.abs((before.get(node) ?? 0) - seconds - passed) <= 2;
    if (counts && !ends.some(([, other]) => Math.abs(other - end) < 3)) ends.push([pathOf(node), end]);
  }
  return ends;
}

async function passEnd(entrance: Entrance, seconds: number): Promise<string[]> {
  await beginAnew();
  const end = start + seconds;
  const { now } = game.server.game;
  if (end - AHEAD > now) await game.setTime(end - AHEAD);
  await game.pass(3000);
  const view = await open(entrance);
  if (!view) return [];
  const toasts = game.toasts.length;
  await game.setTime(Math.max(game.server.game.now, end + 1));
  await game.pass(AFTER_END_MS);
  // Some close, or lead on.
  const told = game.toasts.slice(toasts).map(toast => `toast: ${toast}`);
  if (told.length || view.destroyed || topScreen() !== view) return told;
  const shown = look(view);
  if (shown.some(line => SAYS_SO.test(line))) return [];
  const anew = await lookAnew(entrance, view);
  const again = await lookAnew(entrance, view);
  return anew && again ? compareResting(shown, anew, again) : [];
}

/** Undefined if it opens no more. */
async function lookAnew(entrance: Entrance, before: AView): Promise<string[] | undefined> {
  const view = await open(entrance);
  await game.pass(SETTLING_MS);
  return view?.constructor === before.constructor ? look(view) : undefined;
}

/** What a view shows, and when its countdowns end. */
function look(view: AView): string[] {
  const { now } = game.server.game;
  const ends = [...timesOn(view)].map(([node, left]) => `${pathOf(node)}:ends ${Math.round((now + left) / MINUTE)}`);
  return [...linesOf(view), ...ends].filter(line => !GREETING.test(line));
}

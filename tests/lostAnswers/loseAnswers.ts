import { afterAll, beforeAll, expect, test } from 'vitest';
import { InfoDialog } from '#app/components/pop/InfoDialog';
import { BattleSetView } from '#app/view/battleSet/BattleSetView';
import { LoadCtrl } from '#client/LoadCtrl';
import { AView } from '#core/base/AView';
import { ViewMgr } from '#core/view/ViewMgr';
import type { Node } from '#engine';
import { ProtoDef } from '#enums/ProtoDef';
import { buttonsOf, canTap } from '../buttons';
import { CONNECTION_ENDED } from '../quiet/errors';
import { LINE_UPS, TestSocket } from '../quiet/TestSocket';
import * as game from '../quietGame';
import { hasChanged, repeatChance, restore, type Saved, save } from '../serverState';
import { compareResting, linesOf } from './appearance';
import { type Entrance, entrances, open, topScreen } from './entrances';
import { prepare } from './prepare';
import { saveTried, type Tried } from './total';

/** The number of test files in this folder. They share the screens, and run side by side. */
const SHARDS = 8;
const SCREEN_TIMEOUT_MS = 300_000;
/** Opened from a list, whose first cell is another piece afterwards. */
const OTHER_ITEM = ['EquipTips', 'WarSpiritTips'];
const AFTER_TAP_MS = 100;
const DIALOG_MS = 400;
/** The wheel of the wishing pool turns this long before it shows new prizes. */
const AFTER_RECONNECT_MS = 2500;

/** A button, and the tap that leads to it from the newly opened screen: on a tab, or on what opens a window. */
interface Place {
  path: string;
  via?: string;
}

const tried: Tried = { screens: 0, buttons: 0, changes: 0 };
/** Buttons by the class of their screen: several functions open the same one. */
const known = new Set<string>();

/** One test for each entrance of a shard. */
export function testScreens(shard: number): void {
  const wanted = entrances().filter((_, index) => index % SHARDS === shard - 1);
  if (!wanted.length) {
    test.skip('no wanted screen is in this shard');
    return;
  }
  game.useGame();
  // The blood temple and the lucky quiz are open then.
  beforeAll(() => game.setTime('sat 12:00'));
  test.for(wanted)('$name shows the truth after a lost answer', { timeout: SCREEN_TIMEOUT_MS }, async entrance => {
    expect(await staleButtons(entrance)).toEqual([]);
  });
  afterAll(() => saveTried(String(shard), tried));
}

/** The buttons after whose lost answer the screen differs from the same screen opened anew, with what differs. */
export async function staleButtons(entrance: Entrance): Promise<string[]> {
  await prepare();
  const faults: string[] = [];
  let view = await open(entrance);
  if (!view) return [];
  tried.screens++;
  const places: Place[] = [...buttonsOf(view, true).keys()].map(path => ({ path }));
  for (const place of places) {
    if (!view || topScreen() !== view || !buttonsOf(view, true).has(place.path)) view = await reach(entrance, place);
    const button = view && buttonsOf(view, true).get(place.path);
    if (!view || !button || isKnown(button, place.path)) continue;
    tried.buttons++;
    const saved = save();
    const requests = await tapDeaf(button, saved);
    if (!requests) {
      if (entrance.isJump || topScreen() === view) places.push(...newPlaces(place, places));
      continue;
    }
    tried.changes++;
    await loseConnection();
    if (!(await differences(entrance, place, view)).length) continue;
    // Some remain after an answer that arrives, too: the tap was a choice of the player.
    const lost = await tryAgain(entrance, place, saved, loseConnection);
    const answered = await tryAgain(entrance, place, saved, hear);
    const stale = lost.filter(line => !answered.includes(line));
    if (stale.length) faults.push(`${place.via ?? ''} ${place.path} (${requests}): ${stale.join(' | ')}`);
  }
  // A button may have logged out, or begun a battle that the next screen closed.
  game.takeErrors(CONNECTION_ENDED);
  game.takeErrors(/未生成战斗界面/);
  return faults;
}

function isKnown(button: Node, path: string): boolean {
  let owner = button;
  while (owner.parent && !(owner instanceof AView)) owner = owner.parent;
  const key = `${owner.constructor.name} ${path}`;
  const isKnown = known.has(key);
  known.add(key);
  return isKnown;
}

/** What a tap has brought to sight. */
function newPlaces({ path, via }: Place, places: readonly Place[]): Place[] {
  const top = topScreen();
  if (!top || via || isQuestion(top) || OTHER_ITEM.includes(top.constructor.name)) return [];
  const added = [...buttonsOf(top, true).keys()].filter(other => !places.some(place => place.path === other));
  return added.map(other => ({ path: other, via: path }));
}

/** Opens the screen, and goes where the button is. */
async function reach(entrance: Entrance, { via }: Place): Promise<AView | undefined> {
  const view = await open(entrance);
  if (!via) return view;
  const button = view && buttonsOf(view, true).get(via);
  if (!button) return undefined;
  game.tapAt(game.middleOf(button));
  await game.pass(DIALOG_MS);
  return topScreen();
}

async function tryAgain(entrance: Entrance, place: Place, saved: Saved, then: () => Promise<void>): Promise<string[]> {
  await restore(saved);
  const view = await reach(entrance, place);
  const button = view && buttonsOf(view, true).get(place.path);
  if (!button) return [];
  // Idle heroes draw, too.
  repeatChance();
  if (await tapDeaf(button, saved)) await then();
  return differences(entrance, place, view);
}

/** How the view differs from the same screen opened anew. */
async function differences(entrance: Entrance, place: Place, view: AView): Promise<string[]> {
  for (let top = ViewMgr.view; top && top !== view && !view.destroyed; top = ViewMgr.view) {
    ViewMgr.history(top);
    if (ViewMgr.view === top) break;
  }
  await game.pass(DIALOG_MS);
  if (view.destroyed || topScreen() !== view) return [];
  const shown = linesOf(view);
  const anew = await reach(entrance, place);
  if (anew?.constructor !== view.constructor) return [];
  const now = linesOf(anew);
  if (now.join() === shown.join()) return [];
  const again = await reach(entrance, place);
  return compareResting(shown, now, again ? linesOf(again) : []);
}

// --- Taps and answers ------------------------------------------------------------------------

/** A question about the cost, or the line-up for a fight, belongs to the button that opens it. */
const isQuestion = (view: AView): boolean => view instanceof InfoDialog || view instanceof BattleSetView;

function answerOf(view: AView | null): Node | undefined {
  if (view instanceof InfoDialog) return view.sureBtn;
  return view instanceof BattleSetView ? view.btnFight : undefined;
}

/** Taps a button, and confirms what it asks. If the server has changed anything, its answers stay unheard. */
async function tapDeaf(button: Node, saved: Saved): Promise<string | undefined> {
  const requests = await tapOnce(button, saved);
  const question = topScreen();
  if (requests || !question || question.contains(button)) return requests;
  await game.pass(DIALOG_MS);
  const answer = answerOf(question);
  return answer && canTap(answer) ? tapOnce(answer, saved) : undefined;
}

/** The names of the requests that changed something on the server. */
async function tapOnce(button: Node, saved: Saved): Promise<string | undefined> {
  const first = TestSocket.sent.length;
  TestSocket.isDeaf = true;
  game.tapAt(game.middleOf(button));
  await game.pass(AFTER_TAP_MS);
  const requests = TestSocket.sent.slice(first).filter(({ id }) => !LINE_UPS.has(id));
  if (requests.length && hasChanged(saved)) return requests.map(({ id }) => ProtoDef[id]).join();
  await hear();
  return undefined;
}

async function hear(): Promise<void> {
  TestSocket.deliver();
  await game.pass(AFTER_TAP_MS);
}

async function loseConnection(): Promise<void> {
  game.server.game.drop();
  await game.pass(AFTER_TAP_MS);
  TestSocket.isDeaf = false;
  await game.until(() => LoadCtrl.view || game.me().connection, 30_000);
  await game.pass(AFTER_RECONNECT_MS);
  game.takeErrors(CONNECTION_ENDED);
}

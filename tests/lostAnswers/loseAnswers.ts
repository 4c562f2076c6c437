import { afterAll, beforeAll, expect, test } from 'vitest';
import { InfoDialog } from '#app/components/pop/InfoDialog';
import { BattleSetView } from '#app/view/battleSet/BattleSetView';
import { HeroResolveTips } from '#app/view/hero/HeroResolveTips';
import { LoadCtrl } from '#client/LoadCtrl';
import type { AView } from '#core/base/AView';
import { RequestGuard } from '#core/net/RequestGuard';
import { R } from '#core/R';
import { isFull, modeOf } from '#core/view/modes';
import { ViewMgr } from '#core/view/ViewMgr';
import { type Node, Skeleton } from '#engine';
import { ProtoDef } from '#enums/ProtoDef';
import { buttonAt, buttonsOf, canTap, ownerOf } from '../buttons';
import { CONNECTION_ENDED } from '../quiet/errors';
import { LINE_UPS, TestSocket } from '../quiet/TestSocket';
import * as game from '../quietGame';
import { beginAlike, hasChanged, repeatChance, restore, type Saved, save } from '../serverState';
import { shareScreens } from '../shareScreens';
import { compareResting, linesOf } from './appearance';
import { type Entrance, entrances, open, topScreen } from './entrances';
import { prepare } from './prepare';
import { saveTried, type Tried } from './total';

/** The number of test files in this folder. */
const SHARDS = 8;
/** Opened from a list, whose first cell is another piece afterwards. */
const OTHER_ITEM = ['EquipTips', 'WarSpiritTips'];
/** Where a closed screen leads back to. The jumps open its buildings. */
const CITY = 'MainCity';
/** Stands for what a view shows once it has closed. */
const CLOSED = 'closed';
const AFTER_TAP_MS = 100;
/** The longest effect that a screen waits for before it sends its request. */
const EFFECT_MS = 2000;
const DIALOG_MS = 400;
/** The wheel of the wishing pool turns this long before it shows new prizes. */
const AFTER_RECONNECT_MS = 2500;
/** Until friends have returned the hearts that the tap gave them. */
const AFTERMATH_MS = 3000;

/** A button, and the tap that leads to it from the newly opened screen: on a tab, or on what opens a window. */
interface Place {
  path: string;
  via?: string;
  /** Tells the button from those of other screens. */
  key: string;
}

/** An open screen, and the view to which taps have led from there. */
interface Visit {
  screen?: AView;
  view?: AView;
}

const tried: Omit<Tried, 'guarded'> = { screens: 0, choices: 0, buttons: 0, changes: 0, requests: [] };
/** Buttons by the class of their screen: several functions open the same one. */
const known = new Set<string>();

/** One test for each entrance of a shard. */
export function testScreens(shard: number): void {
  const screens = shareScreens(entrances(), shard, SHARDS);
  beforeAll(async () => {
    // The blood temple and the lucky quiz are open then.
    await game.setTime('sat 12:00');
    // A new account has its first offers, and the old one shows up in towers and rankings.
    await game.enterAs('player');
  });
  test.for(screens)('$name shows the truth after a lost answer', async entrance => {
    expect(await staleButtons(entrance)).toEqual([]);
  });
  afterAll(() => {
    const ids = Object.values(ProtoDef).filter(id => typeof id === 'number');
    const guarded = ids.filter(RequestGuard.isPaying).map(id => ProtoDef[id]);
    saveTried(String(shard), { ...tried, guarded });
  });
}

/** The buttons after whose lost answer the screen differs from the same screen opened anew, with what differs. */
export async function staleButtons(entrance: Entrance): Promise<string[]> {
  await beginAlike(prepare);
  if (entrance.prepare) {
    ViewMgr.close(true);
    await entrance.prepare();
    await restore(save());
  }
  const faults: string[] = [];
  const begun = save();
  const screen = await openFilled(entrance);
  if (!screen) return [];
  const visit: Visit = { screen, view: screen };
  tried.screens++;
  if (entrance.choose) tried.choices++;
  const before = tried.changes;
  const places = entrance.button ? [{ path: entrance.button, key: '' }] : placesOn(screen);
  for (const place of places) {
    if (!entrance.choose && known.has(place.key)) continue;
    // The same choice can be made again.
    if (entrance.choose && hasChanged(begun)) await restore(begun);
    const button = await find(visit, entrance, place);
    const { view } = visit;
    if (!view || !button) continue;
    known.add(place.key);
    tried.buttons++;
    const saved = save();
    const requests = await tapDeaf(button, saved, entrance.effectMs);
    if (!requests) {
      if (!entrance.choose && (entrance.isJump || topScreen() === view)) places.push(...newPlaces(place, places));
      continue;
    }
    tried.changes++;
    await loseConnection();
    const first = await differences(entrance, place, view);
    if (entrance.hasChoices && (await offersSpent(entrance, place, saved)))
      faults.push(`${place.path} (${requests}): after its answer, the same tap is refused`);
    // A window may close without knowing whether its request was carried out. An answer closes no page.
    const isCurrent = first.every(line => line === CLOSED);
    if (isCurrent && (first.length > 0 || isFull(modeOf(view)))) continue;
    const stale = await staleLines(entrance, place, saved, !isCurrent);
    if (stale.length) faults.push(`${place.via ?? ''} ${place.path} (${requests}): ${stale.join(' | ')}`);
  }
  if (entrance.choose && tried.changes === before) faults.push('nothing on the filled screen changes anything');
  // A button may have logged out, or begun a battle that the next screen closed.
  game.takeErrors(CONNECTION_ENDED);
  game.takeErrors(/未生成战斗界面/);
  return faults;
}

/** What a lost answer leaves behind, and one that arrives does not. */
async function staleLines(entrance: Entrance, place: Place, saved: Saved, isDifferent: boolean): Promise<string[]> {
  const answered = await tryAgain(entrance, place, saved, hear);
  const lost = isDifferent ? await tryAgain(entrance, place, saved, loseConnection) : [];
  // What differs after an answer, too, was a choice of the player.
  const isChoice = (line: string) => entrance.hasChoices !== false && answered.includes(line);
  const stale = lost.filter(line => line !== CLOSED && !isChoice(line));
  return answered.includes(CLOSED) && !lost.includes(CLOSED) ? [...stale, 'is still open'] : stale;
}

const placesOn = (view: AView, via?: string): Place[] =>
  [...buttonsOf(view, true)].map(([path, button]) => ({ path, via, key: `${ownerOf(button)} ${path}` }));

/** What a tap has brought to sight. */
function newPlaces({ path, via }: Place, places: readonly Place[]): Place[] {
  const top = topScreen();
  if (!top || via || isQuestion(top) || [CITY, ...OTHER_ITEM].includes(top.constructor.name)) return [];
  return placesOn(top, path).filter(added => !places.some(place => place.path === added.path));
}

const buttonOf = (view: AView | undefined, { path }: Place, { button }: Entrance): Node | undefined =>
  button ? game.findAll(button).findLast(canTap) : view && buttonAt(view, path, true);

/** Goes on from where the last tap has led, if it can: opening the screen anew takes longest. */
async function find(visit: Visit, entrance: Entrance, place: Place): Promise<Node | undefined> {
  if (!entrance.choose) {
    const shown = topScreen() === visit.view ? buttonOf(visit.view, place, entrance) : undefined;
    if (shown) return shown;
    if (visit.screen && uncover(visit.screen)) {
      visit.view = await follow(visit.screen, place);
      const button = buttonOf(visit.view, place, entrance);
      if (button) return button;
    }
  }
  visit.screen = await openFilled(entrance);
  visit.view = visit.screen && (await follow(visit.screen, place));
  return buttonOf(visit.view, place, entrance);
}

/** Closes what covers a view. False if that does not lead back to it. */
function uncover(view: AView): boolean {
  for (let top = ViewMgr.view; top && top !== view && !view.destroyed; top = ViewMgr.view) {
    ViewMgr.history(top);
    if (ViewMgr.view === top) break;
  }
  return !view.destroyed && topScreen() === view;
}

/** Opens the screen, and makes the choices that its buttons need. */
async function openFilled(entrance: Entrance): Promise<AView | undefined> {
  const screen = await open(entrance);
  await entrance.choose?.();
  return screen && topScreen();
}

/** Opens the screen, and goes where the button is. */
async function reach(entrance: Entrance, place: Place): Promise<AView | undefined> {
  const screen = await open(entrance);
  return screen && follow(screen, place);
}

/** Goes from the screen where the button is. */
async function follow(screen: AView, { via }: Place): Promise<AView | undefined> {
  if (!via) return screen;
  const button = buttonAt(screen, via, true);
  if (!button) return undefined;
  game.tapAt(game.middleOf(button));
  await game.pass(DIALOG_MS);
  return topScreen();
}

async function tryAgain(entrance: Entrance, place: Place, saved: Saved, then: () => Promise<void>): Promise<string[]> {
  await restore(saved);
  const screen = await openFilled(entrance);
  const view = screen && (await follow(screen, place));
  const button = buttonOf(view, place, entrance);
  if (!view || !button) return [];
  // Idle heroes draw, too.
  repeatChance();
  if (await tapDeaf(button, saved, entrance.effectMs)) await then();
  await game.pass(AFTERMATH_MS);
  return differences(entrance, place, view);
}

/** Whether a button that was answered sends a request that is refused: what was spent is still chosen. */
async function offersSpent(entrance: Entrance, place: Place, saved: Saved): Promise<boolean> {
  await restore(saved);
  const view = await openFilled(entrance);
  const button = buttonOf(view, place, entrance);
  if (!view || !button) return false;
  await tapDeaf(button, saved, entrance.effectMs);
  await hear();
  await game.pass(AFTERMATH_MS);
  uncover(view);
  await game.pass(DIALOG_MS);
  const again = view.destroyed ? undefined : buttonOf(view, place, entrance);
  if (!again) return false;
  const first = TestSocket.sent.length;
  const isAccepted = await tapDeaf(again, save(), entrance.effectMs);
  await hear();
  return !isAccepted && TestSocket.sent.slice(first).some(({ id }) => RequestGuard.isPaying(id));
}

/** How the view, or what lies below it if it has closed, differs from the same screen opened anew. */
async function differences(entrance: Entrance, place: Place, view: AView): Promise<string[]> {
  uncover(view);
  await game.pass(DIALOG_MS);
  if (!view.destroyed) return topScreen() === view ? compareAnew(view, () => reach(entrance, place)) : [];
  const below = place.via ? topScreen() : undefined;
  return [CLOSED, ...(below ? await compareAnew(below, () => open(entrance)) : [])];
}

async function compareAnew(view: AView, reopen: () => Promise<AView | undefined>): Promise<string[]> {
  const shown = linesOf(view);
  const anew = await reopen();
  if (anew?.constructor !== view.constructor) return [];
  const now = linesOf(anew);
  if (now.join() === shown.join()) return [];
  const again = await reopen();
  return compareResting(shown, now, again ? linesOf(again) : []);
}

// --- Taps and answers ------------------------------------------------------------------------

/** A question about the cost, or the line-up for a fight, belongs to the button that opens it. */
const isQuestion = (view: AView): boolean =>
  [InfoDialog, HeroResolveTips, BattleSetView].some(kind => view instanceof kind);

function answerOf(view: AView | null): Node | undefined {
  if (view instanceof InfoDialog) return view.sureBtn;
  if (view instanceof HeroResolveTips) return view.btn_sure;
  return view instanceof BattleSetView ? view.btnFight : undefined;
}

/** Taps a button, and confirms what it asks. If the server has changed anything, its answers stay unheard. */
async function tapDeaf(button: Node, saved: Saved, effectMs = 0): Promise<string | undefined> {
  const requests = await tapOnce(button, saved, effectMs);
  const question = topScreen();
  if (requests || !question || question.contains(button)) return requests;
  await game.pass(DIALOG_MS);
  const answer = answerOf(question);
  return answer && canTap(answer) ? tapDeaf(answer, saved, effectMs) : undefined;
}

/** The names of the requests that changed something on the server. */
async function tapOnce(button: Node, saved: Saved, effectMs: number): Promise<string | undefined> {
  const first = TestSocket.sent.length;
  TestSocket.isDeaf = true;
  const before = playing();
  game.tapAt(game.middleOf(button));
  await game.pass(effectMs || AFTER_TAP_MS);
  // Some send only after an effect.
  const isAnimated = () => TestSocket.sent.length === first && playing().some(effect => !before.includes(effect));
  for (let left = EFFECT_MS; left > 0 && isAnimated(); left -= AFTER_TAP_MS) await game.pass(AFTER_TAP_MS);
  const requests = TestSocket.sent.slice(first).filter(({ id }) => !LINE_UPS.has(id));
  const isChange =
    requests.length > 0 &&
    hasChanged(
      saved,
      requests.some(({ id }) => RequestGuard.isPaying(id)),
    );
  if (isChange) {
    const names = requests.map(({ id }) => ProtoDef[id]);
    tried.requests = [...new Set([...tried.requests, ...names])];
    return names.join();
  }
  await hear();
  return undefined;
}

const playing = (): Node[] =>
  game.shownNodes(R.app.popLayer).filter(node => node instanceof Skeleton && node.isPlaying);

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

import { beforeAll, expect, test } from 'vitest';
import type { AView } from '#core/base/AView';
import { ScreenUpdate } from '#core/view/ScreenUpdate';
import { ViewMgr } from '#core/view/ViewMgr';
import { List, TextInput } from '#engine';
import { Scroller } from '#engine/controls/Scroller';
import { lastButtonAt, lastButtonsOf, ownerOf } from '../buttons';
import { compareResting, linesOf } from '../lostAnswers/appearance';
import { type Entrance, entrances, open, topScreen, untilCurtainOpens } from '../lostAnswers/entrances';
import { prepare } from '../lostAnswers/prepare';
import { CONNECTION_ENDED } from '../quiet/errors';
import * as game from '../quietGame';
import { acceptState, beginAlike, repeatChance, restore, save } from '../serverState';
import { shareScreens } from '../shareScreens';
import { appearanceOf, expectUpToDate, showReturned } from './returns';

/** The number of test files in this folder. */
const SHARDS = 3;
/** Enough for what is drawn by chance, or moves on, to show itself. */
const RESTING_MS = 2500;
const AFTER_TAP_MS = 800;
const RETURNING_MS = 100;
/** Differences that are right. */
const RIGHT = [
  // The shopkeeper speaks now and then.
  /img_welcome\//,
  // Pictures on moving skeletons.
  /add_replace:/,
  // The city lies behind some windows.
  /(bird|leaf)\d:/,
  // Computer players answer the call.
  /^GuildManageView.*btn_recruit/,
  // Each answer of the daily recharge leads back to today.
  /list_days\/\d+\/render/,
  // Other guilds go on attacking.
  /^GuildBattleInfoView.*render\/lbl_/,
  // The answer sorts the board anew.
  /^XuanShangView.*btn_(lock|use1)/,
  // The answer leads back to the current chapter.
  /^GuildRiskView.*btn_left/,
];

/** Buttons that were tapped, by the class of their screen: several functions open the same one. */
const known = new Set<string>();

/** One test for each entrance of a shard. */
export function testScreens(shard: number): void {
  const screens = shareScreens(entrances(), shard, SHARDS);
  beforeAll(async () => {
    await game.setTime('sat 12:00');
    await game.enterAs('player');
  });
  test.for(screens)('$name comes back up to date, and keeps what the player has chosen', async entrance => {
    await beginAlike(prepare);
    const { outdated, lost } = await faultsOf(entrance);
    expectUpToDate(entrance.name, outdated);
    expect(lost).toEqual([]);
  });
}

interface Faults {
  /** What the screen doesn't bring up to date when it comes back. */
  outdated: string[];
  /** What an update changes although nothing has happened. */
  lost: string[];
}

async function faultsOf(entrance: Entrance): Promise<Faults> {
  if (entrance.prepare) {
    await entrance.prepare();
    await restore(save());
  }
  let returned: string[] | undefined;
  if (!entrance.choose) {
    returned = await showReturned(entrance);
    acceptState();
  }
  repeatChance();
  const view = await open(entrance);
  if (!view) return { outdated: [], lost: [] };
  const anew = appearanceOf(view);
  // Replaces sample data by the server's.
  await update();
  if (!isOnTop(view)) return { outdated: [], lost: [] };
  const outdated = returned ? compareResting(returned, anew, appearanceOf(view)) : [];
  return { outdated, lost: await lostChoices(entrance, view) };
}

async function lostChoices(entrance: Entrance, view: AView): Promise<string[]> {
  await entrance.choose?.();
  const faults = await changesByUpdate('');
  if (entrance.choose) return faults;
  let screen: AView | undefined = view;
  const places = [...lastButtonsOf(view)].map(([path, button]) => ({ path, key: `${ownerOf(button)} ${path}` }));
  for (const { path, key } of places) {
    if (known.has(key)) continue;
    let button = screen && (await returnTo(screen)) ? lastButtonAt(screen, path) : undefined;
    if (!button) {
      // An earlier tap has closed it, or led to another tab.
      screen = await open(entrance);
      button = screen && lastButtonAt(screen, path);
    }
    if (!screen || !button) continue;
    known.add(key);
    const before = linesOf(screen).join();
    game.tapAt(game.middleOf(button));
    await game.pass(AFTER_TAP_MS);
    if (isOnTop(screen) && linesOf(screen).join() !== before) faults.push(...(await changesByUpdate(path)));
  }
  // A button may have logged out.
  game.takeErrors(CONNECTION_ENDED);
  return faults;
}

/** Closes what an earlier tap has opened over a screen. False if that has closed itself. */
async function returnTo(screen: AView): Promise<boolean> {
  if (isOnTop(screen)) return true;
  await untilCurtainOpens();
  for (const view of [ViewMgr.view, ...ViewMgr.panels.slice(ViewMgr.panels.indexOf(screen) + 1)]) ViewMgr.history(view);
  await game.pass(RETURNING_MS);
  return isOnTop(screen);
}

const isOnTop = (view: AView): boolean => !view.destroyed && topScreen() === view;

async function update(): Promise<void> {
  ScreenUpdate.ofScreens();
  await game.pass(RESTING_MS);
}

async function changesByUpdate(tapped: string): Promise<string[]> {
  for (const { scrollBar } of scrollers()) scrollBar.value = Math.round(scrollBar.max / 2);
  await game.pass(RESTING_MS);
  const earlier = look();
  await game.pass(RESTING_MS);
  const before = look();
  const toasts = game.toasts.length;
  await update();
  const told = game.toasts.slice(toasts).map(toast => `toast: ${toast}`);
  return [...compareResting(look(), before, earlier), ...told]
    .map(line => `${tapped} ${line}`)
    .filter(line => !RIGHT.some(pattern => pattern.test(line)));
}

const shown = () => game.shownNodes(topScreen()!);
const scrollers = () => shown().filter(node => node instanceof Scroller);

function look(): string[] {
  const controls = shown().flatMap(node => {
    const name = `${node.parent?.name}/${node.name}`;
    if (node instanceof TextInput) return [`${name}:text ${node.text}`];
    if (!(node instanceof Scroller)) return [];
    const at = `${name}:at ${Math.round(node.scrollBar.value)}`;
    return node instanceof List ? [at, `${name}:selected ${node.selectedIndex}`] : [at];
  });
  const stack = ViewMgr.openViews.map(view => view.constructor.name);
  return [`stack/:${stack}`, ...linesOf(topScreen()!), ...controls];
}

import { expect, test, vi } from 'vitest';
import { InfoDialog } from '#app/components/pop/InfoDialog';
import { LoadResView } from '#app/view/battle/load/LoadResView';
import { LoadCtrl } from '#client/LoadCtrl';
import type { AView } from '#core/base/AView';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { Handler, type Node } from '#engine';
import { ProtoDef } from '#enums/ProtoDef';
import { allScreens, type Screen } from '../allScreens';
import { buttonAt, buttonsOf, canTap } from '../buttons';
import { openings } from '../openings';
import { CONNECTION_ENDED } from '../quiet/errors';
import { settle } from '../quiet/network';
import { TestSocket } from '../quiet/TestSocket';
import * as game from '../quietGame';
import { beginAlike } from '../serverState';
import { shareScreens } from '../shareScreens';

/** The number of test files in this folder. */
const SHARDS = 4;
/** Each tap is meant to count: the hero's level-up, and the operators' test fight. */
const EXEMPT: ReadonlySet<number> = new Set([ProtoDef.onHeroUpgrade, ProtoDef.FightResult]);
/** The operators' tools. Their console gives goods with every tap. */
const TOOLS = ['GMView', 'DemoView'];
const OPENING_MS = 800;
const BETWEEN_TAPS_MS = 100;
const DIALOG_MS = 400;

/** One test for each screen of a shard: every button is tapped twice before the server answers. */
export function testScreens(shard: number): void {
  const ofPlayers = allScreens().filter(({ name }) => !TOOLS.includes(name));
  const screens = shareScreens(ofPlayers, shard, SHARDS);
  test.for(screens)('$name pays once for a double tap', async screen => {
    expect(await paidTwice(screen)).toEqual([]);
  });
}

/** The buttons of a screen that paid twice, each with its request. */
export async function paidTwice(screen: Screen): Promise<string[]> {
  await beginAlike(prepare);
  const faults: string[] = [];
  let view = await open(screen);
  for (const path of buttonsOf(view).keys()) {
    // Most taps leave the screen as it was; it is opened again only where one did not.
    if (ViewMgr.view !== view || !buttonAt(view, path)) view = await open(screen);
    const button = buttonAt(view, path);
    if (!button) continue;
    game.delay('all', Infinity);
    await tapAndConfirm(button);
    await tapAndConfirm(button);
    for (const id of await answerOneByOne()) faults.push(`${path}: ${ProtoDef[id]}`);
  }
  // A button may have logged out.
  game.takeErrors(CONNECTION_ENDED);
  return faults;
}

/** Goods for every second purchase, and another person for the lists of towers and chats. */
async function prepare(): Promise<void> {
  await game.joinAs('guildmate');
  await game.giveRiches();
}

async function open({ name, address }: Screen): Promise<AView> {
  if (LoadCtrl.view) await game.enterAs();
  // A tap may have begun a battle. Like a player, wait until its curtain has opened.
  await game.until(() => !LoadResView.loadView?.isShow);
  ViewMgr.close(true);
  let view: AView | undefined;
  const keep = (opened: AView) => {
    view = opened;
  };
  ViewMgr.popView(new ViewInfo(address, openings()[name]?.()), new Handler(null, keep));
  await game.pass(OPENING_MS);
  return view ?? ViewMgr.view!;
}

/** A question about the cost is part of the purchase: it is confirmed. */
async function tapAndConfirm(button: Node): Promise<void> {
  if (!canTap(button)) return;
  const before = ViewMgr.view;
  game.tapAt(game.middleOf(button));
  await game.pass(BETWEEN_TAPS_MS);
  const dialog = ViewMgr.view;
  if (dialog === before || !(dialog instanceof InfoDialog)) return;
  await game.pass(DIALOG_MS);
  if (canTap(dialog.sureBtn)) game.tapAt(game.middleOf(dialog.sureBtn));
  await game.pass(BETWEEN_TAPS_MS);
}

/** Lets the server answer the held requests. Returns the ids for which it took or gave goods more than once. */
async function answerOneByOne(): Promise<number[]> {
  const stores = [...new Set(game.server.game.stores.values())];
  const spies = stores.flatMap(store => [vi.spyOn(store, 'take'), vi.spyOn(store, 'add')]);
  const changes = () => spies.reduce((sum, { mock }) => sum + mock.calls.length, 0);
  const paid: number[] = [];
  for (const wire of TestSocket.all) {
    for (let before = changes(), id = wire.release(); id; before = changes(), id = wire.release()) {
      await settle();
      if (changes() > before && !EXEMPT.has(id)) paid.push(id);
    }
  }
  for (const spy of spies) spy.mockRestore();
  game.delay('all', 0);
  await game.pass(BETWEEN_TAPS_MS);
  return paid.filter((id, index) => paid.indexOf(id) < index);
}

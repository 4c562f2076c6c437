import { afterEach, expect, test } from 'vitest';
import { GameConst } from '#client/GameConst';
import { R } from '#core/R';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { DESIGN, type Node, stage } from '#engine';
import { hit, listens } from '#engine/input/hit';
import { EEvent } from '#enums/event/EEvent';
import { Channels, postAs } from '../server/game/chat';
import { allScreens, isWanted, type Screen } from './allScreens';
import { openings } from './openings';
import * as game from './quietGame';

game.useGame();

/** The lowest stage has the least room; phones with a notch place some things elsewhere. */
const HEIGHTS = { small: DESIGN.height, tall: 1624 };
const OPENING_MS = 1200;
/** A control counts as covered when others take a tap on its middle and at most of these points, in shares of its size. */
const POINTS = [
  [0.25, 0.25],
  [0.75, 0.25],
  [0.25, 0.75],
  [0.75, 0.75],
];

afterEach(() => resizeTo(HEIGHTS.small));

async function resizeTo(height: number): Promise<void> {
  stage.resize(DESIGN.width, height);
  GameConst.isIphoneX = height / DESIGN.width > 2;
  R.notifyView(EEvent.Resize);
  await game.pass(500);
}

async function open({ name, address }: Screen): Promise<Node | null> {
  ViewMgr.close(true);
  ViewMgr.popView(new ViewInfo(address, openings()[name]?.()));
  await game.pass(OPENING_MS);
  return ViewMgr.view;
}

const isControl = (node: Node): boolean => listens(node, 'click') || listens(node, 'down');

function controlAround(node: Node | null): Node | null {
  let control = node;
  while (control && !isControl(control)) control = control.parent;
  return control;
}

/** The control that takes every tap meant for this one. */
function takerOf(control: Node): Node | null {
  if (!game.coverOf(control)) return null;
  const takers = POINTS.map(([x, y]) => hit(stage, control.toStage(x * control.width, y * control.height)));
  const others = takers.filter(taker => taker && !control.contains(taker) && !taker.contains(control));
  return others.length > POINTS.length / 2 ? controlAround(game.coverOf(control)) : null;
}

/** Whether the player can scroll the control out from under the other one. */
function canScrollAway(control: Node, taker: Node): boolean {
  for (let outer = control.parent; outer && !outer.contains(taker); outer = outer.parent)
    if (outer.clipRect) return true;
  return false;
}

const CLOSES = /close|back/i;
const isCloseButton = (node: Node, root: Node): boolean =>
  CLOSES.test(node.name) || node === (root as unknown as { btnBack?: Node }).btnBack;

/** Locks and the buttons of empty places are meant to take the taps. Of two close buttons either will do. */
const isIntended = (control: Node, taker: Node, root: Node): boolean =>
  /mask|btn_add/i.test(taker.name) || (isCloseButton(control, root) && isCloseButton(taker, root));

function coveredControls(root: Node): string[] {
  const found = new Set<string>();
  for (const control of game.shownNodes(root)) {
    const isGround = control.width >= stage.width;
    if (isGround || !isControl(control) || !game.isInSight(control)) continue;
    const taker = takerOf(control);
    if (!taker || taker === root || !root.contains(taker) || taker.contains(control)) continue;
    if (canScrollAway(control, taker) || isIntended(control, taker, root)) continue;
    found.add(`${game.nameOf(control)} lies under ${game.nameOf(taker)}`);
  }
  return [...found];
}

test('no control covers another one on the main screen and in battle, on small and tall phones', async () => {
  const battle = allScreens().find(({ name }) => name === 'BattleView')!;
  const faults: unknown[] = [];
  // The strip of chat lines grows with them.
  for (const line of ['有人吗', '在的', '一起下地宫']) postAs(game.server.game.computers[0], Channels.World, line);
  for (const [size, height] of Object.entries(HEIGHTS)) {
    await resizeTo(height);
    for (const page of ['英雄', '战役', '背包', '主城']) {
      await game.tap(page);
      await game.pass(OPENING_MS);
      for (const fault of coveredControls(R.app.menu!)) faults.push([size, page, fault]);
    }
    // The sample player has an unread private message.
    expect([game.sees('chat_friend'), game.sees('OnlineRewardIcon')]).toEqual([true, true]);
    for (const fault of coveredControls((await open(battle))!)) faults.push([size, '战斗', fault]);
    expect([game.sees('chat_friend'), game.sees('img_skip')]).toEqual([true, true]);
    await game.closeViews();
  }
  expect(faults).toEqual([]);
});

test('no control of any screen covers another one', async () => {
  const faults: unknown[] = [];
  for (const screen of allScreens().filter(isWanted)) {
    const view = await open(screen);
    if (view) for (const fault of coveredControls(view)) faults.push([screen.name, fault]);
  }
  game.takeErrors();
  expect(faults).toEqual([]);
});

import { afterEach, expect, test } from 'vitest';
import { ATabView } from '#app/components/base/ATabView';
import { BattleView } from '#app/view/battle/BattleView';
import { FunTipsItem } from '#app/view/funTips/FunTipsItem';
import { MainCoinList } from '#app/view/main/MainCoinList';
import { GameConst } from '#client/GameConst';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { covers, DESIGN, Image, Label, type Node, type Rect, stage } from '#engine';
import { Scroller } from '#engine/controls/Scroller';
import { LOWEST_STAGE } from '#engine/host/fit';
import { hit, listens } from '#engine/input/hit';
import { Scene3D } from '#engine/three';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { PopEnum } from '#enums/view';
import { Channels, postAs } from '../server/game/chat';
import { allScreens, isWanted, type Screen } from './allScreens';
import { buttonAt, buttonsOf, laterTabs } from './buttons';
import { entrances, topScreen } from './lostAnswers/entrances';
import { openings } from './openings';
import { shownNodes } from './quiet/screen';
import * as game from './quietGame';

game.useGame();

interface Device {
  height: number;
  /** The window was higher before, like that of a phone that is unfolded. */
  wasTall?: boolean;
  /** How much a camera covers, where the browser tells. */
  covered?: number;
  /** The buttons that a mini-game host lays over the game, in stage units. */
  menu?: Rect;
}

/** The lowest stage has the least room; phones with a notch place some things elsewhere. */
const DEVICES: Record<string, Device> = {
  lowest: { height: LOWEST_STAGE },
  unfolded: { height: LOWEST_STAGE, wasTall: true },
  small: { height: DESIGN.height },
  // A phone of 21:9.
  tallest: { height: 1750 },
  'with a camera': { height: 1556, covered: 113 },
  'small, hosted': { height: DESIGN.height, menu: { x: 554, y: 50, width: 181, height: 67 } },
  'tall, hosted': { height: 1624, menu: { x: 569, y: 92, width: 167, height: 62 } },
  'tablet, hosted': { height: 1000, menu: { x: 658, y: 23, width: 85, height: 32 } },
};
/** Of the main menu. */
const PAGES = ['英雄', '战役', '背包', '公会', '主城'];
const OPENING_MS = 1200;
const TAB_MS = 800;
/** Until what stands still does so. The idle fight begins soon afterwards. */
const SETTLING_MS = 1800;
/** A control counts as covered when others take a tap on its middle and at most of these points, in shares of its size. */
const POINTS = [
  [0.25, 0.25],
  [0.75, 0.25],
  [0.25, 0.75],
  [0.75, 0.75],
];
/** Spots along a scroller, close enough to find the gaps between buttons. */
const STEPS = Array.from({ length: 20 }, (_, i) => (i + 0.5) / 20);

afterEach(() => use(DEVICES.small));

async function use({ height, wasTall = false, covered = 0, menu }: Device): Promise<void> {
  GameConst.client = menu ? GameConst.ClientEnum.Wx : GameConst.ClientEnum.H5;
  stage.topInset = menu ? menu.y + menu.height : covered;
  stage.resize(DESIGN.width, height);
  GameConst.isIphoneX = wasTall || height / DESIGN.width > 2;
  R.notifyView(EEvent.Resize);
  await game.pass(500);
}

async function open({ name, address, isFull }: Screen): Promise<Node | null> {
  ViewMgr.close(true);
  ViewMgr.popView(new ViewInfo(address, openings()[name]?.(), isFull ? PopEnum.Full : PopEnum.Comm));
  await game.pass(OPENING_MS);
  return ViewMgr.view;
}

const isControl = (node: Node): boolean =>
  node.mouseEnabled !== false && (listens(node, 'click') || listens(node, 'down'));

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

/** Whether the scroller itself takes a tap near one of the control's edges, anywhere on the way along which it moves. */
function hasFreeSpot(control: Node, scroller: Scroller): boolean {
  return [0.1, 0.9].some(edge => {
    const { x, y } = control.toStage(edge * control.width, edge * control.height);
    return STEPS.some(step => {
      const on = scroller.toStage(step * scroller.width, step * scroller.height);
      const taker = hit(stage, scroller.direction === 'horizontal' ? { x: on.x, y } : { x, y: on.y });
      return taker !== null && scroller.contains(taker);
    });
  });
}

/** Whether the player can scroll the control out from under the other one. */
function canScrollAway(control: Node, taker: Node): boolean {
  for (let outer = control.parent; outer && !outer.contains(taker); outer = outer.parent)
    if (outer instanceof Scroller && outer.scrollBar.max > 0 && hasFreeSpot(control, outer)) return true;
  return false;
}

const CLOSES = /close|back/i;
const isCloseButton = (node: Node, root: Node): boolean =>
  CLOSES.test(node.name) || node === (root as unknown as { btnBack?: Node }).btnBack;

const isBuilding = (node: Node): boolean => /^build_/.test(node.name);

/**
 * Locks and the buttons of empty places are meant to take the taps. Of two close buttons either will do. The city's near
 * buildings, of which any may bear a bubble, slide past those on the hills, whose name plates stay free.
 */
const isIntended = (control: Node, taker: Node, root: Node): boolean =>
  /mask|btn_add/i.test(taker.name) ||
  (isBuilding(control) && (isBuilding(taker) || taker.parent instanceof FunTipsItem)) ||
  (isCloseButton(control, root) && isCloseButton(taker, root));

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

/** A banner, the main screen's top bar and a page of the hero window. Opened alone, as here, they stand elsewhere. */
const isPlacedByOthers = (root: Node): boolean =>
  ['TaskFinishTips', 'MainTopComp', 'ShengWuMain'].includes(root.constructor.name);

/** The stage area of a node. */
function areaOf(node: Node): Rect {
  const { x, y } = node.toStage(0, 0);
  const to = node.toStage(node.width, node.height);
  return { x, y, width: to.x - x, height: to.y - y };
}

const overlap = (a: Rect, b: Rect): boolean =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

/** Controls and texts that the host's menu covers. */
function underMenu(root: Node, { menu }: Device): string[] {
  if (!menu || isPlacedByOthers(root)) return [];
  const isRead = (node: Node) => (isControl(node) && node.width < stage.width) || node instanceof Label;
  const found = game
    .shownNodes(root)
    .filter(node => isRead(node) && game.isInSight(node) && overlap(areaOf(node), menu));
  return found.map(node => `${game.nameOf(node)} lies under the host's menu`);
}

/** Texts of a page that its window's tabs cover. The host's menu moves them down. */
function underTabs(root: Node, { menu }: Device): string[] {
  if (!menu || !(root instanceof ATabView) || !root.view) return [];
  const tabs = game.shownNodes(root.tabList).filter(node => node instanceof ItemBox);
  const isCovered = (node: Node) =>
    node instanceof Label && node.text && tabs.some(tab => overlap(areaOf(node), areaOf(tab)));
  const found = game.shownNodes(root.view).filter(node => isCovered(node) && game.isInSight(node));
  return found.map(node => `${game.nameOf(node)} lies under the tabs`);
}

function isScrolled(node: Node): boolean {
  for (let outer = node.parent; outer; outer = outer.parent) if (outer instanceof Scroller) return true;
  return false;
}

/** Rounded edges and shadows may reach over the stage. */
const OVERHANG = 10;

/** A drawn title or crest. Fog and lights, which code moves, have names. Scenery fills the stage or a box that clips it. */
const isEmblem = (node: Node): boolean =>
  node instanceof Image && !node.name && node.width < stage.width && !node.parent!.clipRect;

/** Full screens stand on the lower edge of the stage. What finds no room there is cut off at the upper one. */
function cutOff(root: Node): string[] {
  if (isPlacedByOthers(root)) return [];
  const found = game
    .shownNodes(root)
    .filter(node => node.toStage(0, 0).y < -OVERHANG && !isScrolled(node))
    .filter(
      node => (isControl(node) && node.width < stage.width) || (node instanceof Label && node.text) || isEmblem(node),
    );
  return found.map(node => `${game.nameOf(node)} is cut off`);
}

/** Texts that the bar of coins hides. */
function underCoins(root: Node): string[] {
  const shown = game.shownNodes(root);
  const bar = shown.find(node => node instanceof MainCoinList);
  const isUnder = (node: Node) => {
    const middle = game.middleOf(node);
    return bar!.coins.some(coin => covers(coin, middle));
  };
  const isText = (node: Node) => node instanceof Label && node.text && game.isInSight(node) && !bar!.contains(node);
  const found = bar ? shown.filter(node => isText(node) && isUnder(node)) : [];
  return found.map(node => `${game.nameOf(node)} lies under the coins`);
}

/** The bar behind the back button. */
const FOOT = 112;

/** Where a picture as wide as the stage ends within it. Lights and pictures of unknown size are left out. */
function gapsOf(root: Node): string[] {
  const [background] = shownNodes(root)
    .filter(node => node instanceof Image && node.width >= stage.width && !node.src.includes('a__effects'))
    .sort((a, b) => b.height - a.height);
  if (!background || background.height < DESIGN.height || isPlacedByOthers(root)) return [];
  const { width, height, pivotX, pivotY, zoom } = background;
  const from = background.toStage(pivotX * (1 - zoom), pivotY * (1 - zoom));
  const to = background.toStage(pivotX + (width - pivotX) * zoom, pivotY + (height - pivotY) * zoom);
  const isFilled = from.x < 1 && from.y < 1 && to.x > stage.width - 1 && to.y > stage.height - FOOT - 1;
  return isFilled ? [] : [`the background ends within the stage: ${[from.x, from.y, to.x, to.y].map(Math.round)}`];
}

const faultsOf = (root: Node, device: Device): string[] => [
  ...coveredControls(root),
  ...underCoins(root),
  ...underMenu(root, device),
  ...underTabs(root, device),
  ...cutOff(root),
  ...gapsOf(root),
];

test.each(Object.keys(DEVICES))('no control of the main screen and of a battle is covered: %s', async name => {
  const device = DEVICES[name];
  const battle = allScreens().find(({ name }) => name === 'BattleView')!;
  const faults: unknown[] = [];
  // The strip of chat lines grows with them.
  for (const line of ['有人吗', '在的', '一起下地宫']) postAs(game.server.game.computers[0], Channels.World, line);
  await use(device);
  // The login lays out the top bar of the city.
  await game.enterAs(name);
  for (const page of PAGES) {
    await game.tap(page);
    await game.pass(OPENING_MS);
    for (const fault of faultsOf(R.app.menuLayer, device)) faults.push([page, fault]);
  }
  // The sample player has an unread private message.
  expect([game.sees('chat_friend'), game.sees('OnlineRewardIcon')]).toEqual([true, true]);
  for (const fault of faultsOf((await open(battle))!, device)) faults.push(['战斗', fault]);
  expect([game.sees('chat_friend'), game.sees('img_skip')]).toEqual([true, true]);
  expect(faults).toEqual([]);
});

// Each screen is opened on one device, and then turned to the other. A screen can't change its host.
test.each([[['unfolded']], [['small, hosted', 'tall, hosted']]])(
  'no control of any screen is covered: %j',
  async names => {
    const faults: unknown[] = [];
    const check = async (place: string) => {
      const view = topScreen();
      for (const [i, name] of names.entries()) {
        if (i) await use(DEVICES[name]);
        if (view) for (const fault of faultsOf(view, DEVICES[name])) faults.push([place, name, fault]);
      }
      // The next one is opened where this one ends.
      names.reverse();
    };
    await use(DEVICES[names[0]]);
    for (const screen of allScreens().filter(isWanted)) if (await open(screen)) await check(screen.name);
    game.takeErrors();
    // As players open them, and with their later tabs.
    await game.enterAs('player');
    for (const { name, enter } of entrances().filter(({ isJump }) => isJump)) {
      ViewMgr.close(true);
      await enter();
      await game.pass(OPENING_MS);
      await check(name);
      const view = topScreen()!;
      for (const path of laterTabs(view)) {
        const tab = topScreen() === view && buttonAt(view, path, true);
        if (!tab) continue;
        game.tapAt(game.middleOf(tab));
        await game.pass(TAB_MS);
        await check(`${name}, ${path}`);
      }
    }
    expect(faults).toEqual([]);
  },
);

test('every background fills the tallest stage, also when the window grows', async () => {
  const faults: unknown[] = [];
  const check = (view: Node | null, name: string) => {
    if (view) for (const gap of gapsOf(view)) faults.push([name, gap]);
  };
  await use(DEVICES.tallest);
  for (const screen of allScreens().filter(screen => screen.isFull && isWanted(screen))) {
    check(await open(screen), screen.name);
    await use(DEVICES.small);
    const view = await open(screen);
    await use(DEVICES.tallest);
    check(view, `${screen.name}, grown`);
  }
  game.takeErrors();
  expect(faults).toEqual([]);
});

/** Where the 3D figures of the top screen have their feet, and how high one unit is there. */
const placesOfFigures = () =>
  shownNodes(topScreen()!).flatMap((node, scene) => {
    // Fighters move, and their effects come and go.
    if (!(node instanceof Scene3D) || topScreen() instanceof BattleView) return [];
    const { root, camera } = node;
    const figures = root.children.filter(child => child !== camera && child.active);
    return figures.map(({ position }, i): [path: string, place: string] => {
      const feet = camera.toStage(position);
      const above = camera.toStage({ ...position, y: position.y + 1 });
      return [`figure ${scene}.${i}`, [feet.x, feet.y, feet.y - above.y].map(Math.round).join()];
    });
  });

/** Where buttons and figures of the top screen stand, in whole stage units. What moves by itself is left out. */
async function placesOnScreen(): Promise<Map<string, string>> {
  const read = () => [
    ...[...buttonsOf(topScreen()!, true)].flatMap(([path, node]) => {
      const { x, y } = node.toStage(0, 0);
      return isScrolled(node) ? [] : ([[path, `${Math.round(x)}, ${Math.round(y)}`]] as const);
    }),
    ...placesOfFigures(),
  ];
  const before = new Map(read());
  await game.pass(500);
  return new Map(read().filter(([path, place]) => before.get(path) === place));
}

/** After a login, because the main screen then makes its pages anew. */
async function openPage(name: string): Promise<void> {
  await game.enterAs('player');
  await game.tap(name);
}

test('an open screen follows a device that is turned', async () => {
  const enterOn = async (device: string, enter: () => unknown, ms: number) => {
    ViewMgr.close(true);
    await use(DEVICES[device]);
    await enter();
    await game.pass(ms);
  };
  // What the game has remembered of the first size must not matter.
  const turnTo = (device: string) => use({ ...DEVICES[device], wasTall: GameConst.isIphoneX });
  const faults: unknown[] = [];
  const ways = [
    // The campaign's fight goes on. The page is opened anew below.
    ...entrances().filter(({ isJump, name }) => isJump && name !== EFuncType[EFuncType.ThresHold]),
    ...allScreens()
      .filter(screen => screen.isFull && isWanted(screen))
      .map(screen => ({ name: screen.name, enter: () => open(screen) })),
    ...PAGES.map(name => ({ name, enter: () => openPage(name) })),
  ];
  for (const { name, enter } of ways) {
    const opened: Record<string, Map<string, string>> = {};
    const turned: [device: string, places: Map<string, string>][] = [];
    for (const [from, to] of [
      ['with a camera', 'small'],
      ['small', 'with a camera'],
    ]) {
      await enterOn(from, enter, SETTLING_MS);
      opened[from] = await placesOnScreen();
      await turnTo(to);
      turned.push([to, await placesOnScreen()]);
    }
    // While the screen still slides in.
    await enterOn('small', enter, 200);
    await turnTo('with a camera');
    await game.pass(SETTLING_MS - 200);
    turned.push(['with a camera', await placesOnScreen()]);
    for (const [device, places] of turned)
      for (const [path, place] of opened[device])
        if (places.has(path) && places.get(path) !== place) faults.push([name, device, path, places.get(path), place]);
  }
  expect(faults).toEqual([]);
});

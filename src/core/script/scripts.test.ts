import { beforeEach, expect, test, vi } from 'vitest';
import { clock, Label, Node, Stage } from '#engine';
import { hit } from '#engine/input/hit';
import { ButtonState } from '#enums/ComEnums';
import { _R } from '../observer/_R';
import { R } from '../R';
import { CoverParent } from './CoverParent';
import { SCloudMoveLR } from './SCloudMoveLR';
import { SCountDown } from './SCountDown';
import { MoveDir, SHMoveTw } from './SHMoveTw';

if (!R.app) _R.startup(new Stage());
const { stage } = R.app;

beforeEach(() => {
  for (const child of R.app.popLayer.children) child.destroy();
});
const add = <T extends Node>(node: T): T => R.app.popLayer.addChild(node);

test("a button's countdown runs once, and its text is restored before the end is reported", () => {
  const button = add(Object.assign(new Label('确定'), { currentState: ButtonState.YellowSmall }));
  const script = button.addScript(SCountDown);
  const done = vi.fn(() => button.destroy());
  Object.assign(script, { second: 2, canClick: false, canChangeButtonState: true, cb: done });
  script.start();
  script.start();
  const look = () => [button.text, button.currentState, button.mouseEnabled, done.mock.calls.length];
  expect(look()).toEqual(['确定(2)', ButtonState.GraySmall, false, 0]);
  clock.tick(1000);
  expect(look()).toEqual(['确定(1)', ButtonState.GraySmall, false, 0]);
  clock.tick(3000);
  expect(look()).toEqual(['确定', ButtonState.YellowSmall, null, 1]);
});

test.each([
  [MoveDir.Left, stage.width, 200],
  [MoveDir.Right, -50, 200],
  [MoveDir.Top, 100, -60],
  [MoveDir.Bottom, 100, stage.height],
])('%s: a node slides in from the edge, and a restart during the slide ends at its place', (dir, x, y) => {
  const panel = new Node().resize(50, 60).moveTo(100, 200);
  const slide = SHMoveTw.createTW(panel, dir, 300);
  slide.play();
  expect([panel.x, panel.y]).toEqual([100, 200]);
  add(panel);
  slide.play(true);
  expect([panel.x, panel.y]).toEqual([x, y]);
  clock.tick(100);
  slide.play(true);
  slide.play();
  expect([panel.x, panel.y]).toEqual([x, y]);
  clock.tick(400);
  expect([panel.x, panel.y]).toEqual([100, 200]);
});

test('a background grows while its parent is taller, and takes the taps on all that is seen of it', () => {
  const view = add(new Node().resize(750, 1750));
  const place = { centerX: 0, bottom: 0, mouseEnabled: true };
  const picture = view.addChild(Object.assign(new Node().resize(750, 1628), place));
  picture.addScript(CoverParent);
  const look = (height: number) => {
    view.resize(750, height);
    return [picture.zoom > 1, hit(view, view.toStage(375, 1)) === picture];
  };
  expect([1750, 1628, 1334, 1666].map(look)).toEqual([
    [true, true],
    [false, true],
    [false, true],
    [true, true],
  ]);
});

test('a button is enabled again at 0, also after start, stop, start', () => {
  const button = add(new Label('确定'));
  const script = Object.assign(button.addScript(SCountDown), { second: 1, canClick: false });
  script.start();
  script.doStop();
  script.start();
  clock.tick(1000);
  expect(button.mouseEnabled).not.toBe(false);
});

test.each([
  ['left', 1, 262, (262 * 85_000) / 2040, -500, 2540],
  ['right', 2, 1778, (262 * 85_000) / 2040, 2540, -500],
])('a cloud that begins near its end leaves the city to the %s, and crosses all of it from then on', (...row) => {
  const [, dir, x, firstMs, end, start] = row;
  const cloud = add(new Node().moveTo(x, 0));
  cloud.addScript(SCloudMoveLR).dir = dir;
  // Its picture loads.
  clock.tick(1000);
  cloud.resize(500, 200);
  // A frame lies between the looks before and after each arrival.
  clock.tick(firstMs - 50);
  expect(Math.abs(cloud.x - end)).toBeLessThan(10);
  clock.tick(100);
  expect(Math.abs(cloud.x - start)).toBeLessThan(10);
  clock.tick(85_000 - 100);
  expect(Math.abs(cloud.x - end)).toBeLessThan(10);
  clock.tick(100);
  expect(Math.abs(cloud.x - start)).toBeLessThan(10);
});

import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { RedPoint } from '#app/components/redPoint/RedPoint';
import { RoleData } from '#app/data/RoleData';
import { GameConst } from '#client/GameConst';
import { followers } from '#core/config/followers';
import { _R } from '#core/observer/_R';
import { R } from '#core/R';
import { classes, clock, downloads, files, Image, Label, Node, Stage } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { CLayerType } from '#formats/city';
import type { SceneNode } from '#formats/scene';
import { rows } from '../../../../tests/rows';
import { BuildMgr } from './BuildMgr';
import { MainCity } from './MainCity';

const stage = new Stage();
_R.startup(stage);
const { Shop, Tower, JJC, FZ_XuKong, YuanZheng } = EFuncType;

const KINDS = { Node, Image, Label, 'app/components/redPoint/RedPoint': RedPoint };
for (const [name, type] of Object.entries(KINDS)) classes.add(name, type as new () => Node);

/** A small city: its buildings stand at these places, by name. */
const PLACES = { build_1040: 300, build_1080_1: 1000, build_1090: 2300, build_1030_1_1: 250, build_1100_1_3: 428 };
const building = ([name, x]: [string, number]): SceneNode => ({
  type: 'Node',
  name,
  props: { x, y: 900, width: 200, height: 100 },
  children: [
    { type: 'Image', name: 'node_build' },
    {
      type: 'Image',
      name: 'name_bg',
      props: { x: 100, y: 92 },
      children: [{ type: 'app/components/redPoint/RedPoint', name: 'red_point' }],
    },
    { type: 'Label', name: 'lbl_name', props: { x: 100, y: 92 } },
  ],
});
files.addScenes({
  'res/skins/app/a__scene/MainCity.scene': {
    type: 'app/scene/city/MainCity',
    children: [...Array(4).fill({ type: 'Node' }), { type: 'Node', children: Object.entries(PLACES).map(building) }],
  },
});

function setFunctions(changed: Record<number, object>): void {
  const open = { parentFunId: EFuncType.MainCity, defaultBtn: 1, showBtn: 1 };
  const functions = [Shop, Tower, JJC, FZ_XuKong, YuanZheng];
  rows('FunctionOpenCfg', ...functions.map(functionId => ({ functionId, ...open, ...changed[functionId] })));
}

let city: MainCity | undefined;
const settle = async (ms = 50): Promise<void> => {
  clock.tick(ms);
  await new Promise(resolve => setTimeout(resolve));
  clock.tick(ms);
};
async function open(height = 1334, rows: Record<number, object> = {}): Promise<MainCity> {
  setFunctions(rows);
  stage.resize(750, height);
  const made = stage.addChild(new MainCity());
  city = made;
  await settle();
  return made;
}
const xOnStage = (func: number): number => {
  const one = BuildMgr.getBuild(func)!;
  return one.toStage(one.pivotX, 0).x;
};

beforeEach(() => {
  // None of the pictures is there.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  downloads.retries = 0;
  RoleData.level = 10;
});
afterEach(() => {
  city?.destroy();
  followers.clear();
  GameConst.isIphoneX = false;
});

test('buildings are created when they first come near the screen', async () => {
  const city = await open();
  const seen = () => [Shop, Tower, JJC].map(func => BuildMgr.getBuild(func)!.visible);
  expect([city.position, seen(), BuildMgr.getBuild(JJC)!.isCreated]).toEqual([868, [false, true, false], false]);
  city.position = 9999;
  await settle();
  expect([city.position, seen()]).toEqual([1610, [false, false, true]]);
  // 200 beyond the edge a building is not there any more.
  city.position = PLACES.build_1040 + 100;
  await settle();
  expect(seen()).toEqual([false, true, false]);
  city.position--;
  await settle();
  expect(seen()).toEqual([true, true, false]);
});

test.each([1334, 1000])("the city's layers scroll at different speeds on a stage %i high", async height => {
  const city = await open(height);
  const { imageLayerNode } = city.cityRootNode;
  const places = () => [
    ...[CLayerType.Behind, CLayerType.Mid, CLayerType.MidTop, CLayerType.Front].map(
      type => imageLayerNode.getLayer(type).toStage().x,
    ),
    city.cityRootNode.children.at(-1)!.toStage().x,
  ];
  const before = places();
  city.position -= 100;
  const moved = places().map((x, i) => Math.round(x - before[i]));
  expect(moved).toEqual([5, 25, 33, 100, 120]);
});

test('the foreground at the lower right stands lower while the stage is tall', async () => {
  const city = await open();
  clock.tick(2500);
  const corner = city.cityRootNode.topLayer.children.find(node => (node as Image).src?.includes('city_r1'))!;
  const yOn = (height: number) => {
    GameConst.sizeRatio = height / 750;
    stage.resize(750, height);
    return corner.y;
  };
  expect([1334, 1666, 1334].map(yOn)).toEqual([1140, 1190, 1140]);
});

test('on low stages the city is scaled to its whole height around the same middle', async () => {
  const city = await open(1000);
  expect(city.cityRootNode.fromStage(375, 0).x).toBeCloseTo(868 + 100 + 375);
  const { cityRootNode } = city;
  const sky = cityRootNode.imageLayerNode.getLayer(CLayerType.Behind);
  expect([cityRootNode.scaleX, sky.scaleX].map(scale => scale.toFixed(3))).toEqual(['0.750', '1.534']);
  city.position = 9999;
  expect(city.position).toBeCloseTo(2560 * (1000 / 1334) - 200 - 750);
});

test('in a window that has changed its height the city looks as in a new one, and stays at its end', async () => {
  const look = (city: MainCity) => {
    const { imageLayerNode, topLayer } = city.cityRootNode;
    city.position = 9999;
    return [...imageLayerNode.children, topLayer].map(layer => Math.round(layer.toStage().x)).concat(city.position);
  };
  const asNew = look(await open(1100));
  city!.destroy();
  const resized = await open(1000);
  resized.position = 9999;
  for (const height of [1334, 1790, 1100]) stage.resize(750, height);
  expect(resized.position).toBeCloseTo(asNew.at(-1)!);
  expect(look(resized)).toEqual(asNew);
});

test.each([
  [1334, Tower],
  [1000, Tower],
  [1334, YuanZheng],
])('on a stage %i high the city scrolls to building %i', async (height, func) => {
  const city = await open(height);
  city.position = 700;
  BuildMgr.showMoveBuild(func);
  expect(xOnStage(func)).toBeCloseTo(375);
});

test("a building's name is hidden behind the buttons at the left edge, and shown again", async () => {
  const city = await open();
  const { name_bg, lbl_name } = BuildMgr.getBuild(Tower)!;
  const seenAt = (x: number) => {
    city.position += name_bg.toStage().x - x;
    clock.tick(50);
    return [name_bg.alpha, lbl_name.alpha];
  };
  expect([seenAt(100), seenAt(20), seenAt(300)]).toEqual([
    [1, 1],
    [0, 0],
    [1, 1],
  ]);
});

test('no building covers the countdown of one on the hills', async () => {
  const { cityRootNode } = await open();
  const countdown = BuildMgr.getBuild(YuanZheng)!.addText(new Label());
  const layers = cityRootNode.children;
  const layerOf = (node: Node) => layers.findIndex(layer => layer.contains(node));
  expect(layerOf(countdown)).toBeGreaterThan(layerOf(BuildMgr.getBuild(Tower)!));
});

test('locked buildings are grey; those of hidden functions have no name or are absent', async () => {
  const closed = { con: [{ lv: 20 }] };
  await open(1334, { [Tower]: closed, [FZ_XuKong]: { ...closed, showBtn: 0 }, [YuanZheng]: { defaultBtn: 0 } });
  const looks = () =>
    [Tower, FZ_XuKong].map(func => {
      const { node_build, name_bg, lbl_name } = BuildMgr.getBuild(func)!;
      return [node_build.gray, name_bg.visible, lbl_name.visible, name_bg.scaleX];
    });
  expect(looks()).toEqual([
    [true, true, true, 0.8],
    [true, false, false, 0.8],
  ]);
  expect([BuildMgr.getBuild(YuanZheng)!.visible, BuildMgr.getBuild(YuanZheng)!.isCreated]).toEqual([false, false]);
  RoleData.level = 20;
  R.notifyView(EEvent.LevelUp);
  expect(looks()).toEqual([
    [false, true, true, 1],
    [false, true, true, 1],
  ]);
});

test('a city without pictures still posts `CityImgLoad`', async () => {
  let stands = 0;
  const ear = { notifyObserver: () => stands++, compareNotifyContext: () => false };
  R.router.registerObserver(EEvent.CityImgLoad, ear as never);
  await open();
  for (let i = 0; i < 40 && !stands; i++) await settle(100);
  expect(stands).toBe(1);
});

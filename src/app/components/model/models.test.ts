import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ComScene } from '#app/scene/ComScene';
import { C } from '#core/config/C';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { clock, Node, Pool } from '#engine';
import { models } from '#engine/three';
import { armModel, serve, until } from '#engine/three/fixture';
import type { Cfg } from '#formats/records';
import { stage, touch } from '../../../../tests/stage';
import { Base3dModel } from './Base3dModel';
import { Model3D } from './Model3D';
import { SShowModel } from './SShowModel';

const FOX = 901;
const OWL = 902;
const LOST = 903;
const EFFECT = 77;
const [fox, owl] = ['fox', 'owl'].map(PathMgr.get3DHero);
const row = (id: number, cells: Partial<Cfg<'ModeCfg'>>) => {
  C.ModeCfg[id] = {
    id,
    zoom: 10_000,
    wide: 5000,
    effect1ID: 0,
    effect2ID: 0,
    effect3ID: 0,
    ...cells,
  } as Cfg<'ModeCfg'>;
};
row(FOX, { res: 'fox', zoom: 20_000, voice: 5, voice1: 5, voice2: 5 });
row(OWL, { res: 'owl', effect1ID: EFFECT, effect1point: 'Hand', effect2ID: 1 });
row(LOST, { res: 'lost' });
C.SkilleffectCfg[EFFECT] = { source: 'slash_1' } as Cfg<'SkilleffectCfg'>;

const speak = vi.spyOn(SoundUtils, 'play').mockImplementation(() => {});
const error = vi.spyOn(console, 'error').mockImplementation(() => {});

beforeEach(() => {
  serve({ [fox]: armModel(), [owl]: armModel(), [PathMgr.get3DBattleEff('slash_1')]: armModel(false) });
  vi.clearAllMocks();
  ComScene.openScene(stage);
});
afterEach(() => {
  for (const child of ComScene.sceneByKey().root.children) if (child instanceof Base3dModel) child.destroy();
  ComScene.removeScene();
});

const add = <T extends Base3dModel>(model: T): T => ComScene.sceneByKey().root.addChild(model);
const shown = async (model: Model3D, id: number) => {
  let done = false;
  model.load(id, null, () => {
    done = true;
  });
  await until(() => done);
  return model;
};

test('only the last requested model is shown, with the speed and clip that were set while it loaded', async () => {
  const model = add(Model3D.createPool());
  const loaded = vi.fn();
  model.load(OWL, null, loaded);
  model.load(FOX, null, loaded);
  model.setSpeed(0.25);
  model.playAni('again');
  expect(model.active).toBe(false);
  await until(() => loaded.mock.calls.length > 0);
  expect(loaded.mock.calls).toEqual([[model]]);
  expect(model).toMatchObject({ active: true, urlPath: fox, modelWidth: 0.5, numChildren: 1 });
  expect([model.anima!.current, model.anima!.speed, model.scale.x]).toEqual(['again', 0.25, 2]);
});

test('a missing model is logged, and playing its skill does not fail', async () => {
  const model = await shown(add(Model3D.createPool()), LOST);
  expect(error).toHaveBeenCalledWith('模型加载错误，加载路径：', PathMgr.get3DHero('lost'));
  expect(model.playSkill()).toBe(true);
});

test('effects of a model are attached to its bones and return to their pool; a wrong one is logged', async () => {
  const model = await shown(add(Model3D.createPool()), OWL);
  const effect = model.sprite!.find('Hand')!.childAt(0);
  expect(effect).toBeInstanceOf(Base3dModel);
  expect(error).toHaveBeenCalledWith('英雄身上绑定的特效错误', OWL, 1);
  model.isShow3dEff(false);
  expect(effect!.active).toBe(false);
  model.recoverToPool();
  expect(Pool.take(Base3dModel.IDKEY, () => new Base3dModel())).toBe(effect);
  expect(Model3D.createPool()).toMatchObject({ sprite: null, numChildren: 0, active: true });
});

test('a model file stays in memory while it is shown', async () => {
  const first = add(Model3D.createPool(true));
  const second = add(Model3D.createPool(true));
  await shown(first, FOX);
  await shown(second, FOX);
  await shown(first, OWL);
  expect(models.get(fox)).not.toBeNull();
  second.destroy();
  expect([models.get(fox), models.get(owl) !== null]).toEqual([null, true]);
});

test('an idle model plays skill, rest, attack, rest, attack, rest, skill', async () => {
  const model = await shown(add(Model3D.createPool()), FOX);
  const played: string[] = [];
  const start = clock.now;
  vi.spyOn(model, 'playAni').mockImplementation(clip =>
    played.push(`${Math.round((clock.now - start) / 1000)} ${clip}`),
  );
  expect([model.playSkill(), model.playSkill()]).toEqual([true, false]);
  clock.tick(24_000);
  expect(played).toEqual([
    '0 skill',
    '2 stand',
    '7 attack',
    '9 stand',
    '14 attack',
    '16 stand',
    '21 skill',
    '23 stand',
  ]);
  model.playDie();
  clock.tick(10_000);
  expect(played.slice(8)).toEqual(['24 dead']);
});

test("a model plays a skill's voice once in five seconds, or when the skill is replayed", async () => {
  const model = await shown(add(Model3D.createPool()), FOX);
  const skill = () => {
    model.playShow();
    model.playSkill();
    return speak.mock.calls.length;
  };
  expect([skill(), skill()]).toEqual([1, 1]);
  model.rePlaySkill();
  model.isPlayVoice = false;
  model.rePlaySkill();
  expect(speak).toHaveBeenCalledTimes(2);
});

test('the last 3D scene is reused by the next screen; a destroyed one is created again', () => {
  ComScene.removeScene();
  const first = ComScene.sceneByKey('a');
  const left = stage.addChild(new Node());
  const right = stage.addChild(new Node());
  expect(first.parent).toBeNull();
  ComScene.openScene(left, 'a');
  ComScene.openScene(right, 'b');
  const second = ComScene.sceneByKey('b');
  expect([first.parent, second.parent]).toEqual([left, right]);
  // The key for a screen that is opened over one of its kind.
  expect([ComScene.freeKey('a'), ComScene.freeKey('c')]).toEqual(['a+', 'c']);
  ComScene.removeScene('a');
  ComScene.removeScene('b');
  ComScene.removeScene('unknown');
  expect([first.destroyed, second.destroyed, second.parent]).toEqual([true, false, null]);
  ComScene.openScene(left, 'c');
  expect(ComScene.sceneByKey('c')).toBe(second);
  left.destroy();
  ComScene.removeScene('c');
  expect(ComScene.sceneByKey('d').destroyed).toBe(false);
  ComScene.removeScene('d');
});

test('dragging turns a model, and a tap plays its skill', async () => {
  const view = stage.addChild(new Node()).resize(750, 1334);
  view.mouseEnabled = true;
  const show = view.addScript(SShowModel);
  const loaded = vi.fn();
  show.init({ node: view, point: { x: 375, y: 900 }, sceneKey: 'show', rePlaySkill: false, cb: loaded });
  show.showModel(FOX);
  await until(() => loaded.mock.calls.length > 0);
  const model = show.model!;
  const { x, y } = ComScene.cameraByKey('show').toStage(model.position);
  expect([Math.round(x), Math.round(y)]).toEqual([375, 900]);

  const turn = model.rotation.y;
  const skill = vi.spyOn(model, 'playSkill');
  const press = (from: number, at: number, to = from) => {
    touch.down(from, at);
    touch.move(to, at);
    touch.up(to, at);
    clock.tick(50);
  };
  press(300, 499);
  press(300, 900);
  press(300, 700, 400);
  expect([Math.round(model.rotation.y - turn), skill.mock.calls.length]).toEqual([90, 0]);
  press(300, 700, 310);
  expect(skill).toHaveBeenCalledTimes(1);

  const close = vi.fn();
  view.addChild(new Node().resize(40, 40).moveTo(600, 100)).on('click', view, close);
  press(590, 120);
  expect(close).toHaveBeenCalledTimes(1);
  view.destroy();
  expect(model.sprite).toBeNull();
});

test('a figure keeps its size when the stage becomes higher, if what frames it does', async () => {
  const view = stage.addChild(new Node()).resize(750, 1334);
  const show = view.addScript(SShowModel);
  const point = { x: 375, y: 900 };
  const loaded = vi.fn();
  show.init({ node: view, point, sceneKey: 'show', keepsSize: true, rePlaySkill: false, cb: loaded });
  show.showModel(FOX);
  await until(() => loaded.mock.calls.length > 0);
  const camera = ComScene.cameraByKey('show');
  const unit = () => Math.round(camera.toStage({ x: 0, y: 0, z: 0 }).y - camera.toStage({ x: 0, y: 1, z: 0 }).y);
  const before = unit();
  stage.resize(750, 1900);
  show.setPos({ x: 375, y: 1200 });
  const shadow = view.childAt(0)!;
  expect([unit(), shadow.x, shadow.y]).toEqual([before, 375, 1200]);
  stage.resize(750, 1334);
  view.destroy();
});

test('a move ends at its target, and a new move replaces a running one', async () => {
  const model = await shown(add(Model3D.createPool()), FOX);
  const arrived = vi.fn();
  model.moveTo({ x: 9, y: 0, z: 0 }, 300, () => arrived('first'));
  clock.tick(100);
  model.moveTo({ x: -2, y: 0, z: 1 }, 100, () => arrived('second'));
  clock.tick(500);
  expect([model.position.x, model.position.z, arrived.mock.calls]).toEqual([-2, 1, [['second']]]);
});

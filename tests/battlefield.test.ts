import { AnimationMixer, MathUtils, type Object3D, type SkinnedMesh, Vector3 } from 'three';
import { GLTFLoader } from 'three/examples/jsm/loaders/GLTFLoader.js';
import { beforeAll, expect, test } from 'vitest';
import { showFace } from '#app/battle/units/showFace';
import { BattleConf } from '#app/data/BattleConf';
import { type Point, Stage } from '#engine';
import { type Model, Node3D, Scene3D } from '#engine/three';
import { until } from '#engine/three/fixture';
import { BattleSide, BattleType } from '#enums/battle';
import { BOSSES } from '#formats/bosses';
import { CACHED_MODELS } from '../art/models/catalogue';
import { serveBattles } from './battlefield';

const { SideDown, SideUp } = BattleSide;
/** The part of the smallest stage that the battle's controls leave free. */
const FREE = { middle: 375, top: 98, bottom: 1060 };
/** What a number or the bar takes that floats above a fighter. */
const LABEL = { width: 140, height: 34 };
/** Heights above the feet of a figure in its own size. */
const HEAD = 1.2;
const BAR = 1.8;
/** Half of a figure's width, relative to the height of its head on the screen. */
const HALF = 0.42;

let field: Scene3D;
beforeAll(async () => {
  serveBattles();
  Scene3D.load('battle.ls', {}, scene => {
    field = new Stage().addChild(scene!);
  });
  await until(() => field !== undefined);
  BattleConf.initPos(field.root);
});

function fighter(side: BattleSide, slot: number, layout: number) {
  const { x, y, z } = BattleConf.getPosition(side, slot, layout, BattleType.Main);
  const size = BattleConf.getScale(side, slot, layout, BattleType.Main).x;
  const at = (height: number): Point => field.camera.toStage({ x, y: y + height * size, z });
  return { feet: at(0), head: at(HEAD), bar: at(BAR) };
}
type Fighter = ReturnType<typeof fighter>;

const areApart = (a: Point, b: Point): boolean =>
  Math.abs(a.x - b.x) > LABEL.width || Math.abs(a.y - b.y) > LABEL.height;

/** Whoever stands nearer to the camera is lower on the screen. */
const hides = (near: Fighter, { feet, head }: Fighter): boolean =>
  near.feet.y > feet.y && near.head.y < head.y && Math.abs(near.head.x - head.x) < (near.feet.y - near.head.y) * HALF;

test.each([1, 2, 3, 4, 5])('layout %i shows every face, bar and number', layout => {
  const slots = [0, 1, 2, 3, 4, 5];
  const all = [SideDown, SideUp].flatMap(side => slots.map(slot => fighter(side, slot, layout)));
  for (const one of all) {
    const others = all.filter(other => other !== one);
    expect(others.filter(other => hides(other, one) || !areApart(one.bar, other.bar))).toEqual([]);
    expect(one.bar.y - LABEL.height).toBeGreaterThan(FREE.top);
    expect(one.feet.y).toBeLessThan(FREE.bottom);
    expect(Math.abs(one.bar.x - FREE.middle) + LABEL.width / 2).toBeLessThan(FREE.middle);
  }
});

/** A figure in the first moment of its stance. */
async function figure(name: string): Promise<Object3D> {
  const file = CACHED_MODELS[`res/assets/model3d/hero/${name}.lh`]();
  const { scene, animations } = await new GLTFLoader().parseAsync(file.buffer as ArrayBuffer, '');
  const mixer = new AnimationMixer(scene);
  mixer.clipAction(animations.find(clip => clip.name === 'stand')!).play();
  mixer.update(0);
  return scene;
}

test.each([SideDown, SideUp])('side %i shows its faces to the camera, and looks at the other side', async side => {
  const hero = await figure('h01');
  const holder = Object.assign(new Node3D(), { sprite: new Node3D(hero) as Model });
  field.root.addChild(holder).addChild(holder.sprite);
  const aheadOf = (bone: string) => hero.getObjectByName(bone)!.getWorldDirection(new Vector3());
  const { x, y, z } = field.camera.worldPosition;
  const right = new Vector3(1, 0, 0).applyQuaternion(field.camera.object.quaternion);
  /** How much a bone points to the other side, as the camera sees it. */
  const across = (bone: string) => aheadOf(bone).dot(right) * (side === SideDown ? 1 : -1);
  for (const slot of [0, 1, 2, 3, 4, 5]) {
    holder.position = BattleConf.getPosition(side, slot, 1, BattleType.Main);
    holder.rotation = BattleConf.getRotation(side, slot, 1, BattleType.Main);
    showFace(holder, { x, y, z });
    const toCamera = new Vector3(x, y, z).sub(hero.getObjectByName('Head')!.getWorldPosition(new Vector3()));
    expect(aheadOf('Head').angleTo(toCamera) * MathUtils.RAD2DEG).toBeLessThan(45);
    expect(across('Head')).toBeGreaterThan(0.25);
    expect(across('Gaze')).toBeGreaterThan(across('Head') + 0.02);
  }
  holder.destroy();
});

test.each(BOSSES)('%s stands on the screen with all its limbs', async boss => {
  const scene = await figure(boss);
  field.root.find('type5_2')!.object.add(scene);
  field.root.object.updateMatrixWorld(true);
  const body = scene.getObjectByName('Body') as SkinnedMesh;
  const across = Array.from({ length: body.geometry.attributes.position.count }, (_, i) => {
    const point = body.getVertexPosition(i, new Vector3());
    return field.camera.toStage(body.localToWorld(point)).x;
  });
  expect(Math.max(...across)).toBeLessThan(2 * FREE.middle);
});

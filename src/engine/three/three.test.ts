import { Group } from 'three';
import { beforeAll, expect, test, vi } from 'vitest';
import { Material, Model, type ModelTemplate, models, Node3D, Particles, Scene3D } from '#engine/three';
import type { ParticleLayer } from '#formats/show';
import { log } from '../base/log';
import { resources } from '../load/resources';
import { clock, tweens } from '../time';
import { Node } from '../tree/Node';
import { Script } from '../tree/Script';
import { Stage } from '../tree/Stage';
import { armModel, serve, until } from './fixture';
import { Quads } from './particles/Quads';

const near = (point: object) =>
  Object.fromEntries(Object.entries(point).map(([axis, value]) => [axis, expect.closeTo(value, 4)]));

const templates: Record<string, ModelTemplate> = {};
beforeAll(async () => {
  vi.spyOn(log, 'error').mockImplementation(() => {});
  serve({ 'models/arm.lh': armModel(), 'models/lone.lh': armModel(), 'models/still.lh': armModel(false) });
  const names = ['arm', 'lone', 'still', 'gone'];
  for (const name of names) {
    models.load(`models/${name}.lh`, templates, template => {
      templates[name] = template;
    });
  }
  expect(templates).toEqual({});
  await until(() => names.every(name => templates[name]));
});

test.each([
  [375, 812],
  [750, 1000],
  [1440, 900],
])('a stage point converts to world space and back at %i x %i', (width, height) => {
  const stage = new Stage();
  stage.resize(750, (750 * height) / width);
  const { camera } = stage.addChild(new Scene3D());
  camera.position = { x: -2.77, y: 10.11, z: 9.01 };
  camera.rotation = { x: -10, y: 30, z: 0 };
  for (const verticalSize of [6.5, 0]) {
    camera.verticalSize = verticalSize;
    for (const point of [
      { x: 0, y: 0 },
      { x: 500, y: 320 },
    ]) {
      expect(camera.toStage(camera.fromStage(point.x, point.y))).toEqual(near(point));
    }
  }
  // Without perspective, units over the height are exact.
  camera.verticalSize = 10;
  const top = camera.fromStage(375, 0);
  const foot = camera.fromStage(375, stage.height);
  expect(Math.hypot(top.x - foot.x, top.y - foot.y, top.z - foot.z)).toBeCloseTo(10);
});

test('rotations apply about y, then x, then z; a new parent can keep the world position', () => {
  const { root } = new Scene3D();
  const arm = root.addChild(new Node3D());
  arm.position = { x: 1, y: 2, z: 3 };
  arm.rotation = { x: 90, y: 90, z: 0 };
  const hand = arm.addChild(new Node3D());
  hand.move(0, 0, 2);
  expect(hand.worldPosition).toEqual(near({ x: 1, y: 0, z: 3 }));
  const { x, y, z, w } = arm.quaternion;
  root.addChild(hand, true);
  expect(hand.quaternion).toMatchObject(near({ x, y, z, w }));
  expect(hand.position).toMatchObject(near({ x: 1, y: 0, z: 3 }));
  hand.worldPosition = { x: 0, y: 0, z: 0 };
  arm.addChild(hand);
  expect(hand.worldPosition).toEqual(near({ x: 1, y: 2, z: 3 }));
});

test('3D nodes and their scripts are destroyed with their scene', () => {
  const calls: string[] = [];
  class LogHooks extends Script<Node3D> {
    override onAwake = () => void calls.push(`${this.owner.name} awake`);
    override onEnable = () => void calls.push(`${this.owner.name} on`);
    override onDisable = () => void calls.push(`${this.owner.name} off`);
    override onDestroy = () => void calls.push(`${this.owner.name} gone`);
  }
  const stage = new Stage();
  const box = stage.addChild(new Node());
  const scene = new Scene3D();
  const unit = scene.root.addChild(new Node3D());
  unit.name = 'unit';
  const effect = unit.addChild(new Node3D());
  effect.name = 'effect';
  for (const node of [unit, effect]) node.addScript(LogHooks);
  expect(calls).toEqual([]);
  box.addChild(scene);
  expect(calls.splice(0)).toEqual(['effect awake', 'effect on', 'unit awake', 'unit on']);
  box.visible = false;
  unit.active = false;
  expect(calls.splice(0)).toEqual(['effect off', 'unit off']);
  unit.active = true;
  tweens.to(unit.position, { x: 5 }, 1000);
  scene.destroy();
  expect(calls.splice(0)).toEqual(['effect on', 'unit on', 'effect off', 'unit off', 'effect gone', 'unit gone']);
  expect(tweens.has(unit.position)).toBe(false);
});

test('copies of one model animate independently, and nodes can be attached to their bones', () => {
  const { root } = new Stage().addChild(new Scene3D());
  const first = new Model(templates.arm);
  const second = new Model(templates.arm);
  for (const model of [first, second]) root.addChild(model);
  expect([first.name, first.animator!.seconds('lift')]).toEqual(['arm', 1]);
  second.animator!.speed = 0;
  const held = first.hang(new Node3D(), 'Hand');
  const dropped = first.hang(new Node3D(), 'Tail');
  first.animator!.play('lift');
  clock.tick(500);
  expect(held.worldPosition).toEqual(near({ x: 1, y: 1, z: 0 }));
  expect([dropped.parent, second.find('Hand')!.worldPosition.y]).toEqual([first, 0]);
  clock.tick(2000);
  expect(held.worldPosition.y).toBeCloseTo(2);
  first.animator!.play('nothing of the kind');
  expect(first.animator!.current).toBe('lift');
});

test('a model off the stage pauses and keeps its pose', () => {
  const scene = new Stage().addChild(new Scene3D());
  const model = scene.root.addChild(new Model(templates.arm));
  const height = () => model.find('Hand')!.worldPosition.y;
  model.animator!.play('lift');
  clock.tick(250);
  scene.active = false;
  clock.tick(5000);
  expect(height()).toBeCloseTo(0.5);
  scene.active = true;
  clock.tick(250);
  expect(height()).toBeCloseTo(1);
});

test('marker nodes keep their names, also equal ones', () => {
  const hand = new Model(templates.still).find('Hand')!;
  expect(hand.childAt(0)!.name).toBe('Hand');
});

test('without clips a play ends at once; a missing file has a placeholder that ends', () => {
  expect(new Model(templates.still).animator).toBeNull();
  const { animator } = new Model(templates.gone);
  expect([templates.gone.missing, templates.arm.missing]).toEqual([true, false]);
  expect(animator!.seconds('attack')).toBeGreaterThan(0);
});

test('a model file stays in memory while copies of it exist', () => {
  const address = 'models/lone.lh';
  const copies = [new Model(templates.lone), new Model(templates.lone)];
  copies[0].destroy();
  expect(resources.release(address)).toBe(false);
  copies[1].destroy();
  expect([resources.release(address), models.get(address)]).toEqual([true, null]);
});

test('particles show nothing and darken nothing before their delay and after their end, which is reported once', () => {
  const { root } = new Stage().addChild(new Scene3D());
  const layers: ParticleLayer[] = [{ shape: 'glow', count: 3, size: 1 }];
  const system = { delay: 0.1, duration: 0.3, lifetime: 0.5, darkness: 0.7, layers };
  const particles = root.addChild(new Particles(new Group(), system));
  const axis = new Float32Array(3);
  const quads = new Quads();
  const drawn = () => {
    quads.clear();
    const darkness = particles.draw(quads, { right: axis, up: axis, back: axis });
    quads.send();
    return [quads.mesh.geometry.instanceCount, darkness];
  };
  let ends = 0;
  particles.on('end', null, () => ends++);
  expect([particles.seconds, drawn()]).toEqual([0.6, [0, 0]]);
  clock.tick(300);
  expect([drawn(), ends]).toEqual([[3, 0.7], 0]);
  clock.tick(2000);
  particles.active = false;
  particles.active = true;
  clock.tick(2000);
  expect([drawn(), ends]).toEqual([[0, 0], 1]);
  particles.restart();
  clock.tick(300);
  expect(drawn()).toEqual([3, 0.7]);
});

test("a totem's energy fills it from the bottom up", () => {
  const material = new Material();
  material.top = 2.5;
  material.fill = 0.4;
  expect([material.fill, material.shader.uniforms.fill.value]).toEqual([0.4, 1]);
  material.fill = 1;
  expect(material.shader.uniforms.fill.value).toBeGreaterThan(10);
});

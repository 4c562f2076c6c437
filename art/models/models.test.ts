import { AnimationMixer, type KeyframeTrack, type Mesh, Quaternion, type SkinnedMesh, Vector3 } from 'three';
import { type GLTF, GLTFLoader } from 'three/examples/jsm/loaders/GLTFLoader.js';
import { expect, test } from 'vitest';
import type { ClipExtras, ModelExtras } from '#formats/show';
import { CACHED_MODELS, UNCACHED_MODELS } from './catalogue';

const read = async (bytes: Uint8Array): Promise<GLTF> => new GLTFLoader().parseAsync(bytes.buffer as ArrayBuffer, '');

const CLIPS = ['stand', 'attack', 'skill', 'hit', 'win', 'dead'];

test.each([
  ['h21', 1.5, 2.4, []],
  ['owl', 1.8, 2.6, ['idle02', 'sit_idle']],
  ['colossus_lava', 1.9, 2.4, []],
  ['boar_brown', 1.5, 2, []],
  ['demon', 1.9, 2.4, []],
])('%s stands on the ground and has its clips and attachment points', async (name, least, most, more) => {
  const { scene, animations } = await read(CACHED_MODELS[`res/assets/model3d/hero/${name}.lh`]());
  const [root] = scene.children;
  expect(root.name).toBe(name);
  expect(animations.map(clip => clip.name)).toEqual([...CLIPS, ...more]);
  for (const { name: clip, duration, userData } of animations) {
    const { hit = 0 } = userData as ClipExtras;
    expect([clip, hit < duration, hit > 0]).toEqual([clip, true, clip === 'attack' || clip === 'skill']);
  }
  for (const point of ['Head_point', 'Hand_R_point']) expect(root.getObjectByName(point)).toBeDefined();
  const { geometry } = root.getObjectByName('Body') as Mesh;
  geometry.computeBoundingBox();
  const { min, max } = geometry.boundingBox!;
  expect(Math.abs(min.y)).toBeLessThan(0.1);
  expect(max.y).toBeGreaterThan(least);
  expect(max.y).toBeLessThan(most);
  const { solid } = root.userData as ModelExtras;
  expect(solid).toBeGreaterThan(0);
  expect(solid).toBeLessThan(geometry.index!.count);
});

test.each(['h12', 'h22', 'demon', 'yeti_snow', 'toad_green', 'wyvern_green'])(
  '%s falls without sinking into the ground',
  async name => {
    const { scene, animations } = await read(CACHED_MODELS[`res/assets/model3d/hero/${name}.lh`]());
    const fall = animations.find(clip => clip.name === 'dead')!;
    const mixer = new AnimationMixer(scene);
    mixer.clipAction(fall).play();
    mixer.update(fall.duration - 0.001);
    scene.updateMatrixWorld(true);
    const body = scene.getObjectByName('Body') as SkinnedMesh;
    body.computeBoundingBox();
    expect(body.boundingBox!.min.y).toBeGreaterThan(-0.2);
  },
);

/** The farthest turn from one frame to the next, in radians. */
const farthestTurn = ({ values }: KeyframeTrack): number => {
  const turns = Array.from({ length: values.length / 4 }, (_, i) => new Quaternion().fromArray(values, i * 4));
  return Math.max(...turns.slice(1).map((turn, i) => turn.angleTo(turns[i])));
};

test.each(['h01', 'h03', 'owl'])(
  'the elbows and knees of %s only bend: no limb whirls round between two frames',
  async name => {
    const { animations } = await read(CACHED_MODELS[`res/assets/model3d/hero/${name}.lh`]());
    const whirls = animations.flatMap(clip =>
      clip.tracks.filter(track => /^(Fore|Shin)_..quaternion$/.test(track.name) && farthestTurn(track) > 2.4),
    );
    expect(whirls.map(track => track.name)).toEqual([]);
  },
);

test('a scene has its camera and marker nodes, an effect its particle layers', async () => {
  const { scene } = await read(CACHED_MODELS['res/assets/model3d/a__scene/battle/boss.ls']());
  const [root] = scene.children;
  expect(root.children.map(child => child.name)).toEqual(['Camera', 'GameObject']);
  const [boss] = root.children[1].children;
  // The boss faces the camera.
  const ahead = boss.getWorldDirection(new Vector3());
  const camera = root.getObjectByName('Camera')!.position.clone().sub(boss.position);
  expect(ahead.dot(camera)).toBeGreaterThan(0);

  const effect = await read(UNCACHED_MODELS['res/assets/model3d/effect/battle/burst_1.lh']());
  expect(effect.scene.getObjectByName('particle')!.userData.particles.layers.length).toBeGreaterThan(3);
});

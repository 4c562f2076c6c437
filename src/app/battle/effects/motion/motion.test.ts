import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { SoundUtils } from '#core/utils/SoundUtils';
import { clock, Stage } from '#engine';
import { Node3D, type Point3, Scene3D } from '#engine/three';
import { BattleResLoad } from '../../load/BattleResLoad';
import { BallisticScript } from './BallisticScript';
import type { EffectBaseScript } from './EffectBaseScript';
import { SeriesBallisticScript, SeriesLineScript } from './flights';
import { LaserScript } from './LaserScript';
import { ParabolaScript } from './ParabolaScript';
import type { Leaps } from './SeriesScript';
import { TrajectoryScript } from './TrajectoryScript';

const scene = new Stage().addChild(new Scene3D());
const at = (x: number, y = 0, z = 0): Point3 => ({ x, y, z });

let node: Node3D;
let landed: number | null;
let start: number;
const land = () => {
  landed = clock.now - start;
};
beforeEach(() => {
  node = scene.root.addChild(new Node3D());
  [landed, start] = [null, clock.now];
  vi.spyOn(BattleResLoad, 'create3dSprite').mockImplementation(
    () => Object.assign(new Node3D(), { recoverToPool() {} }) as never,
  );
});
afterEach(() => node.destroy());

function pass(ms: number): void {
  for (let left = ms; left > 0; left -= 10) clock.tick(10);
}
/** Runs a script, and returns the milliseconds until it reported its end. */
function run(script: EffectBaseScript, ms = 2000): number | null {
  node.addScript(script);
  pass(ms);
  return landed && Math.round(landed / 10) * 10;
}

test('a hop of 10 takes 13 steps and ends a little before its goal', () => {
  const time = run(new BallisticScript(at(10), land));
  expect([time! >= 200 && time! <= 230, node.position]).toEqual([true, { x: expect.closeTo(9.36), y: 0, z: 0 }]);
});

test('a hop without distance ends at once', () => {
  expect(run(new BallisticScript(at(0), land), 20)).toBe(0);
});

test('a projectile turns towards its target; without duration it arrives at once, also on an arc', () => {
  expect(run(new TrajectoryScript(at(0), at(0, 0, 4), 300, land), 150)).toBeNull();
  expect([node.worldPosition.z, node.rotation.y]).toEqual([expect.closeTo(2, 0), expect.closeTo(0)]);
  pass(200);
  expect(landed).not.toBeNull();
  landed = null;
  expect(run(new ParabolaScript(at(0), at(3), 0, land), 20)).not.toBeNull();
});

const leaps = (intervals: number[], ends = [at(1), at(2), at(3)]): Leaps => {
  return { file: 'spark', start: at(0), ends, intervals, sound: 0 };
};
test.each<[string, () => EffectBaseScript, number]>([
  ['straight flights are as long as the pause before them', () => new SeriesLineScript(leaps([200, 300]), land), 800],
  ['the last pause counts for those that are missing', () => new SeriesLineScript(leaps([200]), land), 600],
  ['arcs follow each other', () => new SeriesBallisticScript(leaps([200, 300]), 400, land), 900],
  ['one target needs no pause', () => new SeriesBallisticScript(leaps([], [at(1)]), 400, land), 400],
  ['beams are seen until the last one has ended', () => new LaserScript(leaps([100, 100]), 500, land), 700],
  ['a pause after the last beam counts, too', () => new LaserScript(leaps([100, 100, 200]), 500, land), 900],
])('%s', (_, make, ms) => {
  expect(Math.abs(run(make())! - ms)).toBeLessThanOrEqual(40);
});

test('each leap sounds, and as loud as the first', () => {
  const play = vi.spyOn(SoundUtils, 'play').mockReturnValue();
  run(new SeriesLineScript({ ...leaps([200, 300]), sound: 7 }, land));
  expect(play.mock.calls).toEqual([
    [7, 1],
    [7, 1],
    [7, 1],
  ]);
});

test('a trajectory whose node was destroyed does not call back', () => {
  node.addScript(new TrajectoryScript(at(0), at(1), 100, land));
  node.destroy();
  pass(200);
  expect(landed).toBeNull();
});

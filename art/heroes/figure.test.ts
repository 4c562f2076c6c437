import { expect, test } from 'vitest';
import { render } from '../bake/render';
import { rect, sheet } from '../draw/svg';
import { BUILDS } from './builds';
import { figure, POSES, type Pose } from './figure';
import { heroNamed, ROSTER } from './roster';

const SIZE = 500;
/** The ground in the picture. */
const GROUND = 400;

/** How far a figure reaches above the ground, and below it. */
async function reach(pose: Pose): Promise<{ above: number; below: number }> {
  const { data } = await render(sheet(SIZE, SIZE, figure(heroNamed('烬羽'), pose), SIZE / 2, GROUND), 1);
  const rows = Array.from({ length: SIZE }, (_, y) => y).filter(y =>
    data.subarray(y * SIZE * 4, (y + 1) * SIZE * 4).some((value, i) => i % 4 === 3 && value > 128),
  );
  return { above: GROUND - rows[0], below: rows.at(-1)! - GROUND };
}

test('a figure stands on the ground, raises its sword, and leaps', async () => {
  const [standing, greeting, leaping] = await Promise.all((['stand', 'greet', 'leap'] as const).map(reach));
  expect(standing.above).toBeGreaterThan(280);
  expect(standing.above).toBeLessThan(310);
  expect(standing.below).toBeGreaterThan(0);
  expect(standing.below).toBeLessThan(16);
  expect(greeting.above).toBeGreaterThan(standing.above + 20);
  expect(leaping.below).toBeLessThan(-20);
});

test('every hero can take every pose, on either side', () => {
  for (const hero of ROSTER)
    for (const pose of Object.keys(POSES) as Pose[])
      for (const turn of [-28, 28]) expect(figure(hero, pose, { turn })).not.toMatch(/NaN|undefined|Infinity/);
});

test('hair does not cover what a small hero lifts', async () => {
  const side = 60;
  const box = rect(-side / 2, -side - 14, side, side, 0, { fill: '#ff00ff' });
  for (const name of ['雪绒', '影尾', '金穗']) {
    const hero = heroNamed(name);
    const { data } = await render(sheet(SIZE, SIZE, figure(hero, 'lift', { holds: box }), SIZE / 2, GROUND), 1);
    const seen = Array.from({ length: SIZE * SIZE }, (_, i) => data.subarray(i * 4, i * 4 + 3).join());
    // The hand and the light at its edge take a quarter.
    const whole = (side * BUILDS[hero.look.build!].size) ** 2;
    expect(seen.filter(colour => colour === '255,0,255').length / whole).toBeGreaterThan(0.72);
  }
});

import { drawEyes } from '../hero/eyes';
import { FacePaint } from '../hero/FacePaint';
import { adder } from '../mesh/adder';
import { MeshBuilder } from '../mesh/MeshBuilder';
import { both, type Point, plate, type Rows, stack, transformed, tube, vec3 } from '../mesh/piece';
import { blend } from '../mesh/skinning';
import { EYES, plain } from './body';

const NIGHT = '#3c3f86';
const BLUE = '#5f74c4';
const PALE = '#e9e4ff';
const GOLD = '#f4bd52';
const GLOW = '#7fe8ff';

/** A stout owl. Its wings are bound to the arm bones. */
export function owl(): MeshBuilder {
  const mesh = new MeshBuilder();
  const add = adder(mesh);
  const feathers = (_at: unknown, normal: { z: number }) => (normal.z > 0.55 ? PALE : normal.z > -0.2 ? BLUE : NIGHT);
  const trunk = stack('.16 .2, .3 .42 .4, .55 .52 .47, .85 .5 .44, 1.1 .4 .36, 1.25 .3 .28', 14, 2.1);
  mesh.add(trunk, blend('Hips', 'Chest', 0.45, 0.75), { colour: feathers });
  breast(add);

  const rings = '-.34 .3 .27, -.22 .48 .4, .08 .53 .43, .26 .47 .4, .42 .26 .24, .48 .06';
  const skull = transformed(stack(rings, 14, 2.3, 0), { at: [0, 1.46, 0] });
  const face = (at: { y: number }, normal: { z: number }) => (normal.z > 0.3 && at.y < 1.74 ? PALE : BLUE);
  mesh.add(skull, 'Head', { colour: face });
  both((s, name) => {
    const disc = stack('-.02 .235, .03 .2', 12);
    add(disc, 'Head', { colour: GOLD, shine: 0.4 }, { at: [0.215 * s, 1.47, 0.4], turn: [84, 0, -22 * s] });
    const tuft = plate('-.05 -.02, .22 .12, .42 .42, .2 .32, .02 .16', 0.05, 0.3);
    const around = s > 0 ? 0 : 180;
    add(tuft, 'Head', plain([NIGHT, BLUE]), { at: [0.12 * s, 1.72, 0.3], turn: [0, around, 6 * s], size: 1.15 });
    wing(add, s, name);
    const claws = stack('0 .1 .15 .04, .07 .09 .12 .03, .12 .05', 6);
    add(claws, `Foot_${name}`, plain(GOLD), { at: [0.18 * s, 0, 0.03] });
    add(stack('.06 .05, .3 .1', 6), `Shin_${name}`, plain(PALE), { at: [0.18 * s, 0, 0] });
  });
  // The eyes lie on the golden discs, slightly in front of the skull.
  const front = { ...skull, points: skull.points.map(point => point.clone().add(vec3(0, 0, 0.05))) };
  drawEyes(new FacePaint(mesh, front), { ...EYES, iris: GLOW, x: 0.205, y: 1.49, size: 1.2, shut: 1.5 });
  const beak = tube('0 1.44 .42, 0 1.36 .6, 0 1.22 .58', '.09, .06 .05, 0', 6);
  add(beak, 'Head', { colour: GOLD, shine: 0.5 });

  const plume = plate('0 .04, .1 -.05, .08 -.4, 0 -.5, -.08 -.4, -.1 -.05', 0.025, 0.3);
  for (const i of [-1, 0, 1]) {
    const colour = i ? [NIGHT, BLUE] : [BLUE, GOLD];
    add(plume, 'Cape_1', { colour }, { at: [i * 0.14, 0.46, -0.38], turn: [56, 0, i * 16] });
  }
  const gem = stack('-.14 0, 0 .075, .16 0', 6);
  const light = { colour: GLOW, to: '#ffffff', glow: 0.8 };
  add(gem, 'Head', light, { at: [0, 1.84, 0.33], turn: [-24, 0, 0] }, { crease: 20 });
  return mesh;
}

/** Three rows of small feathers. */
function breast(add: ReturnType<typeof adder>): void {
  const scale = plate('-.06 .05, .06 .05, .05 -.04, 0 -.09, -.05 -.04', 0.012, 0.3);
  const out = [-0.05, 0, 0.015];
  for (let row = 0; row < 3; row++) {
    const count = 4 - (row % 2);
    for (let i = 0; i < count; i++) {
      const x = (i - (count - 1) / 2) * 0.17;
      const at: Point = [x, 0.94 - row * 0.15, 0.47 - x * x * 0.9 + out[row]];
      add(scale, 'Chest', plain([BLUE, NIGHT]), { at, turn: [row ? -6 : -18, x * 110, 0] }, { ink: 0 });
    }
  }
}

/** A shoulder plate over two fans of feathers. */
function wing(add: ReturnType<typeof adder>, s: number, name: 'L' | 'R'): void {
  const fix = (line: Rows, bone: string, colour: string[], [x, y, z]: Point, tilt: number) =>
    add(plate(line, 0.03, 0.2), bone, { colour }, { at: [x * s, y, z], turn: [tilt, 90 * s, 0] }, { crease: 30 });
  const feather = (w: number, l: number) =>
    `${-w} 0, 0 .08, ${w} 0, ${w * 0.95} ${-l * 0.72}, 0 ${-l}, ${-w * 0.95} ${-l * 0.72}`;
  for (let i = 0; i < 3; i++) {
    fix(feather(0.13, 0.62), `Hand_${name}_point`, [NIGHT, GOLD], [0.585 - i * 0.01, 0.56, 0.1 - i * 0.14], 4 + i * 12);
  }
  for (let i = 0; i < 4; i++) {
    fix(feather(0.125, 0.5), `Fore_${name}`, [i % 2 ? BLUE : NIGHT, PALE], [0.61, 0.78, 0.17 - i * 0.135], i * 9);
  }
  const shoulder = '-.27 .02, -.16 .2, .08 .24, .26 .1, .27 -.16, .13 -.3, 0 -.24, -.13 -.32, -.26 -.2';
  fix(shoulder, `Arm_${name}`, [BLUE, PALE], [0.56, 0.94, -0.02], 0);
}

import { MathUtils } from 'three';
import { type Colour, light, mix } from '../../../draw/colour';
import type { Build } from '../../../heroes/builds';
import type { CampStyle } from '../../campStyles';
import { type Add, adder } from '../../mesh/adder';
import type { MeshBuilder, Paint, Skinning } from '../../mesh/MeshBuilder';
import {
  notched,
  type Point,
  parseRows,
  plate,
  type Rows,
  scaled,
  stack,
  type Transform,
  withoutEnds,
} from '../../mesh/piece';
import { blend } from '../../mesh/skinning';
import { proportionsOf } from '../proportions';

export const DARK = '#2c1e2a';
export const FUR = '#f0e4d2';
/** Band of a skirt's lower cap, which is seen as its inside. */
const INSIDE = -1;

const WAIST = blend('Hips', 'Chest', 0.5, 0.68);

/** Skinning of skirts: the top follows the hips, the hem the nearer leg. */
export const skirtSkinning =
  (length: number, pull: number, soft: number): Skinning =>
  ({ x, y }) => {
    const share = MathUtils.clamp((0.56 - y) / length, 0, 1) * pull;
    const left = MathUtils.clamp(0.5 + x / soft, 0, 1);
    return [
      ['Hips', 1 - share],
      ['Leg_L', share * left],
      ['Leg_R', share * (1 - left)],
    ];
  };

export interface Wearer {
  job: number;
  build: Build;
  campStyle: CampStyle;
  /** Every outfit comes in two cuts. */
  cut: 0 | 1;
  quality: number;
  skin: Colour;
  /** Rest position of the left fist. */
  hand: Point;
}

/** How `drawLimbs` has to draw arms and legs for an outfit. */
export interface LimbStyle {
  sleeve: Colour;
  /** Bare below the elbow. */
  bare?: boolean;
  leg: Colour;
  hand: Colour;
  boot: Paint;
  /** Rings at the wrist, and how they are painted. */
  cuff: Rows;
  cuffPaint: Paint;
  /** Draws no legs: a robe hides them. */
  legless?: boolean;
}

/** Adds an outfit's pieces to a hero's mesh, in the proportions of the hero's job. */
export class OutfitBuilder {
  readonly breadth: number;
  readonly limbs: number;
  readonly leather: Colour;
  readonly gem: Paint;
  readonly gold: Paint;
  readonly add: Add;

  constructor(
    readonly mesh: MeshBuilder,
    readonly wearer: Wearer,
  ) {
    const { breadth, limbs } = proportionsOf(wearer.job, wearer.build);
    const { glow, trim, main } = wearer.campStyle;
    this.breadth = breadth;
    this.limbs = limbs;
    this.leather = mix('#8a5a3a', main, 0.18);
    this.gem = { colour: glow, to: '#ffffff', glow: 0.8 };
    this.gold = { colour: trim, shine: 0.7 };
    this.add = adder(mesh);
  }

  /** Scales rings to the wearer's breadth, and their depth by a factor: [y, width, depth, z]. */
  fitted(rings: Rows, depth = 1): number[][] {
    return parseRows(rings).map(([y, a, b = a, z = 0]) => [y, a * this.breadth, b * depth, z]);
  }

  /** A skirt with a toothed hem, dark inside. */
  skirt(rings: number[][], colours: Colour[], teeth = 0, sides = 12): void {
    // Two rows, so that a band along the hem is even.
    const piece = notched(stack(rings, sides, 2.3, 0), 1, 2 * sides, teeth);
    const colour = (_middle: unknown, _normal: unknown, band: number) =>
      band === INSIDE ? DARK : colours[Math.min(band, colours.length - 1)];
    this.add(piece, skirtSkinning(0.3, 0.6, 0.16), { colour });
  }

  trunk(colour: Colour | Colour[]): void {
    const { breadth, limbs } = this;
    const rings = [
      [0.42, 0.1 * breadth, 0.1],
      [0.48, 0.155 * breadth, 0.125],
      [0.6, 0.135 * breadth, 0.115],
      [0.76, 0.19 * breadth, 0.14 * limbs],
      [0.87, 0.17 * breadth, 0.12 * limbs],
      [0.92, 0.085, 0.08],
    ];
    this.add(stack(rings, 12, 2.3), WAIST, { colour });
  }

  belt(colour: Colour): void {
    const rings = this.fitted('.555 .166 .146, .59 .168 .15, .63 .153 .138');
    this.add(withoutEnds(stack(rings, 12, 2.2), 12), WAIST, { colour }, {}, { ink: 0 });
  }

  /** Adds a buckle in front of the waist. */
  buckle(z: number): void {
    const { trim, deep } = this.wearer.campStyle;
    const piece = plate('-.05 .035, .05 .035, .05 -.035, -.05 -.035', 0.02, 0.42);
    const paint = { colour: [deep, light(trim, 0.25)], shine: 0.6 };
    this.add(piece, WAIST, paint, { at: [0, 0.592, z] }, { crease: 20, ink: 0 });
  }

  /** Adds a gem to the chest. It glows from quality 3 on. */
  jewel(y: number, z: number, height = 0.055): void {
    const piece = stack(`${-height} 0, 0 ${height} .035, ${height} 0`, 6);
    this.add(piece, 'Chest', this.wearer.quality > 2 ? this.gem : this.gold, { at: [0, y, z] }, { crease: 20, ink: 0 });
  }

  /** Adds the camp's emblem. */
  emblem(place: Transform, bone: Skinning, size: number, paint: Paint = { colour: this.wearer.campStyle.trim }): void {
    this.add(plate(scaled(this.wearer.campStyle.emblem, size), 0.012, 0.2), bone, paint, place, { crease: 50, ink: 0 });
  }
}

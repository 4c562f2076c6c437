import { MathUtils } from 'three';
import type { Colour } from '../../draw/colour';
import type { Stroke } from '../../draw/ink';
import { decalOn, heldOn, strokeOn } from '../mesh/decal';
import type { MeshBuilder, Skinning } from '../mesh/MeshBuilder';
import { connectRows, type Piece, vec3 } from '../mesh/piece';
import { linesOf } from './pathData';
import { HEAD_Y } from './proportions';

/** Units of the model per unit of a card. */
export const UNIT = 0.0084;
/** The middle of a card's face, and the height of its eyes. */
const MIDDLE = 96.5;
const EYE_LINE = 98;
/** Height of the eyes. */
export const EYES_Y = HEAD_Y - 0.055;
/** A card shows a face half from the side, so its far half is narrower by this factor. */
const TURNED = 1.15;
/** A face is flatter than on the card, and bent around a head of this radius. */
const FLAT = 0.81;
const RADIUS = 0.36;

/** Where a point of the card lies on the front of the head. */
export const onHead = ([x, y]: number[]): number[] => {
  const aside = (x - MIDDLE) * UNIT * (x < MIDDLE ? TURNED : 1);
  // The chin is nearer: it would hide the mouth from above.
  const raised = MathUtils.clamp((y - 112) / 28, 0, 1) * 8;
  return [Math.sin(aside / RADIUS) * RADIUS, EYES_Y + (EYE_LINE - y + raised) * UNIT * FLAT];
};

/** Rows of a cushion: share of the way to its edge, and of its height. */
const CUSHION = [
  [1, -0.3],
  [0.86, 0.3],
  [0.5, 0.78],
];

/** How far the surface of a face reaches, and what hangs from its chin. */
const depthAt = (x: number, y: number): number =>
  0.345 * Math.sqrt(Math.max(0.05, 1 - (x / 0.37) ** 2)) - Math.max(0, HEAD_Y - 0.25 - y) * 0.25;

export interface Layer {
  /** Distance from the surface: higher shapes cover lower ones. */
  lift?: number;
  glow?: number;
  /** End of a gradient, upwards or from the centre. */
  to?: Colour;
  fromCentre?: boolean;
  bone?: Skinning;
  /** Parts into which each curve is cut. */
  steps?: number;
}

/** Draws on a head with the shapes of its card. */
export class FacePaint {
  constructor(
    readonly mesh: MeshBuilder,
    readonly skull: Piece,
  ) {}

  /** Fills an outline in the model's units. */
  fill(outline: number[][], colour: Colour, { lift = 0.01, fromCentre, ...layer }: Layer = {}): void {
    this.#add(decalOn(this.skull, heldOn(this.skull, outline), lift, fromCentre), colour, layer);
  }

  /** Draws a line in the model's units. Its width is in those of the card. */
  stroke(line: number[][], colour: Colour, width: number, { lift = 0.012, ...layer }: Layer = {}): void {
    const path = heldOn(this.skull, line).map(([x, y]) => [x, y, (width / 2) * UNIT]);
    this.#add(strokeOn(this.skull, path, lift), colour, layer);
  }

  /** Fills a card's path data. */
  fillPath([path, colour]: readonly [path: string, colour: Colour], layer?: Layer): void {
    for (const line of linesOf(path, layer?.steps)) this.fill(line.map(onHead), colour, layer);
  }

  /** Draws a card's path data as lines. */
  strokePath([path, colour, width]: Stroke, layer?: Layer): void {
    for (const line of linesOf(path, layer?.steps)) this.stroke(line.map(onHead), colour, width, layer);
  }

  /** Adds a card's path data as a cushion around a point of the card, such as a beard or a muzzle. Draws on it. */
  cushion(path: string, top: number[], colour: Colour, rise: number): FacePaint {
    const outline = linesOf(path, 3)[0].slice(0, -1).map(onHead);
    const middle = onHead(top);
    const place = ([x, y]: number[], share: number, height: number) => {
      const [a, b] = [middle[0] + (x - middle[0]) * share, middle[1] + (y - middle[1]) * share];
      return vec3(a, b, depthAt(a, b) + rise * height);
    };
    const rows = CUSHION.map(([share, height]) => outline.map(point => place(point, share, height)));
    const piece = connectRows([...rows, [place(middle, 0, 1)]]);
    this.mesh.add(piece, 'Head', { colour, glow: 0.35 }, { crease: 180 });
    return new FacePaint(this.mesh, piece);
  }

  #add(piece: Piece, colour: Colour, { to, glow = 0.5, bone = 'Head' }: Layer): void {
    this.mesh.add(piece, bone, { colour, to, glow }, { decal: true });
  }
}

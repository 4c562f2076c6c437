import { Color, MathUtils, type Vector3 } from 'three';
import type { Colour } from '../../draw/colour';
import { type Piece, v } from './piece';

/** The plum to which lines and hollows tend: nothing is ever shaded with black. */
const INK = '#2a1636';
/** How far the ink line stands out. */
const LINE = 0.0105;
/** A line round smaller pieces would only be noise. */
const TINY = 0.085;
/** Triangles are tried against rays in groups of so many. */
const GROUP = 40;

/** A colour, or one for each band, or one chosen by a triangle's middle, normal and band. */
export type Tone = Colour | Colour[] | ((middle: Vector3, normal: Vector3, band: number) => Colour);

export interface Paint {
  colour: Tone;
  /** What the colour becomes at the far end. */
  to?: Colour;
  /** 0 cloth to 1 metal. */
  shine?: number;
  /** 0 lit by the sun to 1 a light of its own. */
  glow?: number;
}

export type Weights = [bone: string, weight: number][];
/** The bone with which a piece moves, or the shares of several, by the point. */
export type Bind = string | ((point: Vector3) => Weights);

export interface Finish {
  /** Edges sharper than this many degrees stay hard. */
  crease?: number;
  /** The strength of the ink line around the piece; 0 for none. */
  ink?: number;
  /** Laid upon another piece: it throws and takes no shade, and is open at the back. */
  decal?: boolean;
  /** Whether its hollows are darkened. */
  shaded?: boolean;
  /** Not a closed body: its triangles are taken as they lie. */
  open?: boolean;
}

export interface Vertex {
  at: Vector3;
  normal: Vector3;
  colour: Color;
  shine: number;
  glow: number;
  weights: Weights;
  shaded: boolean;
  /** The normal of the whole point, across hard edges. */
  out: Vector3;
  /** For a vertex of an ink line: the one it belongs to. */
  lineOf?: Vertex;
  /** Never to be seen; too deep in a nook for a line. */
  hidden?: boolean;
  nook?: boolean;
}

export type Triangle = [Vector3, Vector3, Vector3];

/** A group of triangles that covers what lies behind it. */
export interface Shell {
  middle: Vector3;
  radius: number;
  triangles: Triangle[];
  bone?: string;
}

export interface Lamp {
  at: Vector3;
  colour: Color;
  reach: number;
}

/** A body under work: pieces are added, then it is shaded once and for all (`bake`). */
export class Clay {
  vertices: Vertex[] = [];
  index: number[] = [];
  /** So many of the first indices are the body; ink lines follow. */
  solid = 0;
  readonly shells: Shell[] = [];
  /** Lights whose glow is painted on what stands around them. */
  readonly lamps: Lamp[] = [];

  add(piece: Piece, bone: Bind, paint: Paint, finish: Finish = {}): void {
    const { crease = 50, ink = 1, decal = false, shaded = !decal, open = decal } = finish;
    const surface = new Surface(piece, open);
    const weights = (point: Vector3): Weights => (typeof bone === 'string' ? [[bone, 1]] : bone(point));
    const first = this.#cover(surface, paint, weights, crease, shaded);
    if (decal) return;
    this.#addShells(surface, typeof bone === 'string' ? bone : undefined);
    if (ink && !surface.isTiny) this.#draw(surface, first, surface.toneOf(paint.colour, 0), weights, ink);
  }

  /** Gives every triangle its corners; equal ones are shared. Returns the first vertex of each point. */
  #cover(
    surface: Surface,
    paint: Paint,
    weights: (point: Vector3) => Weights,
    crease: number,
    shaded: boolean,
  ): Vertex[] {
    const { piece, out } = surface;
    const limit = Math.cos(crease * MathUtils.DEG2RAD);
    const seen = new Map<string, number>();
    const first: Vertex[] = [];
    for (const [i, triangle] of surface.triangles.entries()) {
      for (const k of triangle) {
        const tone = surface.toneOf(paint.colour, i);
        const normal = surface.normalAt(k, i, limit);
        const key = [k, tone, ...normal.toArray().map(n => Math.round(n * 50))].join();
        if (!seen.has(key)) {
          const colour = new Color(tone);
          if (paint.to) colour.lerp(new Color(paint.to), piece.way[k]);
          const { shine = 0, glow = 0 } = paint;
          const at = piece.points[k];
          const vertex = { at, normal, colour, shine, glow, weights: weights(at), shaded, out: out[k] };
          seen.set(key, this.vertices.push(vertex) - 1);
          first[k] ??= vertex;
        }
        this.index.push(seen.get(key)!);
      }
    }
    return first;
  }

  #addShells({ piece, triangles }: Surface, bone?: string): void {
    for (let i = 0; i < triangles.length; i += GROUP) {
      const group = triangles.slice(i, i + GROUP).map(t => t.map(k => piece.points[k]) as Triangle);
      const corners = group.flat();
      const middle = meanOf(corners);
      const radius = Math.max(...corners.map(corner => corner.distanceTo(middle)));
      this.shells.push({ middle, radius, triangles: group, bone });
    }
  }

  /** The ink line: the same piece inside out, a little bigger. */
  #draw(surface: Surface, first: Vertex[], tone: Colour, weights: (point: Vector3) => Weights, ink: number): void {
    const { piece, triangles, out } = surface;
    const base = this.vertices.length;
    const colour = new Color(tone).multiplyScalar(0.25).lerp(new Color(INK), 0.65);
    for (const [k, point] of piece.points.entries()) {
      const at = point.clone().addScaledVector(out[k], LINE * ink);
      const line = { shine: 1, glow: 1, shaded: false, lineOf: first[k] };
      this.vertices.push({ at, normal: out[k], colour, weights: weights(point), out: out[k], ...line });
    }
    for (const [a, b, c] of triangles) this.index.push(base + a, base + c, base + b);
  }
}

const meanOf = (points: Vector3[]): Vector3 =>
  points.reduce((sum, point) => sum.addScaledVector(point, 1 / points.length), v());

/** A piece whose triangles all look outwards, with their normals. */
class Surface {
  readonly triangles: Piece['triangles'];
  /** The smooth normal of each point. */
  readonly out: Vector3[];
  readonly #flat: Vector3[];
  readonly #unit: Vector3[];
  readonly #around: number[][];

  constructor(
    readonly piece: Piece,
    open: boolean,
  ) {
    const { points, triangles } = piece;
    const volume = triangles.reduce((sum, [a, b, c]) => sum + points[a].dot(points[b].clone().cross(points[c])), 0);
    this.triangles = !open && volume < 0 ? triangles.map(([a, b, c]) => [a, c, b]) : triangles;
    this.#flat = this.triangles.map(([a, b, c]) =>
      points[b].clone().sub(points[a]).cross(points[c].clone().sub(points[a])),
    );
    this.#unit = this.#flat.map(normal => normal.clone().normalize());
    this.#around = points.map(() => []);
    for (const [i, triangle] of this.triangles.entries()) for (const k of triangle) this.#around[k].push(i);
    this.out = this.#around.map(list => list.reduce((sum, i) => sum.add(this.#flat[i]), v()).normalize());
  }

  get isTiny(): boolean {
    const middle = meanOf(this.piece.points);
    return this.piece.points.every(point => point.distanceTo(middle) < TINY);
  }

  /** The normal of a point as one triangle sees it: hard where the next triangle turns away sharply. */
  normalAt(point: number, triangle: number, limit: number): Vector3 {
    const normal = v();
    for (const i of this.#around[point]) {
      if (i === triangle || this.#unit[i].dot(this.#unit[triangle]) > limit) normal.add(this.#flat[i]);
    }
    return normal.normalize();
  }

  toneOf(tone: Tone, triangle: number): Colour {
    const band = this.piece.bands[triangle];
    if (Array.isArray(tone)) return tone[Math.max(0, Math.min(band, tone.length - 1))];
    if (typeof tone === 'string') return tone;
    const [a, b, c] = this.triangles[triangle].map(k => this.piece.points[k]);
    return tone(a.clone().add(b).add(c).divideScalar(3), this.#unit[triangle], band);
  }
}

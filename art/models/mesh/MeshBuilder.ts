import { Color, MathUtils, type Vector3 } from 'three';
import type { Colour } from '../../draw/colour';
import { Occluder, type Triangle } from './Occluder';
import { meanOf, type Piece, vec3 } from './piece';

/** Plum tint of the outlines: nothing in the art style is shaded with black. */
const INK = '#2a1636';
/** Width of the outlines in model units. */
const OUTLINE_WIDTH = 0.017;
/** Pieces with a smaller radius, in model units, get no outline: it would only be visual noise. */
const MIN_OUTLINED_RADIUS = 0.085;

/** Squared distance below which two normals count as one. */
const SAME = 1e-4;

/** One colour, one per band, or a function of a triangle's centre, normal and band. */
type Tone = Colour | Colour[] | ((middle: Vector3, normal: Vector3, band: number) => Colour);

export interface Paint {
  colour: Tone;
  /** End colour of a gradient along the piece. */
  to?: Colour;
  /** The colour at each point, by its place and smooth normal. It flows where `colour` has edges between triangles. */
  flow?: (at: Vector3, normal: Vector3) => Colour;
  /** From 0 (matt cloth) to 1 (metal). */
  shine?: number;
  /** From 0 (lit by the scene) to 1 (emissive). */
  glow?: number;
}

export type BoneWeights = [bone: string, weight: number][];
/** Skinning: one bone for the whole piece, or bone weights for each point. */
export type Skinning = string | ((point: Vector3) => BoneWeights);

export interface PieceOptions {
  /** Angle in degrees: sharper edges are shaded hard, others smooth. */
  crease?: number;
  /** Width of the outline relative to the default; 0 for none. */
  ink?: number;
  /** Flat shape on another piece's surface: has no back and no outline, and neither casts nor receives baked shade. */
  decal?: boolean;
  /** Whether it receives baked ambient occlusion. */
  shaded?: boolean;
  /** Not a closed mesh: the winding of its triangles is kept, because it has no inside. */
  open?: boolean;
  /** Bone of which a piece with several bones hides what lies inside it. */
  covers?: string;
}

export interface Vertex {
  at: Vector3;
  normal: Vector3;
  colour: Color;
  shine: number;
  glow: number;
  weights: BoneWeights;
  shaded: boolean;
  /** Smooth normal of the point, averaged across hard edges. */
  smoothNormal: Vector3;
  /** Set for the vertices of outlines: the surface vertex that they belong to. */
  outlineOf?: Vertex;
  /** Enclosed by other pieces, so that it can be removed. */
  hidden?: boolean;
  /** In a gap too narrow for an outline. */
  isInGap?: boolean;
}

export interface Lamp {
  at: Vector3;
  colour: Color;
  reach: number;
}

/** Builder of one mesh: pieces are added, then `bake` writes the shade into the vertex colours. */
export class MeshBuilder {
  vertices: Vertex[] = [];
  index: number[] = [];
  /** Number of indices of the surface, set by `bake`. The outlines' indices follow them. */
  solid = 0;
  readonly occluders: Occluder[] = [];
  /** Point lights that are baked into the vertex colours around them. */
  readonly lamps: Lamp[] = [];

  add(piece: Piece, bone: Skinning, paint: Paint, finish: PieceOptions = {}): void {
    const { crease = 50, ink = 1, decal = false, shaded = !decal, open = decal, covers } = finish;
    const surface = new Surface(piece, open);
    const weights = (point: Vector3): BoneWeights => (typeof bone === 'string' ? [[bone, 1]] : bone(point));
    const first = this.#addSurface(surface, paint, weights, crease, shaded);
    if (decal) return;
    const triangles = surface.triangles.map(corners => corners.map(k => piece.points[k]) as Triangle);
    this.occluders.push(new Occluder(triangles, typeof bone === 'string' ? bone : covers));
    if (ink && !surface.isTiny) this.#addOutline(surface, first, surface.toneOf(paint.colour, 0), weights, ink);
  }

  /** Adds the surface's triangles with shared vertices. Returns the first vertex of each point. */
  #addSurface(
    surface: Surface,
    paint: Paint,
    weights: (point: Vector3) => BoneWeights,
    crease: number,
    shaded: boolean,
  ): Vertex[] {
    const { piece, smoothNormals } = surface;
    const limit = Math.cos(crease * MathUtils.DEG2RAD);
    /** The vertices of each point, and their numbers. */
    const seen: { tone: Colour; normal: Vector3; number: number }[][] = piece.points.map(() => []);
    const first: Vertex[] = [];
    for (const [i, triangle] of surface.triangles.entries()) {
      for (const k of triangle) {
        const tone = surface.toneOf(paint.colour, i);
        const normal = piece.normals?.[k] ?? surface.normalAt(k, i, limit);
        let known = seen[k].find(one => one.tone === tone && one.normal.distanceToSquared(normal) < SAME);
        if (!known) {
          const colour = new Color(paint.flow?.(piece.points[k], smoothNormals[k]) ?? tone);
          if (paint.to) colour.lerp(new Color(paint.to), piece.gradient[k]);
          const { shine = 0, glow = 0 } = paint;
          const at = piece.points[k];
          const vertex = {
            at,
            normal,
            colour,
            shine,
            glow,
            weights: weights(at),
            shaded,
            smoothNormal: smoothNormals[k],
          };
          known = { tone, normal, number: this.vertices.push(vertex) - 1 };
          seen[k].push(known);
          first[k] ??= vertex;
        }
        this.index.push(known.number);
      }
    }
    return first;
  }

  /** Adds the outline: a slightly larger copy with flipped triangles, of which only the rim is visible. */
  #addOutline(
    surface: Surface,
    first: Vertex[],
    tone: Colour,
    weights: (point: Vector3) => BoneWeights,
    ink: number,
  ): void {
    const { piece, triangles, smoothNormals } = surface;
    const base = this.vertices.length;
    const colour = new Color(tone).multiplyScalar(0.25).lerp(new Color(INK), 0.65);
    for (const [k, point] of piece.points.entries()) {
      const at = point.clone().addScaledVector(smoothNormals[k], OUTLINE_WIDTH * ink);
      const line = { shine: 1, glow: 1, shaded: false, outlineOf: first[k] };
      this.vertices.push({
        at,
        normal: smoothNormals[k],
        colour,
        weights: weights(point),
        smoothNormal: smoothNormals[k],
        ...line,
      });
    }
    for (const [a, b, c] of triangles) this.index.push(base + a, base + c, base + b);
  }
}

/** A piece's triangles, wound so that they face outwards, and their normals. */
class Surface {
  readonly triangles: Piece['triangles'];
  /** The smooth normal of each point. */
  readonly smoothNormals: Vector3[];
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
    this.smoothNormals = this.#around.map(list => list.reduce((sum, i) => sum.add(this.#flat[i]), vec3()).normalize());
  }

  get isTiny(): boolean {
    const middle = meanOf(this.piece.points);
    return this.piece.points.every(point => point.distanceTo(middle) < MIN_OUTLINED_RADIUS);
  }

  /** Normal of a point within one triangle. Neighbours count if the cosine of the angle to them exceeds `limit`. */
  normalAt(point: number, triangle: number, limit: number): Vector3 {
    if (limit === -1) return this.smoothNormals[point];
    const normal = vec3();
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

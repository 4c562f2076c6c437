import { type Colour, dark } from '../draw/colour';
import { INK, line, stroke } from '../draw/ink';
import { path, type Svg } from '../draw/svg';

interface Expression {
  /** Path data of both eyebrows. */
  brows: string;
  /** Share of the eye that the upper lid leaves open. Closed eyes are arcs: with `merry` cheeks they bend upwards. */
  open?: number;
  merry?: boolean;
  /** How much the eyes slant. */
  slant?: number;
  /** Path data of a closed mouth. */
  lips?: string;
  /** Path data of an open mouth, and of the teeth in it. */
  mouth?: string;
  teeth?: string;
}

const LOWERED = 'M65 83L88 89M103 89L130 80';
const RELAXED = 'M66 84Q77 77 88 83M103 82Q116 74 129 81';
const RAISED = 'M66 80Q77 72 88 80M103 78Q116 69 130 78';

export const EXPRESSIONS = {
  calm: { brows: RELAXED, lips: 'M88 126Q97 130 106 125' },
  smile: {
    brows: RELAXED,
    mouth: 'M86 123Q97 127 109 122Q105 134 96 133.5Q89 132 86 123Z',
    teeth: 'M90 125.5Q97 127.5 105 125',
  },
  fierce: { brows: LOWERED, slant: 4, lips: 'M86 129Q96 123 109 128' },
  gentle: { brows: RAISED, open: 0, lips: 'M88 125Q97 132 107 124' },
  merry: {
    brows: RAISED,
    open: 0,
    merry: true,
    mouth: 'M82 120Q97 125 113 119Q109 138 96 137Q86 136 82 120Z',
    teeth: 'M87 123.5Q97 126.5 108 122.5',
  },
  proud: { brows: 'M66 82L88 86M103 85Q117 77 130 82', open: 0.64, slant: 2, lips: 'M89 128Q99 129 109 123' },
  sly: {
    brows: 'M65 86L88 88M103 83Q116 69 131 77',
    open: 0.7,
    slant: 3,
    lips: 'M86 126Q98 131 112 119M110 118L114 121',
  },
  weary: { brows: 'M66 85Q78 82 88 75M103 74Q116 79 130 83', open: 0, lips: 'M88 130Q97 123 107 130' },
  roar: {
    brows: LOWERED,
    slant: 4,
    mouth: 'M82 122Q97 115 114 121L110 136Q97 141 86 136Z',
    teeth: 'M87 122.5Q97 118.5 109 122',
  },
} satisfies Record<string, Expression>;
export type Mood = keyof typeof EXPRESSIONS;

export const expressionOf = (mood: Mood): Expression => EXPRESSIONS[mood];

/** Colours of an open mouth and of its edge, and widths of that line and of the teeth. */
export const MOUTH = { inside: '#8c2438', edge: '#4a1228', width: 2.4, teeth: 2.8 };

export function mouth(mood: Mood, lipColour: Colour): Svg {
  const { lips, mouth: open, teeth } = expressionOf(mood);
  if (lips) return stroke(lips, lipColour, 3);
  return path(open!, { fill: MOUTH.inside, ...line(MOUTH.width, MOUTH.edge) }) + stroke(teeth!, '#fff', MOUTH.teeth);
}

export const WRINKLES =
  'M80 112Q74 120 76 129M114 111Q122 119 120 129M66 110Q74 115 84 110M107 110Q117 115 127 109M80 68Q97 63 118 68';
/** Lines of an old face. */
export const wrinkles = (shade: Colour): Svg => stroke(WRINKLES, dark(shade, 0.35), 2.2, 0.75);

/** Closed eye: an arc, with lashes at its outer corner. */
export function closedEye(cx: number, cy: number, w: number, merry: boolean, far: boolean): Svg {
  const bend = merry ? -w * 0.95 : w * 0.75;
  const corner = far ? cx - w : cx + w;
  const lash = merry ? '' : `M${corner} ${cy}l${far ? -5 : 5} 3`;
  return stroke(`M${cx - w} ${cy}Q${cx} ${cy + bend} ${cx + w} ${cy}${lash}`, INK, 3.8);
}

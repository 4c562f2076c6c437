import { type Colour, dark, light, mix } from '../draw/colour';
import { INK, line, type Stroke, shape, stroke } from '../draw/ink';
import { clipped, ellipse, linearXY, path, radial, type Svg } from '../draw/svg';
import { EARS } from './ears';
import { closedEye, expressionOf, mouth, wrinkles } from './expression';
import { eye } from './eye';
import { HAIR } from './hair';
import type { FullLook } from './look';

/** Skin is shaded towards wine red, never towards grey. */
export const warm = (skin: Colour, share: number): Colour => mix(skin, '#8a2a4c', share);

/** Path data of the faces' outlines. */
export const OUTLINE = {
  soft:
    'M61 84C60 102 64 114 73 123C82 132 88 138 95 138C106 138 123 130 132 116C139 104 141 92 139 78' +
    'C137 54 120 42 100 42C78 42 62 58 61 84Z',
  firm:
    'M60 80C59 99 61 112 66 122C74 134 84 142 96 142C112 142 128 133 135 118C140 104 142 92 140 76' +
    'C137 52 119 41 100 41C79 41 62 56 60 80Z',
  round:
    'M57 88C56 106 62 119 73 127C82 134 89 138 97 138C109 138 124 132 134 121C143 110 145 96 141 80' +
    'C138 54 120 42 100 42C78 42 59 60 57 88Z',
  long:
    'M62 80C61 100 64 116 72 128C80 138 88 146 96 146C106 146 120 134 129 120C137 106 140 92 138 76' +
    'C136 52 119 41 100 41C79 41 63 56 62 80Z',
  wide:
    'M57 84C54 102 57 118 64 127C74 139 84 144 98 144C118 144 134 136 140 121C146 105 146 92 143 78' +
    'C139 54 121 42 100 42C78 42 61 60 57 84Z',
};
/** Size of the eyes, how much lower they are, breadth of the eyebrows, and path data of the nose. */
export const AGES = {
  young: { eyes: 1.2, lower: 5, brows: 0.85, nose: 'M94 115Q96 117.5 99 115' },
  grown: { eyes: 1, lower: 0, brows: 1, nose: 'M94 107Q90 114 93 116.5L97 117' },
  old: { eyes: 0.8, lower: 0, brows: 1.6, nose: 'M95 101Q85 113 89 117Q95 121 102 116' },
};
/** Large eyes with lashes, thin eyebrows, red cheeks. */
export const isSoft = ({ face }: Pick<FullLook, 'face'>): boolean =>
  face === 'soft' || face === 'round' || face === 'long';

/** Path data of the shadow under a hood or helmet. Without one, the outline of the hair casts the shadow. */
const BROW_SHADOW = 'M40 30H160V86C120 70 82 72 62 90V140L40 140Z';

const SCAR: Stroke = ['M122 72L113 118', '#b83a50', 3.2];
const WAR_PAINT = 'M66 106L76 122M59 112L68 127M126 106L118 122M135 110L126 126';
/** A patch over one eye: its band, and path data and colour of its cover. */
export const PATCH = {
  band: ['M56 88L66 94M88 92L122 62', INK, 3.4] satisfies Stroke,
  cover: ['M65 91C72 86 84 86 90 91C91 104 84 111 77 111C69 110 64 102 65 91Z', '#3a2b3f'],
} as const;

/** The lines of a face, on the card and on the 3D model. */
export function faceLines(look: FullLook): Record<'nose' | 'brows' | 'warPaint' | 'scar', Stroke> {
  const { skin, mood, age, hairColour, colour } = look;
  const { brows, nose } = AGES[age];
  return {
    nose: [nose, mix(warm(skin, 0.36), INK, 0.25), 2.6],
    brows: [expressionOf(mood).brows, dark(hairColour, 0.35), (isSoft(look) ? 3.4 : 5.4) * brows],
    warPaint: [WAR_PAINT, colour, 4],
    scar: SCAR,
  };
}
/** Colour of a closed mouth. */
export const lipsOn = (skin: Colour): Colour => dark(warm(skin, 0.36), 0.6);

function cheeks(look: FullLook, bare: boolean): Svg {
  const soft = isSoft(look);
  const tone = warm(look.skin, 0.36);
  const blush = radial([
    [0, '#ff4a3c', soft ? 0.5 : 0.2],
    [1, '#ff4a3c', 0],
  ]);
  const above = bare ? look.hair && HAIR[look.hair].front : BROW_SHADOW;
  const stubble = 'M56 100C62 116 70 121 80 120C90 117 102 117 112 120C124 120 136 112 144 96L144 150L56 150Z';
  return clipped(
    [
      path('M126 40C120 74 128 104 102 146L152 150L152 40Z', { fill: tone, opacity: 0.32 }),
      above ? path(above, { fill: tone, opacity: 0.55, transform: 'translate(2 7)' }) : '',
      ellipse(72, 114, 12, 8, { fill: blush }),
      ellipse(122, 115, 14, 8.5, { fill: blush }),
      look.marks.includes('marks') ? stroke(...faceLines(look).warPaint) : '',
      look.marks.includes('stubble') ? path(stubble, { fill: '#5a3a50', opacity: 0.24 }) : '',
    ],
    OUTLINE[look.face],
  );
}

function eyes(look: FullLook): Svg {
  const soft = isSoft(look);
  const { open = 1, merry = false, slant = 0.5 } = expressionOf(look.mood);
  const age = AGES[look.age];
  const height = (soft ? 15 : 10.5) * age.eyes;
  const wide = age.eyes ** 0.5;
  const y = 98 + age.lower;
  const style = { glow: look.marks.includes('glow'), lash: soft, slant, open };
  const patch = stroke(...PATCH.band) + shape(...PATCH.cover, 2.6);
  const one = (x: number, w: number, h: number, far: boolean): Svg =>
    open || style.glow
      ? eye(x, y + Number(far), w, h, look.iris, { ...style, far })
      : closedEye(x, y + 3, w, merry, far);
  return (
    (look.marks.includes('patch') ? patch : one(77, (soft ? 11.5 : 10.5) * wide, height, true)) +
    one(114, (soft ? 14 : 13) * wide, height * 1.05, false) +
    stroke(...faceLines(look).brows)
  );
}

/** The closed mouth between two tusks. */
export const TUSKED_LIPS: Stroke = ['M82 128Q96 123 112 128', INK, 3.2];

function mouthOf({ skin, mood, marks }: FullLook): Svg {
  if (marks.includes('tusks')) {
    const tusks = 'M83 129L85 112L92 128ZM103 128L110 110L114 128Z';
    return (mood === 'roar' ? mouth(mood, INK) : stroke(...TUSKED_LIPS)) + path(tusks, { fill: '#fff6e0', ...line(2) });
  }
  return mouth(mood, lipsOn(skin));
}

/** Path data of a beard, and of the mouth and the strands in it. */
export const BEARD = {
  outline:
    'M59 104C65 118 76 120 88 119C94 115 100 115 106 119C120 120 133 116 140 100C148 128 140 154 124 170' +
    'L111 163L98 182L86 163L73 168C58 152 55 126 59 104Z',
  mouth: 'M86 126Q96 130 108 125',
  strands: 'M76 132C78 144 82 152 86 160M98 138L98 172M120 130C118 144 114 152 110 160',
};
export const MOUSTACHE =
  'M97 118C104 114 116 118 124 130C114 131 104 130 97 125C90 130 80 132 70 131C78 118 90 114 97 118Z';

const beard = (colour: Colour): Svg =>
  shape(BEARD.outline, colour) + stroke(BEARD.mouth, INK, 3) + stroke(BEARD.strands, dark(colour, 0.5), 2.2);

/** A human face, without hair. `bare` = no headgear hides hair and ears. */
export function face(look: FullLook, bare: boolean): Svg {
  const { skin, marks } = look;
  const tone = warm(skin, 0.36);
  return [
    EARS[bare ? look.ears : 'none'](skin, look.colour),
    path(OUTLINE[look.face], {
      fill: linearXY(66, 50, 142, 142, [light(skin, 0.55), [0.55, skin], mix(skin, tone, 0.45)]),
      ...line(3, dark(warm(skin, 0.3), 0.68)),
    }),
    cheeks(look, bare),
    eyes(look),
    look.age === 'old' ? wrinkles(warm(skin, 0.36)) : '',
    stroke(...faceLines(look).nose),
    mouthOf(look),
    marks.includes('scar') ? stroke(...SCAR) : '',
    marks.includes('beard') ? beard(look.hairColour) : '',
    marks.includes('moustache') ? shape(MOUSTACHE, look.hairColour, 2.6) : '',
  ].join('');
}

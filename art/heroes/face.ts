import { type Colour, dark, light, mix } from '../draw/colour';
import { INK, line, shape, stroke } from '../draw/ink';
import { clip, ellipse, group, linearXY, path, radial, type Svg } from '../draw/svg';
import { EARS } from './ears';
import { eye } from './eye';
import { HAIR } from './hair';
import type { FullLook } from './look';

/** Skin is shaded towards wine red, never towards grey. */
export const warm = (skin: Colour, share: number): Colour => mix(skin, '#8a2a4c', share);

const OUTLINE = {
  soft:
    'M61 84C60 102 64 114 73 123C82 132 88 138 95 138C106 138 123 130 132 116C139 104 141 92 139 78' +
    'C137 54 120 42 100 42C78 42 62 58 61 84Z',
  firm:
    'M60 80C59 99 61 112 66 122C74 134 84 142 96 142C112 142 128 133 135 118C140 104 142 92 140 76' +
    'C137 52 119 41 100 41C79 41 62 56 60 80Z',
  wide:
    'M57 84C54 102 57 118 64 127C74 139 84 144 98 144C118 144 134 136 140 121C146 105 146 92 143 78' +
    'C139 54 121 42 100 42C78 42 61 60 57 84Z',
};
/** Path data of the shadow under a hood or helmet. Without one, the outline of the hair casts the shadow. */
const BROW_SHADOW = 'M40 30H160V86C120 70 82 72 62 90V140L40 140Z';

function cheeks(look: FullLook, bare: boolean): Svg {
  const soft = look.face === 'soft';
  const tone = warm(look.skin, 0.36);
  const blush = radial([
    [0, '#ff4a3c', soft ? 0.5 : 0.2],
    [1, '#ff4a3c', 0],
  ]);
  const above = bare ? look.hair && HAIR[look.hair].front : BROW_SHADOW;
  const painted = 'M66 106L76 122M59 112L68 127M126 106L118 122M135 110L126 126';
  const stubble = 'M56 100C62 116 70 121 80 120C90 117 102 117 112 120C124 120 136 112 144 96L144 150L56 150Z';
  return group(
    [
      path('M126 40C120 74 128 104 102 146L152 150L152 40Z', { fill: tone, opacity: 0.32 }),
      above ? path(above, { fill: tone, opacity: 0.55, transform: 'translate(2 7)' }) : '',
      ellipse(72, 114, 12, 8, { fill: blush }),
      ellipse(122, 115, 14, 8.5, { fill: blush }),
      look.marks.includes('marks') ? stroke(painted, look.colour, 4) : '',
      look.marks.includes('stubble') ? path(stubble, { fill: '#5a3a50', opacity: 0.24 }) : '',
    ],
    { clipPath: clip(path(OUTLINE[look.face])) },
  );
}

function eyes(look: FullLook): Svg {
  const soft = look.face === 'soft';
  const height = soft ? 15 : 10.5;
  const style = { glow: look.marks.includes('glow'), lash: soft, slant: look.mood === 'fierce' ? 4 : 0.5 };
  const patch =
    stroke('M56 88L66 94M88 92L122 62', INK, 3.4) +
    shape('M65 91C72 86 84 86 90 91C91 104 84 111 77 111C69 110 64 102 65 91Z', '#3a2b3f', 2.6);
  const left = look.marks.includes('patch')
    ? patch
    : eye(77, 99, soft ? 11.5 : 10.5, height, look.iris, { ...style, far: true });
  const brows = look.mood === 'fierce' ? 'M65 83L88 89M103 89L130 80' : 'M66 84Q77 77 88 83M103 82Q116 74 129 81';
  return (
    left +
    eye(114, 98, soft ? 14 : 13, height * 1.05, look.iris, style) +
    stroke(brows, dark(look.hairColour, 0.35), soft ? 3.4 : 5.4)
  );
}

function mouth({ skin, mood, marks }: FullLook): Svg {
  if (marks.includes('tusks')) {
    const tusks = 'M83 129L85 112L92 128ZM103 128L110 110L114 128Z';
    return stroke('M82 128Q96 123 112 128', INK, 3.2) + path(tusks, { fill: '#fff6e0', ...line(2) });
  }
  if (mood === 'smile') {
    const open = 'M86 123Q97 127 109 122Q105 134 96 133.5Q89 132 86 123Z';
    return path(open, { fill: '#8c2438', ...line(2.4, '#4a1228') }) + stroke('M90 125.5Q97 127.5 105 125', '#fff', 2.6);
  }
  const lips = mood === 'fierce' ? 'M86 129Q96 123 109 128' : 'M88 126Q97 130 106 125';
  return stroke(lips, dark(warm(skin, 0.36), 0.6), 3);
}

const beard = (colour: Colour): Svg =>
  shape(
    'M59 104C65 118 76 120 88 119C94 115 100 115 106 119C120 120 133 116 140 100C148 128 140 154 124 170' +
      'L111 163L98 182L86 163L73 168C58 152 55 126 59 104Z',
    colour,
  ) +
  stroke('M86 126Q96 130 108 125', INK, 3) +
  stroke('M76 132C78 144 82 152 86 160M98 138L98 172M120 130C118 144 114 152 110 160', dark(colour, 0.5), 2.2);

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
    stroke('M94 107Q90 114 93 116.5L97 117', mix(tone, INK, 0.25), 2.6),
    mouth(look),
    marks.includes('scar') ? stroke('M122 72L113 118', '#b83a50', 3.2) : '',
    marks.includes('beard') ? beard(look.hairColour) : '',
  ].join('');
}

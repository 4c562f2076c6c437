import { type Colour, dark, light, mix } from '../draw/colour';
import { INK, type Stroke, shape, stroke } from '../draw/ink';
import { circle, ellipse, linearXY, path, type Svg } from '../draw/svg';
import { closedEye, expressionOf, type Mood } from './expression';
import { eye } from './eye';

function foxEyes(iris: Colour, mood: Mood): Svg[] {
  const { open = 1, merry = false, slant = 0.5 } = expressionOf(mood);
  if (!open) return [closedEye(76, 97, 11, merry, true), closedEye(118, 96, 12.5, merry, false)];
  const style = { slant: 4 + slant, lash: true, open };
  return [eye(76, 95, 11, 10.5, iris, { ...style, far: true }), eye(118, 94, 12.5, 11, iris, style)];
}

/** The parts of a fox's face: path data, some with colours. */
export const FOX = {
  mask:
    'M40 111L62 108C70 116 78 112 84 106L97 98L112 106C118 112 128 116 138 108L162 111L151 113L156 129' +
    'L138 128C127 143 113 152 98 152C84 152 71 143 62 128L45 129L50 113Z',
  nose: ['M87 115C91 109 104 109 108 115C106 123 101 126 97.5 126C94 126 89 123 87 115Z', '#2a1a30'],
  mouth: ['M97 126L97 132C92 139 85 137 82 132M97 132C103 139 110 137 114 132', '#4a2a38', 3] satisfies Stroke,
} as const;
/** A skull's face. */
export const BONE = {
  hollows: [
    'M64 92C66 80 86 80 90 92C90 106 82 110 75 109C67 108 63 102 64 92ZM104 92C108 79 130 79 133 92' +
      'C134 104 127 110 118 110C109 110 104 104 104 92ZM96 106L101 118L90 118Z',
    '#221238',
  ],
  teeth: [
    'M80 128C92 132 110 132 124 126M88 123L88 136M97 125L97 138M106 125L106 138M115 123L115 135',
    '#4a3550',
    2.6,
  ] satisfies Stroke,
  crack: ['M112 40L106 54L114 62', '#4a3550', 2.4] satisfies Stroke,
} as const;
/** A stone face. */
export const STONE = {
  hollows: ['M58 86L92 92L90 104L64 100ZM106 92L142 84L138 99L108 104Z', '#1c1430'],
  eyes: 'M64 91L88 95L87 101L67 98ZM110 95L136 89L134 96L111 101Z',
  rune: 'M98 44L98 60M90 50L106 50M92 60L104 60',
  cracks: 'M78 124L92 120L112 124L122 120M66 138L74 118M126 142L118 128',
} as const;

/** Heads of non-human heroes. They replace face and hair; headgear and outfits are the same as for humans. */
export const RACES = {
  fox: (skin, iris, mood) => [
    shape(
      'M52 94L40 34L76 56C90 49 112 49 128 56L164 32L152 94L168 110L151 113L156 129L138 128' +
        'C127 143 113 152 98 152C84 152 71 143 62 128L45 129L50 113L34 110Z',
      skin,
    ),
    path('M50 82L47 48L68 62ZM152 80L156 46L136 61Z', { fill: dark(skin, 0.55) }),
    path('M126 56L164 32L152 94L168 110L151 113L156 129L138 128C128 141 116 150 104 151C122 120 122 90 126 56Z', {
      fill: INK,
      opacity: 0.2,
    }),
    path(FOX.mask, { fill: linearXY(60, 100, 140, 150, ['#fff9ec', mix('#e8d3bd', skin, 0.3)]) }),
    ...foxEyes(iris, mood),
    path(FOX.nose[0], { fill: FOX.nose[1] }),
    ellipse(94, 114.5, 4, 2, { fill: '#fff', opacity: 0.7 }),
    stroke(...FOX.mouth),
  ],
  bone: (skin, iris) => [
    shape(
      'M56 84C54 50 76 36 100 36C126 36 145 52 144 84C144 100 137 108 131 113L130 128' +
        'C124 141 112 146 99 146C86 146 76 140 73 128L71 113C62 108 57 100 56 84Z',
      skin,
    ),
    path(
      'M122 40C140 50 145 68 144 84C144 100 137 108 131 113L130 128C124 141 116 144 106 146' +
        'C122 116 128 80 122 40Z',
      { fill: INK, opacity: 0.24 },
    ),
    path(BONE.hollows[0], { fill: BONE.hollows[1] }),
    ...[
      [78, 96],
      [118, 96],
    ].map(([x, y]) => circle(x, y, 9, { fill: iris, opacity: 0.35 }) + circle(x, y, 5, { fill: light(iris, 0.5) })),
    stroke(...BONE.teeth),
    stroke(...BONE.crack),
  ],
  stone: (skin, iris) => [
    shape('M52 72L66 42L98 34L134 42L150 72L146 114L126 142L96 148L66 138L54 110Z', skin),
    path('M98 34L134 42L150 72L122 78L96 66ZM122 78L150 72L146 114L126 142L116 112Z', { fill: INK, opacity: 0.26 }),
    path('M66 42L98 34L96 66L62 76L52 72Z', { fill: '#fff', opacity: 0.22 }),
    path(STONE.hollows[0], { fill: STONE.hollows[1] }),
    path(STONE.eyes, {
      fill: light(iris, 0.35),
      stroke: iris,
      strokeWidth: 4,
      strokeOpacity: 0.4,
    }),
    stroke(STONE.rune, light(iris, 0.2), 3.4),
    stroke(STONE.cracks, dark(skin, 0.7), 3),
    shape('M48 70C52 46 70 32 92 32C88 40 92 44 84 46C84 54 74 52 72 60C66 58 60 72 48 70Z', '#6fa84a', 2.4),
  ],
} satisfies Record<string, (skin: Colour, iris: Colour, mood: Mood) => Svg[]>;

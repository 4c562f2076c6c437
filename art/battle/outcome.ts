import { type Colour, dark, light } from '../draw/colour';
import { band, gem, line, shape, stroke } from '../draw/ink';
import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import { at, clipped, linear, linearXY, path, radialXY, type Svg } from '../draw/svg';
import { goldText } from '../draw/text';
import { figure, type Pose, type Posture } from '../heroes/figure';
import { heroNamed } from '../heroes/roster';
import { nibOrnament } from '../kit/plate';
import { LOST } from '../skeletons/titles';

// Parts of the victory and defeat emblems. Skeletons put them together.

type Feather = readonly [length: number, turn: number, colour: Colour, width: number];

/** Along +x, its upper edge smooth and its lower one split. */
const feather = ([l, , colour, w]: Feather): Svg =>
  shape(
    `M-8 -${w * 0.6}C${l * 0.3} -${w * 1.25} ${l * 0.76} -${w * 1.1} ${l} -2` +
      `C${l * 0.96} ${w * 0.34} ${l * 0.9} ${w * 0.5} ` +
      `${l * 0.84} ${w * 0.56}L${l * 0.8} ${w * 0.3}L${l * 0.74} ${w * 0.72}` +
      `C${l * 0.66} ${w * 0.84} ${l * 0.6} ${w * 0.88} ` +
      `${l * 0.54} ${w * 0.9}L${l * 0.5} ${w * 0.56}L${l * 0.44} ${w * 0.92}` +
      `C${l * 0.26} ${w * 0.95} ${l * 0.1} ${w * 0.8} ` +
      `-8 ${w * 0.6}Z`,
    colour,
    3.4,
    84,
  ) + stroke(`M2 0C${l * 0.4} -${w * 0.36} ${l * 0.7} -${w * 0.4} ${l * 0.9} -2`, dark(colour, 0.42), 2.6, 0.6);

const wing = (feathers: readonly Feather[]): Svg => feathers.map(each => at(0, 0, feather(each), 1, each[1])).join('');

const RAISED: Feather[] = [
  [168, 30, '#b8701e', 23],
  [222, 15, '#d08c2a', 24],
  [256, 0, '#e8a638', 25],
  [266, -15, '#f6bd4c', 25],
  [246, -30, '#fdd274', 24],
  [120, 22, '#d99a34', 20],
  [142, 5, '#f0b648', 21],
  [150, -12, '#ffd77e', 21],
  [136, -29, '#fff0bc', 20],
];
const HANGING: Feather[] = [
  [176, 62, '#3e4870', 21],
  [222, 47, '#4c567e', 23],
  [262, 33, '#5f6b96', 24],
  [268, 19, '#7885ae', 24],
  [150, 40, '#5a6690', 20],
  [158, 22, '#8591b8', 21],
  [140, 4, '#a3b0d0', 20],
];

const SHIELD = 'M0 -106C28 -88 56 -82 84 -82C88 -14 64 50 0 92C-64 50 -88 -14 -84 -82C-56 -82 -28 -88 0 -106Z';
const FIELD = 'M0 -84C23 -71 46 -65 67 -64C69 -10 50 40 0 74C-50 40 -69 -10 -67 -64C-46 -65 -23 -71 0 -84Z';
const shield = (rim: Colour, field: Colour): Svg =>
  path(SHIELD, {
    fill: linear([light(rim, 0.75), [0.3, rim], [0.7, dark(rim, 0.4)], light(rim, 0.1)], 60),
    ...line(5, '#1d0d1c'),
  }) +
  path(FIELD, {
    fill: radialXY(-20, -50, 150, [light(field, 0.5), [0.4, field], dark(field, 0.6)]),
    ...line(4.4, '#1d0d1c'),
  }) +
  path('M0 -84C23 -71 46 -65 67 -64C69 -10 50 40 0 74Z', { fill: '#1f1536', opacity: 0.2 }) +
  at(0, -14, nibOrnament(2.3, light(rim, 0.25)));

/** Where the shield of the defeated has split. */
const CRACK = 'M6 -112L-8 -70L14 -44L-10 -4L12 28L-4 60L2 98';
const half = (side: number): Svg => clipped(shield('#8d97b4', '#4a4478'), `${CRACK}H${side * 140}V-112Z`);

function ribbon(hi: Colour, mid: Colour, lo: Colour, trim: Colour): Svg {
  const tail = (side: number) =>
    at(
      side * 168,
      26,
      shape('M0 -36H112L84 4L112 44H0Z', dark(mid, 0.3), 4) +
        path('M0 -36H44V44H0Z', { fill: '#16081c', opacity: 0.4 }),
      [side, 1],
    );
  const cloth = linearXY(0, -76, 0, 52, [hi, [0.5, mid], lo]);
  return (
    tail(1) +
    tail(-1) +
    path('M-214 -62C-110 -88 110 -88 214 -62V58C110 32 -110 32 -214 58Z', { fill: cloth, ...line(6, '#1d0812') }) +
    band('M-206 -51C-106 -76 106 -76 206 -51M-206 46C-106 21 106 21 206 46', trim, 5)
  );
}

/** The two who share victory and defeat: one stands to the left of the shield, the other to its right. */
const FRIENDS = { left: '烬羽', right: '霜鬃' } as const;
/** Size of a friend's picture, and how far down the feet stand: a cape or a tail may hang below them. */
export const FRIEND = { width: 370, height: 376, feet: 340 };
const friend = (side: keyof typeof FRIENDS, pose: Pose, posture: Posture = {}): Sprite =>
  sprite(
    FRIEND.width,
    FRIEND.height,
    at(
      FRIEND.width / 2,
      FRIEND.feet,
      figure(heroNamed(FRIENDS[side]), pose, { scale: 0.9, turn: side === 'left' ? 24 : -24, ...posture }),
    ),
  );

/** Too large for the atlas, which loads before a battle. */
export const friends = (): Sprites => ({
  win_friend1: friend('left', 'cheer'),
  win_friend2: friend('right', 'cheer'),
  lose_friend1: friend('left', 'doze', { mood: 'weary' }),
  lose_friend2: friend('right', 'sit', { mood: 'weary' }),
});

/** Dark band with bright edges, behind the rewards or the hints of a result. */
const prizeBand = (h: number, edge: Colour, ground: Colour): Svg => {
  const fade = (colour: Colour, opacity: number) =>
    linearXY(0, 0, 750, 0.1, [
      [0, colour, 0],
      [0.16, colour, opacity],
      [0.84, colour, opacity],
      [1, colour, 0],
    ]);
  return (
    path(`M0 10C90 0 660 0 750 10V${h - 10}C660 ${h} 90 ${h} 0 ${h - 10}Z`, { fill: fade(ground, 0.9) }) +
    path(`M30 13C120 4 630 4 720 13M30 ${h - 13}C120 ${h - 4} 630 ${h - 4} 720 ${h - 13}`, {
      fill: 'none',
      stroke: fade(edge, 1),
      strokeWidth: 3.4,
    })
  );
};

const BAND = 60;

/** The outcome in small, above the figures of a battle: a ribbon, and its word. */
const small = (cloth: Svg): Sprite => centred(300, 84, at(0, 3, cloth, 0.5));
const word = (letters: string, metal?: typeof LOST): Sprite =>
  centred(130, 64, goldText(0, 0, letters, { size: 46, spacing: 8, ...metal }));

const WIN = ribbon('#ff6d52', '#d8363a', '#8e1626', '#f4c65c');
const LOSE = ribbon('#6d6a9a', '#474574', '#282648', '#a7b0cc');

export const outcomes = (): Sprites => ({
  win_wing: sprite(300, 300, at(20, 150, wing(RAISED))),
  win_shield: centred(190, 240, at(0, 12, shield('#eab04a', '#3a62c8') + gem(0, -100, 12, '#e2503a'))),
  win_ribbon: centred(580, 170, at(0, 12, WIN)),
  win_band: { ...sprite(750, BAND, prizeBand(BAND, '#f0bd55', '#141d42')), stretches: true },
  lose_wing: sprite(300, 300, at(20, 40, wing(HANGING))),
  lose_left: centred(200, 220, at(0, 6, half(-1))),
  lose_right: centred(200, 220, at(0, 6, half(1))),
  lose_ribbon: centred(580, 170, at(0, 12, LOSE)),
  battle_su1: word('胜利'),
  battle_su2: small(WIN),
  battle_fa2: word('失败', LOST),
  battle_fa3: small(LOSE),
  lose_feather: centred(80, 40, at(-30, 0, feather([64, 0, '#8a96bc', 14]))),
  lose_band: { ...sprite(750, BAND, prizeBand(BAND, '#7f90c8', '#161c3e')), stretches: true },
});

import { CRYSTAL_CAMPS } from '#formats/draws';
import { dark, light } from '../draw/colour';
import { gem, highlight, line, shade, shape } from '../draw/ink';
import { CAMPS } from '../draw/palette';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { at, linear, path, type Svg } from '../draw/svg';
import { goldText } from '../draw/text';
import { CARD, campMark } from '../heroes/portrait';
import { icon } from '../icons/icon';
import { titlePlate } from '../kit/plate';
import { qualityRing } from '../kit/quality';
import { heather } from '../scenery/plants';
import { glow } from '../scenery/sky';
import { cardBack } from '../summon/cardBack';
import { bookOfStars, dais, heartLocket, moorLantern, twinkle } from '../summon/relics';
import { hand, luckHalf } from '../summon/wheel';

/** `kind` is a `SummonHeroType`. */
const PLATFORMS = [
  { kind: 2, name: '高级召唤', colour: '#f2b02c', relic: bookOfStars },
  { kind: 1, name: '普通召唤', colour: '#3d93f0', relic: moorLantern },
  { kind: 4, name: '友情召唤', colour: '#ee6f9c', relic: heartLocket },
];

/** Crowns the buttons of the high summon. */
const crest = (): Svg =>
  [-1, 1]
    .map(d =>
      at(d * 26, 3, shape('M0 5C10 4 20 -2 24 -10C16 -9 14 -8 9 -9C5 -5 2 -2 0 5Z', '#ffd24a', 2), [d * 1.2, 1.2]),
    )
    .join('') +
  at(0, 3, shape('M-22 0L-9 -8L0 -12L9 -8L22 0L9 6L0 10L-9 6Z', '#ffd24a', 2.2)) +
  gem(0, 3, 5, '#b06aff');

const matrix = (): Sprites => ({
  ...Object.fromEntries(
    PLATFORMS.flatMap(({ kind, name, colour, relic }) => [
      [`base_${kind}`, sprite(420, 180, at(208, 65, dais(colour), 1.24))],
      [`icon_${kind}`, sprite(340, 400, at(170, 358, relic(), 1.25))],
      [`title_${kind}`, sprite(270, 68, at(2, 2, titlePlate(266)) + goldText(135, 32, name, { size: 33 }))],
    ]),
  ),
  crest: centred(120, 36, crest()),
  heather: sprite(170, 80, at(10, 76, heather(150, 2)), 16),
  hint: sprite(
    300,
    54,
    path('M10 2H290L298 10V34L290 42H160L150 52L140 42H10L2 34V10Z', { fill: '#2a1a4c', ...line(2.4, '#f0bd55') }),
  ),
});

const reward = (): Sprites => ({
  title_summon: sprite(300, 80, goldText(150, 38, '召唤成功', { size: 58 })),
  title_gain: sprite(300, 80, goldText(150, 38, '恭喜获得', { size: 58 })),
  cell_back: centred(121, 121, cardBack(119, 119)),
});

const CRYSTAL = 'M0 -126L58 -62L50 66L0 124L-50 66L-58 -62Z';

/** A crystal in the colours of its camps, round 0,0. */
function crystal(colours: string[], marks: Svg): Svg {
  const [first, last = first] = colours;
  return [
    glow(0, 0, 100, light(first, 0.3), 0.9),
    path(CRYSTAL, { fill: linear([light(first, 0.7), first, dark(last, 0.25)], 70), ...line(4, dark(first, 0.75)) }),
    highlight('M0 -126L-26 -54L-22 62L0 124L-50 66L-58 -62Z', 0.28),
    shade('M0 -126L26 -54L22 62L0 124L50 66L58 -62Z', 0.25),
    highlight('M0 -126L26 -54H-26Z', 0.45),
    marks,
    twinkle(-44, -78, 0.9),
    twinkle(56, 44, 0.6),
  ].join('');
}

const xukong = (): Sprites => ({
  ...Object.fromEntries(
    CRYSTAL_CAMPS.map((camps, i) => {
      const marks = camps.map((camp, n) =>
        at(0, (n - (camps.length - 1) / 2) * 62, campMark(camp, camps.length > 1 ? 27 : 33)),
      );
      const colours = camps.map(camp => CAMPS[camp].colour);
      return [`crystal_${i + 1}`, centred(200, 280, crystal(colours, marks.join('')))];
    }),
  ),
  unknown: centred(200, 280, crystal(['#55509a'], goldText(0, 0, '?', { size: 84 }))),
  pedestal: sprite(230, 100, at(114, 34, dais('#8a6af0'), 0.68)),
  arrow: centred(80, 60, shape('M-34 -11H2V-25L35 0L2 25V11H-34Z', '#ffd24a', 3)),
});

const fountain = (): Sprites => ({
  hand: centred(150, 280, hand()),
  luck_1: sprite(300, 600, at(0, 300, luckHalf())),
  luck_2: sprite(300, 600, at(300, 300, luckHalf(), [-1, 1])),
  box: centred(170, 170, glow(0, 0, 84, '#ffd24a', 0.8) + icon('chest', 146)),
});

/** The frames of skin cards, by their level. */
const heroSkin = (): Sprites =>
  Object.fromEntries(
    [4, 5, 7].map(level => [
      `heroSkin_frame_${level}`,
      sprite(CARD.width, CARD.height, qualityRing(CARD.width, CARD.height, level - 1), 16),
    ]),
  );

export default { matrix, reward, xukong, fountain, heroSkin };

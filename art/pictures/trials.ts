import { light } from '../draw/colour';
import { CAMPS } from '../draw/palette';
import { at, type Svg, times } from '../draw/svg';
import { hero } from '../heroes/hero';
import { campMark, jobMark } from '../heroes/portrait';
import { glyphIcon } from '../icons/glyphIcon';
import { framed } from '../kit/frame';
import { cutCorners } from '../kit/outline';
import { glow, mist, peak, rays, sky } from '../scenery/sky';
import { CHAMPION, campRelic, champion, crest, niche, TILE, WHEEL, wheel } from '../trials/camps';
import { FLOOR, ROADS } from '../trials/roads';
import { BACKDROP, column, dais, masonry, panorama, stars, temple } from '../trials/scenery';
import { DRAGON, drawBeast } from '../warSpirit/beasts';
import { type Picture, picture } from './pictures';

const CARD = { width: 690, height: 262 };
const BANNER = { width: 650, height: 130 };
const WALL = { width: 750, height: 400 };
const SANCTUM = { width: 702, height: 620 };

/** Marks in an arch over a subject. */
const arch = (count: number, mark: (n: number) => Svg): Svg =>
  times(count, i => {
    const angle = Math.PI * (-0.08 + (1.16 * i) / (count - 1));
    return at(-136 * Math.cos(angle), 22 - 112 * Math.sin(angle), mark(i + 1));
  });

/** On the dais, `x` from its middle. */
const fighter = (x: number, ...one: Parameters<typeof hero>): Svg => at(x, 102, hero(...one));

const onDais = (colour: string, art: Svg): Svg => at(0, 104, dais(124, colour)) + art;

const cards = (): [colour: string, subject: Svg][] => [
  ['#f0a03c', fighter(0, '晨盾', 0.58, 'guard') + arch(5, job => jobMark(job, 22))],
  [
    '#3f8fea',
    fighter(-74, '凌峰', 0.52, 'duel', { turn: 24 }) +
      fighter(74, '沙誓', 0.52, 'duel', { turn: -24 }) +
      arch(6, camp => campMark(camp, 22)),
  ],
  [
    '#a05ae8',
    at(-84, 58, campRelic(1, 78)) +
      at(92, 62, campRelic(5, 78)) +
      fighter(8, '潮音', 0.58, 'lift', { holds: at(0, -40, campRelic(2, 110)) }),
  ],
  ['#2fb8a0', at(-70, -4, drawBeast(DRAGON, '#e8563a'), 0.66) + fighter(66, '鹿鸣', 0.6, 'cast')],
];

/** The night behind a relic on the hero page. It stretches on tall screens. */
const sanctum = (): Svg =>
  framed(cutCorners(5, 5, SANCTUM.width - 10, SANCTUM.height - 10, 16), [
    sky(SANCTUM.width, SANCTUM.height, ['#1c2058', [0.6, '#4a3f8e'], '#1a1c44']),
    stars({ width: SANCTUM.width, height: 420 }, 110, 3),
    rays(351, 330, 520, '#d8c8ff', 14, 0.14),
    at(-60, 520, peak(360, 190, '#3a3878', 4, '#8f90d0')),
    at(420, 520, peak(360, 160, '#3a3878', 6, '#8f90d0')),
    mist(SANCTUM.width, 430, 130, light('#8a7ae0', 0.3), 0.45),
  ]);

const ALTAR = { width: 702, height: 640 };

/** The dais of a relic, between two columns that carry flames. */
const altar = (): Svg =>
  glow(351, 300, 330, '#b9a4ff', 0.35) +
  [76, 626]
    .map(
      x =>
        at(x, 630, column(316, '#6a6fae')) +
        glow(x, 266, 80, '#ffd98a', 0.6) +
        at(x, 266, glyphIcon('flame', 'ember', { size: 70 })),
    )
    .join('') +
  at(351, 544, dais(226, '#8a7ae0'));

export default (): Picture[] => [
  picture('aimages/bg/superTask_bg.jpg', BACKDROP, temple('#4a4a9a', '#ffc48a')),
  picture('aimages/bg/superTask_shengqi.jpg', BACKDROP, temple('#2c2468', '#b98aff')),
  picture('aimages/shengWu/shengWu_3.png', SANCTUM, sanctum()),
  picture('aimages/shengWu/shengWu_1.png', ALTAR, altar()),
  picture('superTask/task_top.png', WALL, masonry(WALL)),
  picture('superTask/wheel.png', WHEEL, wheel()),
  ...cards().map(([colour, art], i) =>
    picture(`superTask/card_${i + 1}.png`, CARD, panorama(CARD, colour, onDais(colour, art))),
  ),
  ...ROADS.map(({ floor }, i) => picture(`superTask/task_bg${i + 1}.jpg`, FLOOR, floor())),
  ...CAMPS.slice(1).flatMap(({ colour }, i) => {
    const camp = i + 1;
    return [
      picture(`superTask/champion_${camp}.png`, CHAMPION, champion(camp)),
      picture(`superTask/banner_${camp}.png`, BANNER, panorama(BANNER, colour, at(0, 0, crest(camp), 0.36))),
      picture(`superTask/task_team${camp}.png`, TILE, niche(camp)),
      picture(`shengWu/banner_${camp}.png`, BANNER, panorama(BANNER, colour, campRelic(camp, 104))),
      picture(`shengWu/relic_${camp}.png`, { width: 260, height: 260 }, at(130, 130, campRelic(camp, 240))),
    ];
  }),
];

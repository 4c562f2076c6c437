import { INK, stroke } from '../draw/ink';
import { at, ellipse, linearXY, path, rect, type Svg } from '../draw/svg';
import { hero, inHand } from '../heroes/hero';
import { terrace } from '../scenery/ground';
import { heather, pine, tree } from '../scenery/plants';
import { birds, cloud, glow, mist, peak, rays, ridge, sky } from '../scenery/sky';
import { guildMaster } from './master';
import { island } from './modeScenes';

const shadow = (x: number, y: number, rx: number): Svg =>
  ellipse(x + rx * 0.12, y, rx, rx * 0.17, { fill: INK, opacity: 0.3 });

/** The guild map without its buildings, in the units of the common stage. Sky and lake reach `more` beyond it. */
export function guildGrounds(more: number): Svg {
  const water = `M-10 1026C70 1012 170 1020 232 1050C290 1080 320 1126 410 1146C540 1172 660 1156 760 1176V${1340 + more}H-10Z`;
  return [
    rect(0, -more, 750, more + 2, 0, { fill: linearXY(0, -more, 0, 0, ['#1f4a96', '#2f66b4']) }),
    sky(750, 520, ['#2f66b4', [0.4, '#86bfe8'], [0.72, '#fff0cc'], [1, '#ffd7a8']]),
    glow(120, 150, 360, '#fff4cc', 1),
    rays(120, 150, 760, '#fff8e0', 12, 0.12),
    at(-90, 214, cloud(300, 6)),
    at(470, 196, cloud(300, 11)),
    at(-60, 400, peak(330, 190, '#a3a8dc', 4)),
    at(430, 400, peak(400, 210, '#989fd6', 9)),
    ridge(750, 392, 50, 17, linearXY(0, 330, 0, 460, ['#8fa2c8', '#b8b4c8']), 700, 80),
    mist(750, 300, 130, '#fff0d8', 0.7),
    birds([
      [452, 208, 0.8],
      [486, 192, 0.6],
    ]),
    rect(0, 500, 750, 720, 0, { fill: '#5d7f42' }),
    // the hall and the gate
    at(36, 440, pine(1, '#4f8f78')),
    at(500, 424, pine(1.05, '#4f8f78')),
    at(726, 440, pine(1.2, '#4f8f78')),
    terrace(
      [
        [-10, 432],
        [150, 404],
        [330, 398],
        [520, 420],
        [760, 440],
      ],
      44,
      { seed: 9, flat: 140, turf: '#93bf5e', road: 'M288 474C280 540 200 560 120 620M288 474C330 540 470 530 620 560' },
    ),
    shadow(286, 466, 170),
    shadow(610, 536, 96),
    // crystal, fort
    terrace(
      [
        [-10, 602],
        [200, 590],
        [420, 604],
        [600, 618],
        [760, 612],
      ],
      44,
      { seed: 21, flat: 176, turf: '#88b654', road: 'M120 590C140 680 250 700 330 770S520 800 620 790' },
    ),
    at(318, 668, tree(0.8, '#6aa84a', 4)),
    at(724, 806, tree(0.86, '#5f9e44', 7)),
    shadow(118, 690, 92),
    shadow(500, 770, 120),
    // tent, shrine, board
    terrace(
      [
        [-10, 838],
        [200, 826],
        [420, 842],
        [600, 836],
        [760, 826],
      ],
      44,
      {
        seed: 33,
        flat: 330,
        turf: '#7dab4c',
        road: 'M330 800C330 860 300 900 310 960S430 1060 620 990M310 960C300 1010 250 1030 190 1030',
      },
    ),
    shadow(180, 906, 100),
    shadow(622, 962, 96),
    shadow(400, 1066, 92),
    at(26, 900, tree(0.8, '#6aa84a', 12)),
    at(556, 1128, pine(0.9, '#4d8a6c')),
    at(700, 1122, tree(0.95, '#6aa84a', 15)),
    // the lake
    path(water, { fill: '#4f7038', transform: 'translate(0 -15)' }),
    path(water, { fill: linearXY(0, 1010, 0, 1180, ['#f6e6b8', '#d9bd86']), transform: 'translate(0 -12)' }),
    path(water, { fill: '#eafcff', transform: 'translate(0 -3)' }),
    path(water, { fill: linearXY(0, 1000, 0, 1220, ['#9fe3f6', [0.3, '#4fb4e2'], '#2a6fb4']) }),
    stroke(
      'M20 1046H90M180 1090H250M30 1140H84M300 1156H380M470 1176H560M70 1240H170M420 1270H520M600 1236H680M220 1320H300',
      '#eafcff',
      4,
      0.7,
    ),
    at(566, 1296, island(), 1.1),
    at(458, 516, guildMaster(0.46, 24)),
    at(268, 764, hero('凌峰', 0.46, 'duel', { turn: 24 })),
    at(344, 764, hero('沙誓', 0.46, 'duel', { turn: -24 })),
    at(490, 934, hero('金穗', 0.46, 'walk', { turn: 28, holds: inHand('coin', 76) })),
    at(620, 1150, heather(110, 9), 1.1),
    at(486, 1140, heather(50, 4), 0.9),
    rect(0, -more, 750, 1334 + 2 * more, 0, {
      fill: linearXY(0, 300, 750, 1000, [
        [0, '#ffdf90', 0.2],
        [0.4, '#ffdf90', 0],
        [0.65, '#4a1c80', 0],
        [1, '#4a1c80', 0.16],
      ]),
    }),
  ].join('');
}

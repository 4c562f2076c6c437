import { type Colour, dark, light } from '../draw/colour';
import { at, circle, ellipse, radialXY, rect, type Svg } from '../draw/svg';
import { hero, inHand } from '../heroes/hero';
import { framed, textShade } from '../kit/frame';
import { cutCorners } from '../kit/outline';
import { glints, heap } from '../offers/treasure';
import { PLACES, type Place } from '../scenery/places/places';
import { pine } from '../scenery/plants';
import { glow, rays } from '../scenery/sky';
import { openChest } from './chests';
import { guildFlag } from './flags';
import { offeringShrine, questBoard } from './lowerBuildings';
import { guildMaster } from './master';
import { clothBanner, VIOLET } from './ornaments';
import { guildHall, warFort } from './upperBuildings';

export const BANNER_WIDTH = 660;

/** A scene in a bronze frame with cut corners. */
export const card = (width: number, height: number, scene: readonly Svg[]): Svg =>
  framed(cutCorners(3, 3, width - 6, height - 6, 14), scene, 6);

const outside = (height: number, place: Place, colour: Colour, things: readonly Svg[]): Svg =>
  card(BANNER_WIDTH, height, [
    at(510, height - 26, PLACES[place](colour), Math.max(0.66, height / 280)),
    textShade(BANNER_WIDTH, height, 0.6),
    ...things,
  ]);

/** A dark hall with a light at x, y. */
export const vault = (width: number, height: number, colour: Colour, x: number, y: number): Svg =>
  rect(0, 0, width, height, 0, {
    fill: radialXY(x, y, Math.max(width, height) * 0.7, [colour, dark(colour, 0.6), dark(colour, 0.85)]),
  }) + rays(x, y, Math.max(width, height), light(colour, 0.7), 14, 0.1);

const runeRing = (rx: number, ry: number): Svg =>
  ellipse(330, 232, rx, ry, { fill: 'none', stroke: '#8fe6ff', strokeWidth: 2, opacity: 0.3 }) +
  ellipse(330, 232, rx + 12, ry + 12, {
    fill: 'none',
    stroke: '#8fe6ff',
    strokeWidth: 6,
    strokeDasharray: '3 17',
    opacity: 0.3,
  });

/** The pictures at the top of the guild's pages and windows, by name. */
export const BANNERS: Record<string, [height: number, draw: (height: number) => Svg]> = {
  list: [
    170,
    h =>
      outside(h, 'moor', '#5a56c8', [
        glow(520, 110, 140, '#ffd98a', 0.7),
        at(548, 160, guildHall(), 0.62),
        at(440, 166, guildMaster(0.48)),
        at(640, 176, pine(0.8)),
      ]),
  ],
  rank: [
    170,
    h =>
      outside(h, 'ring', '#b0483a', [
        glow(510, 90, 150, '#ffd98a', 0.7),
        at(416, 104, guildFlag(2), 0.75, -8),
        at(604, 104, guildFlag(3), 0.75, 8),
        at(510, 164, hero('沙誓', 0.44, 'lift', { holds: inHand('cup', 96) })),
      ]),
  ],
  hall: [220, h => outside(h, 'hall', '#5a46b8', [])],
  manage: [
    130,
    h =>
      outside(h, 'pass', '#3a6ab8', [
        glow(550, 80, 110, '#ffd98a', 0.6),
        at(572, 134, warFort(), 0.68),
        at(464, 124, hero('昼王', 0.42, 'point')),
      ]),
  ],
  record: [
    130,
    h =>
      outside(h, 'street', '#2f8a7a', [
        glow(550, 80, 110, '#ffd98a', 0.6),
        at(560, 130, questBoard(), 0.72),
        at(444, 124, hero('落墨', 0.5, 'walk', { turn: 28 })),
      ]),
  ],
  donate: [
    280,
    h =>
      outside(h, 'forest', '#b8702f', [
        glow(510, 170, 190, '#ffe08a', 0.8),
        at(552, 262, offeringShrine(), 1.22),
        at(420, 268, hero('金穗', 0.7, 'offer', { turn: 28, holds: inHand('coin', 70) })),
        glints(BANNER_WIDTH, h, 10, 4),
      ]),
  ],
  found: [
    370,
    h =>
      card(BANNER_WIDTH, h, [
        vault(BANNER_WIDTH, h, VIOLET, 330, 150),
        ...[70, 590].map(x => at(x, 0, clothBanner(0, 0, 44, 130), 1.7)),
        ellipse(330, 366, 330, 66, { fill: dark(VIOLET, 0.8) }),
        at(146, 352, hero('烬羽', 0.82, 'cheer', { turn: 28 })),
        at(518, 352, hero('石楠', 0.82, 'cheer')),
        glints(BANNER_WIDTH, h, 14, 2),
      ]),
  ],
  treasury: [
    430,
    h =>
      card(BANNER_WIDTH, h, [
        vault(BANNER_WIDTH, h, '#9a3a5a', 500, 170),
        glow(500, 160, 180, '#ffd24a', 0.7),
        at(400, 272, heap(['coin'], 3, 40, 2)),
        at(606, 272, heap(['coin', 'gem'], 3, 40, 5)),
        at(500, 186, openChest(), 2.1),
        glints(BANNER_WIDTH, 280, 12, 6),
        rect(0, 284, BANNER_WIDTH, h - 284, 0, { fill: '#140c2c', fillOpacity: 0.72 }),
      ]),
  ],
  skill: [
    470,
    h =>
      card(BANNER_WIDTH, h, [
        vault(BANNER_WIDTH, h, '#2f6ab8', 330, 232),
        runeRing(236, 168),
        circle(330, 232, 112, { fill: 'none', stroke: '#8fe6ff', strokeWidth: 2, opacity: 0.35 }),
        glints(BANNER_WIDTH, h, 18, 8),
      ]),
  ],
};

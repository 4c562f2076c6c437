import { type Colour, dark, light } from '../draw/colour';
import { band, highlight, line, shape } from '../draw/ink';
import { CAMPS } from '../draw/palette';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { at, circle, path, radialXY, rect, type Svg } from '../draw/svg';
import { text } from '../draw/text';
import { campMark } from '../heroes/portrait';
import { glyphIcon } from '../icons/glyphIcon';
import { icon } from '../icons/icon';
import { activity } from '../kit/activity';
import { framed } from '../kit/frame';
import { bronze, cutCorners } from '../kit/outline';
import { glow } from '../scenery/sky';
import { SHIELD } from '../trials/camps';
import { ROADS, type Road } from '../trials/roads';

const medal = (camp: number): Svg =>
  circle(0, 0, 72, { fill: bronze(), ...line(4) }) +
  circle(0, 0, 64, { fill: '#151c33' }) +
  at(0, 0, campMark(camp, 30), 2);

const roadSign = ({ colour, sky, emblem }: Road): Svg =>
  framed(cutCorners(6, 6, 128, 138, 14), [
    rect(0, 0, 140, 150, 0, { fill: radialXY(70, 75, 100, [light(colour, 0.3), sky, dark(sky, 0.5)]) }),
    at(70, 75, glyphIcon(...emblem, { size: 100 })),
  ]);

const firstClear = (): Svg =>
  shape('M2 2H62L54 16L62 30H2Z', '#e8493c', 2.5) +
  text(28, 16, '首通', { size: 19, anchor: 'middle', fill: '#fffdf5' });

const superTask = (): Sprites => ({
  rank: centred(76, 78, activity('cup')),
  milestone: centred(76, 78, activity('banner')),
  schedule: centred(76, 78, activity('calendar')),
  duel: centred(
    110,
    96,
    glow(0, 0, 48, '#fff0a6', 0.9) + glyphIcon('crossed-swords', ['steel', 'gold', 0.66], { size: 82, upright: true }),
  ),
  shield: centred(88, 104, at(0, -1, shape(SHIELD, '#41558f', 8) + band(SHIELD, '#e0ac50', 12), 0.37)),
  first: sprite(64, 32, firstClear()),
  chosen: centred(60, 60, circle(0, 0, 28, { fill: '#ffd24a', ...line(3, '#b85c00') })),
  blink: {
    ...sprite(48, 48, path(cutCorners(3, 3, 42, 42, 9), { fill: '#f43d29', fillOpacity: 0.2, ...line(4, '#f43d29') })),
    stretches: true,
  },
  ...Object.fromEntries(CAMPS.slice(1).map((_, i) => [`camp_${i + 1}`, centred(150, 150, medal(i + 1))])),
  ...Object.fromEntries(ROADS.map((road, i) => [`road_${i + 1}`, sprite(140, 150, roadSign(road))])),
});

const pip = (colour: Colour) =>
  centred(36, 40, shape('M0 -18L15 0L0 18L-15 0Z', colour, 2.5) + highlight('M0 -14L0 0H-11Z'));

/** Marks for a relic's grade: an empty one, then one for each tier. */
const shengWu = (): Sprites => ({
  shengWu_4: pip('#2a3152'),
  shengWu_5: pip('#4fd0ff'),
  shengWu_6: pip('#b87aff'),
  shengWu_7: pip('#ffc23a'),
});

const shop = (): Sprites => ({ icon_shop_7: centred(104, 104, icon('shop', 96)) });

export default { superTask, shengWu, shop };

import { light } from '../draw/colour';
import { line, shape, stroke } from '../draw/ink';
import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import { at, circle, linear, path, radialXY, rect, type Svg } from '../draw/svg';
import { goldText } from '../draw/text';
import { icon } from '../icons/icon';
import { drawItemIcon } from '../icons/itemIcons';
import { heroSoul } from '../icons/souls';
import { bronze, cutCorners } from '../kit/outline';
import { stamp } from '../kit/word';
import { coinHeap } from '../shop/gold';
import { SHOPKEEPER, seller } from '../shop/shopkeeper';
import { curtain, glow } from '../shop/stall';

const stretching = (width: number, height: number, art: Svg): Sprite => ({
  ...sprite(width, height, art),
  stretches: true,
});

const price = (): Svg =>
  path(cutCorners(1, 4, 172, 49, 11), { fill: '#3a1f10', opacity: 0.35 }) +
  path(cutCorners(0, 0, 174, 50, 11), { fill: '#1d100c' }) +
  path(cutCorners(1.6, 1.6, 170.8, 46.8, 10.4), { fill: bronze() }) +
  path(cutCorners(5, 5, 164, 40, 9), {
    fill: linear(['#4763a8', [0.5, '#2c3f78'], [0.52, '#243465'], '#1a2650']),
    ...line(1.2, '#0d1225'),
  });

const discount = (colour: string): Sprite =>
  sprite(
    68,
    38,
    shape('M2 2H65L57 17L65 33H2Z', colour, 2.6, 80) + stroke('M6 6H56M6 29H56', light(colour, 0.7), 1.6, 0.7),
  );

const arrow = (side: number): Sprite =>
  centred(
    60,
    60,
    at(0, 0, stroke('M-5 -13L7 0L-5 13', '#0b1230', 11) + stroke('M-5 -13L7 0L-5 13', '#ffc84a', 5.5), [side, 1]),
  );

const point = (fill: string, r: number): Sprite =>
  centred(30, 30, circle(0, 0, 11, { fill: '#0b1230' }) + circle(0, 0, r, { fill }));

const chosenTab = (): Svg =>
  path('M8 150V14L22 0H128L142 14V150Z', { fill: '#1d100c' }) +
  path('M10 150V15L23 2H127L140 15V150Z', { fill: bronze() }) +
  path('M15 152V17L25 7H125L135 17V152Z', {
    fill: linear(['#ffeeb0', [0.35, '#f2b54a'], [0.8, '#a8541c'], '#6a2f14']),
    ...line(1.6, '#4a2412'),
  });

const shelf = (): Svg =>
  rect(0, 0, 20, 150, 0, { fill: '#0a0d1c' }) +
  rect(0, 1.5, 20, 5, 0, { fill: bronze() }) +
  rect(0, 8, 20, 142, 0, { fill: linear(['#33457a', [0.3, '#222f59'], '#111831']) });

/** Red velvet in a golden rim, on a ledge. */
const plate = (): Svg =>
  path(cutCorners(1, 1, 78, 78, 12), { fill: bronze(), ...line(2, '#2a1408') }) +
  path(cutCorners(5, 5, 70, 62, 10), { fill: linear(['#b02c34', '#6a1424']) });

const bubble = (): Svg =>
  path('M36 2H78A16 16 0 0 1 94 18V48A16 16 0 0 1 78 64H36A16 16 0 0 1 20 48V38L3 40L20 24V18A16 16 0 0 1 36 2Z', {
    fill: linear(['#fffdf0', '#f6e2b6']),
    ...line(3, '#8a5a2c'),
  });

const tabIcons = (): Record<string, Svg> => ({
  market: icon('shop', 90),
  sacred: icon('chest', 90),
  altar: heroSoul(90),
  guild: icon('banner', 90),
  arena: icon('cup', 90),
  expedition: drawItemIcon(['compass', 'gold']),
  summon: icon('scroll', 90),
  luck: icon('wheel', 90),
  trials: icon('swords', 90),
  mine: drawItemIcon(['ore', 'steel']),
  eternity: icon('castle', 90),
  vip: icon('crown', 90),
});

const shop = (): Sprites => ({
  ...Object.fromEntries(Object.entries(tabIcons()).map(([name, art]) => [`tab_${name}`, centred(100, 100, art)])),
  tab_on: sprite(150, 150, chosenTab()),
  shelf: stretching(20, 150, shelf()),
  divider: sprite(4, 122, rect(0, 0, 3, 122, 0, { fill: '#080c1a' }) + rect(3, 0, 1, 122, 0, { fill: '#3c4f88' })),
  price: sprite(174, 54, price()),
  discount_red: discount('#e2453a'),
  discount_blue: discount('#3787e8'),
  discount_green: discount('#3f9c36'),
  lock: sprite(
    121,
    121,
    path(cutCorners(6, 6, 109, 109, 12), { fill: '#0b0d20', opacity: 0.55 }) + at(60, 58, icon('lock', 58)),
  ),
  arrow_left: arrow(-1),
  arrow_right: arrow(1),
  point: point('#44548c', 8),
  point_on: point(radialXY(-3, -3, 13, ['#fff6c8', '#ffc84a', '#c8741c']), 9.5),
  plate: stretching(80, 80, plate()),
  bubble: stretching(96, 66, bubble()),
  keeper: sprite(380, 260, at(170, 14, seller(SHOPKEEPER, 'potion', 'greet'), 1)),
  curtain: stretching(376, 140, curtain()),
  upgraded: centred(
    480,
    400,
    glow(0, 0, 200, 0.9) + at(0, -50, icon('shop', 210)) + goldText(0, 110, '升级成功', { size: 84 }),
  ),
});

const advert = (): Svg =>
  shape(cutCorners(2, 3, 36, 28, 6), '#3787e8', 2.4) + path('M15 10L28 17L15 24Z', { fill: '#fffdf5' });

const midaTouch = (): Sprites => ({
  free: centred(220, 160, glow(0, 0, 80) + at(-8, -6, icon('bag', 124)) + at(44, 56, coinHeap(2))),
  pay: centred(
    220,
    160,
    glow(0, 0, 80, 0.9) + at(0, -10, icon('chest', 136)) + at(-58, 56, coinHeap(3)) + at(62, 56, coinHeap(2)),
  ),
  taken: centred(150, 80, stamp('已领取', '#c8402c', 28)),
  advert: sprite(40, 34, advert()),
});

/** The names of the functions whose finished tasks the banner announces with a picture. */
const taskFinishTips = (): Sprites => ({
  1810: centred(140, 36, goldText(0, -1, 'VIP晋升', { size: 27 })),
  1812: centred(140, 36, goldText(0, -1, '冒险之路', { size: 27 })),
});

export default { shop, midaTouch, taskFinishTips };

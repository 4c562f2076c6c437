import { DOTS, ISLES, WORLD } from '#formats/chapter';
import { caption, FILL, frame, group, image, type Part, type Sample, scroll, view } from '../../kit';

const { isle, width } = WORLD;
const STRIPS = 6;
const packed = (name: string): string => `pack/a__hangUp/${name}.png`;

/** The stages of a chapter, named by their number. */
const line = (n: number): Part =>
  group(
    `line_${n}`,
    { x: isle.x, y: isle.y, width: 10, height: 10 },
    DOTS.map(([x, y], i) => image(`${i + 1}`, { src: packed('dot'), x: x - 8, y: y - 7, width: 16, height: 13 })),
  );

/** A chapter: an isle with its name and its stages. */
const block = ([x, y]: readonly [number, number], i: number): Part =>
  image(
    `block_${i + 1}`,
    {
      src: `res/assets/hangUp/MapBlock/chapter_${i + 1}.png`,
      width: isle.width,
      height: isle.height,
      // It shrinks under the finger around its middle.
      x: x + isle.width / 2 - isle.x,
      centerY: y - isle.y + isle.height / 2,
      anchorX: 0.5,
      anchorY: 0.5,
    },
    [
      line(i + 1),
      frame('namePlate', { width: 140, height: 38, centerX: 0, y: isle.y + 80 }, [
        caption(`name_${i + 1}`, { fontSize: 20, color: '#fff3cf', stroke: 2, centerX: 0, centerY: -2, maxWidth: 120 }),
      ]),
    ],
  );

/** The tap area of a chapter. */
const clickBox = ([x, y]: readonly [number, number], i: number): Part =>
  group(`clickBox_${i + 1}`, { x: x - 105, centerY: y + 20, width: 210, height: 190 }, [
    group('click0', { width: 210, height: 110, x: 0, y: 80, mouseEnabled: true }),
    group('click1', { width: 130, height: 80, x: 40, y: 0, mouseEnabled: true }),
  ]);

const strips = Array.from({ length: STRIPS }, (_, i) =>
  image({
    src: `res/assets/hangUp/mapBg/mapBg_0${i + 1}.jpg`,
    x: (width / STRIPS) * i,
    width: width / STRIPS,
    centerY: 0,
  }),
);

const cloud = (n: number, y: number, picture: number): Part =>
  image(`m_imgCloud${n}`, { src: `pack/a__scene/cloud${picture}.png`, y, alpha: 0.85, anchorX: 0.5, anchorY: 0.5 });

/** One half of the clouds before the map. */
const bank = (name: string): Part =>
  image(name, { width: 560, height: 1334, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false });

/** Nearer isles hide those behind them. */
const order = ISLES.map((place, i) => ({ place, i })).sort((a, b) => a.place[1] - b.place[1]);

export default view('app/view/hangUp/HangUpMap', [
  scroll('pan_main', { ...FILL, direction: 'horizontal' }, [
    // Zooms in when the map opens; the clouds do not.
    group('world', { width, height: 1334 }, [
      group('MapBg', FILL, strips),
      group('MapBlock', FILL, [
        ...order.map(({ place, i }) => block(place, i)),
        ...order.map(({ place, i }) => clickBox(place, i)),
        image('finger', {
          src: 'pack/guide/hand.png',
          scaleX: 0.72,
          scaleY: 0.72,
          mouseEnabled: false,
          visible: false,
        }),
      ]),
    ]),
    cloud(1, 843, 1),
    cloud(2, 190, 3),
    cloud(3, 380, 2),
    cloud(4, 573, 1),
  ]),
  bank('m_imgLCloud'),
  bank('m_imgRCloud'),
]);

const names = [
  '沉钟高地',
  '风车坡',
  '低语石环',
  '松影林',
  '镜湖渡',
  '红瓦村',
  '余烬山',
  '霜晶峰',
  '暮灯塔',
  '羽笔王城',
];
export const sample: Sample = Object.fromEntries(names.map((name, i) => [`name_${i + 1}`, name]));

import { PLOTS, type Plot } from '#formats/city';
import { group, image, label, type Part, part, view } from '../../kit';

/** The plate fits the name that code writes on it, and carries the red point at its upper right. */
const name = (middle: number, top: number): Part[] => [
  image(
    'name_bg',
    { src: 'pack/a__com_main/buildNameBg.png', slice: '13,25,13,26', x: middle, y: top, width: 120, height: 42 },
    [part('app/components/redPoint/RedPoint', 'red_point', { right: -4, y: -5 })],
  ),
  label('lbl_name', {
    color: '#ffffff',
    stroke: 2,
    strokeColor: '#10162e',
    align: 'center',
    x: middle,
    y: top + 19,
    width: 200,
    height: 32,
    valign: 'middle',
    anchorX: 0.5,
    anchorY: 0.5,
  }),
];

/** "build_", the function, 1 for a picture that moves, and the layer where it is not that of the near terraces. */
const nameOf = (id: string, { isAlive, layer }: Plot): string =>
  ['build', id, ...(isAlive || layer ? [Number(isAlive ?? false)] : []), ...(layer ? [layer] : [])].join('_');

/** On a short screen a full chat strip covers everything below this line, so no plate begins lower. */
const LOWEST_PLATE_Y = 1194;

const building = ([id, plot]: [string, Plot]): Part => {
  const { x, y, width, height, isAlive, plateDrop = 0 } = plot;
  const src = isAlive ? undefined : `res/assets/a__scene/buildings/build_${id}.png`;
  return group(nameOf(id, plot), { x, y, width, height }, [
    // Clocks are centred over it before its picture has loaded.
    image('node_build', { src, width }),
    ...name(width / 2, height + plateDrop + Math.min(-8, LOWEST_PLATE_Y - y)),
  ]);
};

/** Nearer buildings stand before those behind them. */
const buildings = Object.entries(PLOTS).sort(([, a], [, b]) => a.y - b.y);

/** The city's layout: the client reads the fifth child, and draws the landscape itself. */
export default view('app/scene/city/MainCity', [
  ...['behind', 'mid', 'midTop', 'front'].map(layer => group(layer)),
  group('buildings', buildings.map(building)),
]);

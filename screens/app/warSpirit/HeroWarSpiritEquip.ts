import { group, image, item, part, sprite } from '../../kit';
import { spiritLink } from '../../kit/warSpirits';

const SIZE = { width: 738, height: 442 };
const QUARTER = 140;
/** Column and line of each part. */
const CORNERS = [
  [0, 0],
  [1, 0],
  [0, 1],
  [1, 1],
];

/** It reaches up over the hidden info box. */
export default item('app/view/warSpirit/HeroWarSpiritEquip', { ...SIZE, y: -62, ground: 'night' }, [
  group(
    'box_suit',
    { x: 369 - QUARTER, y: 221 - QUARTER },
    CORNERS.map(([across, down]) => image({ x: across * QUARTER, y: down * QUARTER, width: QUARTER, height: QUARTER })),
  ),
  group(
    'box_slots',
    { ...SIZE, mouseThrough: true },
    CORNERS.map(([across, down]) =>
      part('app/view/warSpirit/WarSpiritItem', { x: 136 + 345 * across, y: 28 + 265 * down, mouseEnabled: true }),
    ),
  ),
  sprite('help', 'btn_help', { x: 36, y: 18, pressed: true }),
  spiritLink('btn_pray', 'pray', '战灵祈福', { x: 26, y: 110 }),
  spiritLink('btn_album', 'album', '战灵图鉴', { x: 26, y: 240 }),
  spiritLink('btn_shop', 'shop', '战灵商城', { right: 26, y: 110 }),
  spiritLink('btn_attr', 'attr', '属性加成', { right: 26, y: 240 }),
]);

import { backdrop, comButton, group, label, list, note, panel, part, row, view } from '../../../kit';
import { spiritLink } from '../../../kit/warSpirits';

/** They stand on the altar's pedestals. */
const SLOTS = [
  [150, 350],
  [375, 410],
  [600, 350],
];

export default view('app/view/warSpirit/compose/WarSpiritCompose', [
  backdrop('warSpirit/compose_bg.jpg'),
  group({ width: 750, height: 1130, centerX: 0, bottom: 0 }, [
    group(
      'box_slots',
      { width: 750, height: 500 },
      SLOTS.map(([x, y]) => part('app/view/ming/compose/MingComposeItem', { x: x - 60, y: y - 60 })),
    ),
    part('app/components/extend/ItemIcon', 'icon_target', { visible: false, centerX: 0, y: 110, mouseEnabled: false }),
    spiritLink('btn_album', 'album', '战灵图鉴', { x: 30, y: 110 }),
    panel('night', { width: 630, height: 256, centerX: 0, y: 536 }, [
      label({ text: '随机属性选择 （同一属性只能选择一条）', fontSize: 22, color: 'gold', centerX: 0, y: 24 }),
      list('list_attr', {
        cell: 'app/view/warSpirit/compose/WarSpiritComposeRandomItem',
        columns: 2,
        gapX: 10,
        gapY: 6,
        width: 570,
        height: 168,
        centerX: 0,
        y: 64,
      }),
      note('lbl_empty', { text: 90911047, fontSize: 22, centerX: 0, y: 126 }),
    ]),
    row(
      { gap: 30, centerX: 0, y: 812 },
      [1, 2].map(n => part('app/components/extend/ItemCost', `cost_${n}`)),
    ),
    row({ gap: 40, centerX: 0, y: 876 }, [
      comButton('btn_addAll', { text: 2027003, kind: 'ComBigButton', state: 'blue' }),
      comButton('btn_compose', { text: 2027004, kind: 'ComBigButton', state: 'yellow' }),
    ]),
  ]),
]);

import type { SceneTimeline } from '#formats/scene';
import {
  belowTabs,
  comButton,
  group,
  image,
  list,
  type Part,
  panel,
  part,
  type Sample,
  SCENERY,
  view,
} from '../../kit';
import { lens } from '../../kit/heroGrowth';

const entrance: SceneTimeline = {
  length: 500,
  tracks: [
    {
      node: 'img_bg',
      property: 'scaleX',
      keys: [
        [0, 1.2],
        [500, 1, 'quad.out'],
      ],
    },
    {
      node: 'img_bg',
      property: 'scaleY',
      keys: [
        [0, 1.2],
        [500, 1, 'quad.out'],
      ],
    },
    {
      node: 'box_bottom',
      property: 'bottom',
      keys: [
        [0, -30],
        [300, 114, 'back.out'],
      ],
    },
  ],
};

const slot = (i: number): Part =>
  part('app/view/heroCompose/HeroMaterialComp', `com_slot${i}`, { x: 128 * i - 104, y: 0 });

export default view(
  'app/view/heroCompose/HeroComposeView',
  [
    image('img_bg', {
      src: 'res/assets/aimages/bg/heroCompose_bg.jpg',
      ...SCENERY,
    }),
    group('box_model', { left: 0, right: 0, top: 0, bottom: 0 }),
    group('point_model', { width: 1, height: 1, centerX: 0, bottom: 750 }),
    // Down to the hero's feet.
    belowTabs({ width: 750, height: 379, centerY: -272.5 }, [
      part('app/view/hero/comp/HeroNameComp', 'com_name', { centerX: 0, y: 46 }),
      part('app/components/extend/HeroStarComp', 'com_star', { centerX: 0, y: 14 }),
      lens('btn_preview', { centerX: 190, y: 46 }),
    ]),
    group('box_bottom', { x: 0, width: 750, height: 590, bottom: 114 }, [
      ...[1, 2, 3, 4].map(slot),
      comButton('btn_compose', { text: 1070005, state: 'yellow_small', width: 180, x: 548, y: 40 }),
      panel('night', { x: 5, width: 740, height: 430, bottom: 0 }, [
        part('app/components/extend/TypeSelectList2', 'com_camps', { centerX: 0, y: 18 }),
        list('list', {
          cell: 'app/view/heroCompose/HCListItem',
          selectEnable: true,
          columns: 5,
          gapX: 20,
          gapY: 10,
          width: 685,
          height: 310,
          centerX: 0,
          y: 102,
        }),
      ]),
    ]),
  ],
  { entrance },
);

export const sample: Sample = {
  point_model: [{ type: 'Figure', width: 1, height: 1, zoom3D: 0.72 }],
  com_star: { setData: 6 },
  com_camps: { init: 1 },
  list: [1160106, 1260206, 1460106].map(card => ({ icon: { setHeroCardId: card } })),
};

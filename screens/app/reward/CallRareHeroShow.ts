import type { SceneTimeline } from '#formats/scene';
import { backdrop, closeHint, FILL, goldCaption, group, image, part, row, type Sample, track, view } from '../../kit';

const MIDDLE = { anchorX: 0.5, anchorY: 0.5, centerX: 0 };

const entrance: SceneTimeline = {
  length: 1000,
  tracks: [
    track('img_bg', 'alpha', [0, 1], 160, 'quad.out'),
    track('box_title', 'scaleX', [0, 1], 360, 'back.out', 200),
    track('box_name', 'alpha', [0, 1], 260, 'quad.out', 360),
    track('com_star', 'alpha', [0, 1], 160, 'quad.out', 600),
    ...['scaleX', 'scaleY'].map(axis => track('com_star', axis, [5, 2.2], 360, 'back.out', 600)),
  ],
};

export default view(
  'app/view/reward/CallRareHeroShow',
  [
    backdrop('bg/rare_bg.jpg', 'img_bg', { centerY: 0 }),
    image('img_light', {
      src: 'pack/a__shows/rays.png',
      ...MIDDLE,
      width: 1600,
      height: 1600,
      centerY: -100,
      tint: 0xffb84a,
      alpha: 0.42,
      blend: 'add',
    }),
    group('box_model', FILL),
    group('point_burst', { width: 0, height: 0, centerX: 0, centerY: -80 }),
    group('box_title', { ...MIDDLE, width: 710, height: 170, centerY: -500 }, [
      image({ src: 'res/assets/aimages/reward/ribbon.png', width: 710, height: 170 }),
      image({ src: 'pack/reward/title_gain.png', width: 300, height: 80, centerX: 0, y: 46 }),
    ]),
    group('box_name', { width: 750, height: 110, centerX: 0, centerY: 330 }, [
      image({ src: 'res/assets/aimages/reward/band.png', slice: '12,0,12,0', ...FILL }),
      row({ centerX: 0, centerY: 0, gap: 18 }, [
        image('img_team', { width: 66, height: 66 }),
        goldCaption('lbl_name', { fontSize: 58, stroke: 5 }),
      ]),
    ]),
    part('app/components/extend/HeroStarComp', 'com_star', { ...MIDDLE, centerY: 436, scaleX: 2.2, scaleY: 2.2 }),
    closeHint({ centerY: 560 }),
  ],
  { entrance },
);

export const sample: Sample = {
  lbl_name: '烬羽',
  img_team: { src: 'pack/heroType/big_heroType_1.png' },
  com_star: { setData: 5 },
};

import { caption, group, image, item, part, type Sample } from '../kit';

const SIZE = { width: 134, height: 178 };

export default item('app/components/extend/HeroBigIcon', SIZE, [
  group('m_BoxMain', SIZE, [
    image('img_bg', { src: 'pack/heroFrame/hero_bg_1.png', ...SIZE }),
    image('img_head', SIZE),
    image('img_frame', { src: 'pack/heroFrame/hero_frame_1.png', ...SIZE }),
    image('img_type', { src: 'pack/heroType/heroType_1.png', width: 36, height: 36, left: 3, top: 4 }),
    image('img_mask', { src: 'pack/heroFrame/hero_mask_6.png', ...SIZE, visible: false }),
    caption('lbl_lv', { strokeColor: '#101524', right: 13, top: 12 }),
    part('app/components/extend/HeroStarComp', 'com_star', { centerX: 0, bottom: 10 }),
  ]),
]);

export const sample: Sample = { setHeroData: { cardId: 1160105, level: 240, star: 8, job: 1 } };

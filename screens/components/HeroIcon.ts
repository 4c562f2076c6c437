import { caption, image, item, part, type Sample } from '../kit';

export default item('app/components/extend/HeroIcon', { width: 121, height: 121 }, [
  part('app/components/extend/ItemIcon', 'itemIcon', { mouseEnabled: false }),
  image('img_empty', { src: 'pack/hero/hero_wen.png', centerX: 0, centerY: 0, visible: false }),
  part('app/components/extend/HeroStarComp', 'com_star', { centerX: 0, bottom: 3 }),
  caption('m_pLv', { fontSize: 22, strokeColor: '#101524', right: 9, top: 6 }),
]);

export const sample: Sample = { setData: { cardId: 1160105, level: 240, star: 5 } };

import { caption, image, item, redPoint, type Sample } from '../../kit';

export default item('app/view/main/MainBtnComp', { width: 150, height: 128 }, [
  image('img_bg', { width: 150, height: 128 }),
  image('icon', { width: 100, height: 118, anchorX: 0.5, anchorY: 1, centerX: 0, bottom: 5 }),
  caption('lbl_name', { centerX: 0, bottom: 10, maxWidth: 134 }),
  redPoint('redPoint', { right: 18, top: 6 }),
]);

export const sample: Sample = {
  img_bg: { src: 'pack/a__mainMenu/mainBtnBg2.png' },
  icon: { src: 'pack/a__mainMenu/main_hero.png' },
  lbl_name: '英雄',
  redPoint: { visible: true },
};

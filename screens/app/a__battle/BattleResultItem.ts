import { caption, image, item, type Sample } from '../../kit';

export default item('app/view/battle/result/BattleResultItem', { width: 130, height: 130, ground: 'night' }, [
  image('img_icon', { width: 100, height: 100, centerX: 0 }),
  caption('lbl_name', { fontSize: 24, centerX: 0, y: 88, maxWidth: 130 }),
]);

export const sample: Sample = {
  img_icon: { src: 'res/assets/icon/failTipsIcon/tips_hero.png' },
  lbl_name: '升级已上阵的英雄',
};

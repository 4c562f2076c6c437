import { image, item, label, type Sample } from '../kit';

export default item('app/components/extend/BattleStarItem', { width: 600, height: 50 }, [
  label('lbl_des', { left: 12, centerY: 0 }),
  image('img_star', { width: 40, height: 40, right: 6, centerY: 0 }),
  image('img_line', { src: 'pack/a__com_main/com_line.png', left: 0, right: 0, bottom: 0, height: 2 }),
]);

export const sample: Sample = { lbl_des: '10回合内获胜', img_star: { src: 'pack/a__com_main/com_star8.png' } };

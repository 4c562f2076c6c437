import { GRADES_IN_TIER } from '#formats/campRelics';
import { button, image, relicPanel, row, type Sample } from '../../kit';

const pip = () => image({ src: 'pack/shengWu/shengWu_4.png', width: 36, height: 40 });

export default relicPanel('app/view/shengWu/ShengWuAdvance', { gains: 2200006, rank: 2200007, max: 2200013 }, [
  row('box_pips', { x: 276, y: 68, gap: 5 }, Array.from({ length: GRADES_IN_TIER }, pip)),
  button('btn_reset', { text: 2200010, color: 'red', width: 104, height: 54, right: 18, y: 10 }),
]);

export const sample: Sample = { lbl_rank: 'Lv.12', lbl_cost0: '140', lbl_cost1: '65万' };

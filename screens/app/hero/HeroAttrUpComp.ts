import { caption, image, item, type Sample } from '../../kit';

const line = (i: number) =>
  image(`img_${i}`, { src: 'res/assets/a__common/com_tips_bg.png', width: 560, height: 46, y: 52 * i }, [
    caption(`lbl_add_${i}`, { fontSize: 26, color: 'good', centerX: 0, centerY: 0 }),
  ]);

export default item('app/view/hero/comp/HeroAttrUpComp', { width: 560, height: 202 }, [0, 1, 2, 3].map(line));

export const sample: Sample = { lbl_add_0: '生命+9800', lbl_add_1: '攻击+3.5%' };

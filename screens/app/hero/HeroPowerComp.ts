import { digits, image, item, row, type Sample } from '../../kit';

export default item('app/view/hero/comp/HeroPowerComp', { width: 560, height: 60 }, [
  image({ src: 'res/assets/a__common/com_tips_bg.png', width: 560, height: 56, centerX: 0, centerY: 0 }),
  row({ gap: 10, centerX: 0, centerY: 0 }, [
    image({ src: 'res/assets/icon/itemIcon/swords.png', width: 56, height: 56 }),
    digits('lbl_power', { font: 'power' }),
  ]),
]);

export const sample: Sample = { lbl_power: '1286400' };

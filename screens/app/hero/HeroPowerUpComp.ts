import { caption, digits, frame, group, image, item, type Sample } from '../../kit';

const lines = [0, 1, 2, 3].map(i => caption(`lbl_add_${i}`, { fontSize: 24, color: 'good', centerX: 0, y: 38 * i }));

/** On the hero's page it reaches down to the stage's lower edge. */
export default item('app/view/hero/comp/HeroPowerUpComp', { width: 640, height: 1134 }, [
  // On the page's own power, below all that floats across the top.
  group({ left: 0, right: 0, bottom: 583, height: 70 }, [
    frame('inset', 'img_bg', { width: 440, height: 70, centerX: 0 }),
    image('img_power', { src: 'res/assets/icon/itemIcon/swords.png', width: 56, height: 56, y: 7 }),
    digits('lbl_power', { font: 'power', centerX: 0, y: 10 }),
    caption('lbl_gain', { fontSize: 28, color: 'good', y: 17 }),
  ]),
  // Beside the figure and below the page's own buttons, so that the face stays free.
  group({ x: -60, bottom: 588, width: 200, height: 152 }, lines),
]);

export const sample: Sample = {
  img_power: { centerX: -170 },
  lbl_power: '1286400',
  lbl_gain: { text: '+12480', centerX: 190 },
  lbl_add_0: '生命 +9800',
  lbl_add_1: '攻击 +1240',
  lbl_add_2: '防御 +42',
  lbl_add_3: '暴击 +1.5%',
};

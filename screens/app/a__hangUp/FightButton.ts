import { caption, group, image, item, rich, row, type Sample } from '../../kit';

const KEY = { width: 350, height: 104 };
const packed = (name: string): string => `pack/a__hangUp/${name}.png`;
const WORDS = { fontSize: 40, stroke: 5, color: '#ecd9e6', strokeColor: '#401667', centerX: 0, centerY: -4 } as const;

/** The fight button of the campaign, and what stands in its place while there is nothing to do. */
export default item('app/view/hangUp/FightButton', KEY, [
  group('eff', { x: KEY.width / 2, y: KEY.height / 2, mouseEnabled: false }),
  group('btn_fight', { ...KEY, x: 0, y: 0, pressed: true }, [
    image('img_face', { src: packed('keyPlain'), ...KEY }),
    caption('btn_fightLb', WORDS),
  ]),
  // While the button changes, nothing below it hears the taps that were meant for it.
  group('cover', { ...KEY, mouseEnabled: true, visible: false }),
  row('lblTips', { gap: 12, height: 60, centerX: 0, y: 22, visible: false }, [
    image({ src: packed('blade'), width: 22, height: 54 }),
    caption('lblHanging', { text: '挂机中…', fontSize: 32, color: 'gold' }),
  ]),
  rich('lblLock', { fontSize: 26, align: 'center', width: 420, centerX: 0, y: 34, visible: false }),
]);

export const sample: Sample = { btn_fightLb: '挑战首领', img_face: { src: packed('keyRed') } };

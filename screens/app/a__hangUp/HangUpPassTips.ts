import { caption, column, frame, image, item, type Part, part, row, type Sample, sprite } from '../../kit';

/** An idle rate before and after. */
const gain = (i: number): Part =>
  row({ gap: 18, height: 44 }, [
    part('app/view/main/MainItem', `money${i}${i}`),
    image(`arrow${i}`, { src: 'pack/a__hangUp/arrow.png' }),
    caption(`now${i}`, { fontSize: 26, color: '#5dd035', width: 110 }),
  ]);

/** Shows the new idle rates after a victory. */
export default item('app/view/hangUp/HangUpPassTips', { width: 560, height: 290, mouseEnabled: true }, [
  frame('night'),
  caption('lblTitle', { fontSize: 28, color: 'gold', centerX: 0, y: 26 }),
  caption({ text: '(每5秒)', fontSize: 20, color: '#cbd5f2', right: 36, y: 32 }),
  column({ gap: 14, x: 140, y: 92 }, [1, 2, 3].map(gain)),
  sprite('close', 'closePre', { right: -12, top: -12, pressed: true }),
]);

const money = (icon: string, lbl: string, lname: string) => ({
  icon: { src: `res/assets/icon/itemIcon/${icon}.png` },
  lbl,
  lname: { text: lname, visible: true },
});

export const sample: Sample = {
  lblTitle: '沉钟高地-10',
  money11: money('coin', '60', '金币'),
  money22: money('spirit_flame', '18', '灵焰'),
  money33: money('potion', '6', '经验'),
  now1: '64',
  now2: '19',
  now3: '6',
  arrow3: { alpha: 0 },
};

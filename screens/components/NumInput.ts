import { button, caption, frame, item, type Part, type Place } from '../kit';

const KEY = { width: 104, height: 62 };
/** The place of a button: three stand in a row. */
const at = (seat: number): Place => ({
  ...KEY,
  x: 26 + (seat % 3) * (KEY.width + 10),
  y: 26 + Math.floor(seat / 3) * (KEY.height + 10),
});

const digit = (digit: number, seat: number): Part =>
  frame('navTab', `num_${digit}`, { ...at(seat), pressed: true }, [
    caption({ text: `${digit}`, fontSize: 30, centerX: 0, centerY: -1 }),
  ]);

export default item('app/components/extend/NumInput', { width: 384, height: 340 }, [
  frame('night', { mouseEnabled: true }),
  ...[1, 2, 3, 4, 5, 6, 7, 8, 9].map(number => digit(number, number - 1)),
  button('num_clear', { text: '清除', color: 'red', ...at(9) }),
  digit(0, 10),
  button('num_sure', { text: '关闭', color: 'yellow', ...at(11) }),
]);

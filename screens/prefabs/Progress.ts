import { caption, frame, item, type Sample } from '../kit';

export default item('app/components/base/Progress', { width: 300, height: 24 }, [
  frame('bar', 'proBg'),
  frame('barGreen', 'proBar', { x: 3, width: 294, top: 3, bottom: 3 }),
  caption('proText', { fontSize: 18, centerX: 0, centerY: -1 }),
]);

export const sample: Sample = { max: 100, value: 62, setText: '' };

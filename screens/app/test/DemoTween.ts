import { button, frame, group, input, item, label, list, type Sample, sprite } from '../../kit';

export default item('app/view/test/DemoTween', { width: 720, height: 900, ground: 'paper' }, [
  frame('paper', { mouseEnabled: true }),
  group({ x: 30, y: 30, width: 660, height: 140 }, [sprite('pictureTab', 'img_sample', { x: 0, centerY: 0 })]),
  list('list_ease', {
    cell: 'app/components/extend/ComComboItem',
    selectEnable: true,
    columns: 3,
    gapX: 30,
    x: 45,
    y: 190,
    width: 600,
    height: 500,
  }),
  label({ text: '时间', fontSize: 22, color: 'text', x: 40, y: 728 }),
  input('txt_time', { x: 110, y: 716, width: 180, digitsOnly: true }),
  label({ text: '目标位置', fontSize: 22, color: 'text', x: 330, y: 728 }),
  input('txt_target', { x: 440, y: 716, width: 180 }),
  button('btn_run', { text: '运行', centerX: 0, bottom: 30 }),
]);

export const sample: Sample = { list_ease: ['linearNone', 'bounceIn', 'backOut'].map(itemData => ({ itemData })) };

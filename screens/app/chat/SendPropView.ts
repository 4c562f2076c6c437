import { frame, list, popup, rich, type Sample, sprite } from '../../kit';
import { sample as prop } from './SendPropItem';

const CELL = 'app/view/chat/gifts/SendPropItem';

export default popup('app/view/chat/gifts/SendPropView', { title: '赠送道具', width: 640, height: 554 }, [
  list('list', { cell: CELL, emptyText: '没有可赠送道具', x: 42, y: 80, width: 556, height: 440, gapX: 8, gapY: 8 }),
  sprite('help', 'btn_info', { x: 30, y: 26, pressed: true }),
  frame('insetPaper', 'box_info', { x: 42, y: 524, width: 556, height: 140, visible: false }, [
    rich('lbl_info', { fontSize: 22, leading: 6, x: 20, y: 25, width: 516 }),
  ]),
]);

export const sample: Sample = { list: [prop, prop, prop, prop] };

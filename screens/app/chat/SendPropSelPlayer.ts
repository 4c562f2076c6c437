import { caption, column, emptyNotice, frame, list, popup, type Sample, scroll, sprite } from '../../kit';
import { sample as player } from './SendPropPlayerItem';

/** A header that folds the list below it. */
const section = (name: string, text: string) => [
  frame('rowNight', `btn_${name}`, { width: 580, height: 62, mouseEnabled: true }, [
    caption({ text, x: 24, centerY: -2 }),
    caption(`lbl_${name}`, { text: '0人', fontSize: 22, right: 76, centerY: -2 }),
    sprite('arrow', `img_${name}`, { x: 540, y: 30, anchorX: 0.5, anchorY: 0.5, rotation: 90 }),
  ]),
  list(`list_${name}`, { cell: 'app/view/chat/gifts/SendPropPlayerItem', width: 580, gapY: 8 }),
];

export default popup('app/view/chat/gifts/SendPropSelPlayer', { title: 1806007, width: 650, height: 860 }, [
  scroll({ x: 35, width: 580, top: 64, bottom: 34 }, [
    column([...section('friends', '好友'), ...section('members', '公会成员')]),
  ]),
  emptyNotice('empty', 'people', { text: '还没有可以赠送的好友或公会成员', centerX: 0, centerY: 40, visible: false }),
]);

export const sample: Sample = { list_friends: [player, player], list_members: [player] };

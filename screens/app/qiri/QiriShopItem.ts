import {
  caption,
  comButton,
  frame,
  heading,
  image,
  item,
  label,
  note,
  part,
  row,
  type Sample,
  strikeThrough,
} from '../../kit';

const COIN = { width: 34, height: 34 };

export default item('app/view/qiri/QiriShopItem', { width: 633, height: 161, ground: 'paper' }, [
  frame('row'),
  frame('rowDone', 'img_done', { visible: false }),
  part('app/components/extend/ItemIcon', 'icon', { x: 24, y: 20 }),
  image('box_discount', { src: 'pack/qiri/discount.png', width: 68, height: 36, x: 8, y: 8, mouseEnabled: false }, [
    caption('lbl_discount', { fontSize: 19, centerX: -3, centerY: 0 }),
  ]),
  heading('lbl_name', { x: 166, y: 20 }),
  row({ gap: 4, x: 166, y: 62, height: 34 }, [
    note({ text: '原价', fontSize: 22 }),
    image('img_full', COIN),
    note('lbl_full', { fontSize: 22 }, [strikeThrough()]),
  ]),
  row({ gap: 4, x: 166, y: 100, height: 36 }, [
    label({ text: '现价', fontSize: 22 }),
    image('img_cost', COIN),
    label('lbl_cost', { fontSize: 28, color: 'orange' }),
  ]),
  note('lbl_left', { fontSize: 22, align: 'center', width: 160, right: 20, y: 26 }),
  comButton('btn_buy', { text: 1260009, state: 'yellow_small', right: 20, y: 70 }),
  image('img_soldOut', { src: 'pack/qiri/soldOut.png', right: 25, y: 62, visible: false }),
]);

export const sample: Sample = {
  icon: { setItemJSON: { attr: 2, id: 11003, num: 3 } },
  lbl_discount: '1.2折',
  lbl_name: 'VIP专享召唤券',
  lbl_full: '750',
  lbl_cost: '450',
  lbl_left: '剩余：1',
};

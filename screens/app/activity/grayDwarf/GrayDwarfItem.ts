import { caption, column, comButton, frame, image, item, list, note, rich, row, type Sample } from '../../../kit';
import { sample as slot } from './GrayDwarfExchangeItem';

const cost = (place: number) =>
  row({ gap: 6, width: 160 }, [image(`img_cost${place}`, { width: 44, height: 44 }), caption(`lbl_cost${place}`)]);

export default item('app/view/activity/forge/GrayDwarfItem', { width: 730, height: 296, ground: 'paper' }, [
  frame('row'),
  frame('insetPaper', { x: 14, width: 500, top: 14, bottom: 16 }),
  list('list_slot', {
    cell: 'app/view/activity/forge/GrayDwarfExchangeItem',
    direction: 'horizontal',
    gapX: 8,
    x: 28,
    y: 24,
    width: 472,
    height: 252,
  }),
  column({ right: 26, y: 24, gap: 4 }, [note({ text: '锻造费用' }), cost(1), cost(2)]),
  rich('lbl_limit', { fontSize: 22, width: 160, align: 'center', right: 28, bottom: 92 }),
  comButton('btn_forge', { text: '锻造', state: 'yellow_small', right: 28, bottom: 26 }),
]);

export const sample: Sample = {
  list_slot: Array(4).fill(slot),
  lbl_cost1: '500万',
  lbl_cost2: '3000',
  lbl_limit: '限购：2',
};

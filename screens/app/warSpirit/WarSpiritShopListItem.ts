import { frame, image, item, label, note, part, row, type Sample } from '../../kit';

export default item('app/view/warSpirit/WarSpiritShopListItem', { width: 310, height: 156, ground: 'paper' }, [
  frame('row', 'box_body', { mouseEnabled: true }, [
    label('lbl_name', { fontSize: 22, x: 140, y: 20, maxWidth: 160 }),
    note('lbl_limit', { x: 140, y: 54 }),
    frame('insetPaper', 'box_price', { width: 156, height: 46, x: 140, y: 92 }, [
      row({ gap: 0, centerX: 0, centerY: 0 }, [image('img_cost', { width: 42, height: 42 }), label('lbl_cost')]),
    ]),
    image('img_soldOut', { src: 'pack/warSpirit/soldOut.png', x: 150, y: 72, visible: false }),
  ]),
  part('app/components/extend/ItemIcon', 'icon', { x: 12, centerY: 0 }),
]);

export const sample: Sample = { lbl_name: '圣耀·逐风羽枪', lbl_limit: '限购:2', lbl_cost: ' x800' };

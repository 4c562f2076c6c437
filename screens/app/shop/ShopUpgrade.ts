import {
  column,
  comButton,
  frame,
  goldCaption,
  group,
  image,
  label,
  part,
  popup,
  rich,
  row,
  type Sample,
} from '../../kit';

const stall = (level: string, size: number) =>
  column({ gap: 0, align: 'center' }, [
    image({ src: 'res/assets/icon/itemIcon/shop.png', width: size, height: size }),
    goldCaption(level, { fontSize: 32 }),
  ]);

const material = (i: number) =>
  column(`box_material${i}`, { gap: 6, align: 'center' }, [
    part('app/components/extend/ItemIcon', `icon_${i}`),
    rich(`lbl_count${i}`, { fontSize: 22, align: 'center', width: 220 }),
  ]);

export default popup('app/view/shop/ShopUpgradeView', { title: 1040013, width: 600, height: 660 }, [
  frame('inset', { left: 36, right: 36, y: 64, height: 210 }, [
    row({ gap: 30, centerX: 0, centerY: 0 }, [
      stall('lbl_level', 112),
      row('box_next', { gap: 30 }, [
        image({ src: 'pack/shop/arrow_right.png', width: 72, height: 72 }),
        stall('lbl_next', 150),
      ]),
    ]),
  ]),
  group('box_needs', { left: 0, right: 0, y: 296, height: 230 }, [
    row({ gap: 16, centerX: 0, y: 0 }, [material(0), material(1)]),
    row({ gap: 2, centerX: 0, y: 182 }, [label({ text: 1040017 }), label('lbl_vip')]),
  ]),
  comButton('btn_upgrade', { kind: 'ComBigButton', text: 1040014, state: 'yellow', centerX: 0, bottom: 42 }),
]);

export const sample: Sample = {
  lbl_level: 'Lv.1',
  lbl_next: 'Lv.2',
  icon_0: { setItemJSON: { attr: 6, id: 0, num: 0 } },
  icon_1: { setItemJSON: { attr: 2, id: 11008, num: 0 } },
  lbl_count0: '8640万/20万',
  lbl_count1: '40/100',
  lbl_vip: '1 ( 当前5 )',
};

import { backdrop, caption, comButton, frame, group, image, label, list, panel, part, row, view } from '../../kit';
import { countChooser } from '../../kit/gear';

const ICON = 'app/components/extend/ItemIcon';

/** Laid out from the lower edge, as the background is. */
const work = group('box_work', { left: 0, right: 0, bottom: 0, height: 1130, mouseThrough: true }, [
  part(ICON, 'icon_product', { centerX: 0, y: 96, scaleX: 1.15, scaleY: 1.15 }),
  caption('lbl_product', { fontSize: 26, color: '#ffe08a', centerX: 0, y: 238 }),
  part(ICON, 'icon_material', { centerX: 0, y: 316, scaleX: 0.9, scaleY: 0.9 }),
  part('app/view/equip/comp/AmountBar', 'bar_material', { centerX: 0, y: 440 }),
  group('box_effect', { width: 10, height: 10, centerX: 0, y: 160 }),
  group('btn_record', { width: 100, height: 104, x: 20, y: 100, mouseEnabled: true, pressed: true }, [
    image({ src: 'pack/gear/record.png', centerX: 0 }),
    caption({ text: '合成记录', fontSize: 21, centerX: 0, y: 76 }),
  ]),
  frame('counter', { width: 170, height: 44, x: 16, y: 509 }, [
    image('img_gold', { width: 40, height: 40, x: 4, centerY: 0 }),
    label('lbl_gold', { fontSize: 22, x: 50, centerY: 0 }),
  ]),
  row({ gap: 40, centerX: 0, y: 572 }, [
    comButton('btn_oneKey', { text: '一键合成', kind: 'ComBigButton', state: 'blue' }),
    comButton('btn_compose', { text: '合成', kind: 'ComBigButton', state: 'yellow' }),
  ]),
  list('list_tab', {
    cell: 'app/view/equip/compose/EquipComposeTabItem',
    direction: 'horizontal',
    rows: 1,
    selectEnable: true,
    gapX: 6,
    width: 618,
    height: 58,
    centerX: 0,
    y: 664,
  }),
  panel('paper', { left: 30, right: 30, y: 714, height: 300 }, [
    list('list', {
      cell: 'app/view/equip/compose/EquipComposeListItem',
      selectEnable: true,
      columns: 4,
      gapX: 36,
      gapY: 12,
      width: 592,
      height: 254,
      headroom: 10,
      centerX: 0,
      y: 28,
      emptyText: '等级提升后解锁配方',
    }),
  ]),
  countChooser({ centerX: 0, y: 508 }),
]);

export default view('app/view/equip/compose/EquipCompose', [backdrop('bg/equip_compose_bg.jpg', 'img_bg'), work]);

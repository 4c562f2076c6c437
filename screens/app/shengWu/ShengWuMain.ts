import {
  ATTRIBUTE_ROW,
  caption,
  comButton,
  frame,
  goldCaption,
  group,
  image,
  item,
  list,
  note,
  part,
  type Sample,
  sideArrow,
  sprite,
} from '../../kit';

const PANEL = { centerX: 0, bottom: 12 };
const divider = (name: string, y: number) =>
  image(name, { src: 'pack/a__com_main/com_line.png', left: 24, right: 24, y, height: 2 });

export default item('app/view/shengWu/ShengWuMain', { width: 702, height: 1010, ground: 'night' }, [
  part('app/components/extend/TypeSelectList2', 'campList', { centerX: 0, y: 4 }),
  group('box_relic', { left: 0, right: 0, top: 88, bottom: 364 }, [
    image({
      src: 'res/assets/aimages/shengWu/shengWu_3.png',
      slice: '24,24,24,24',
      left: 0,
      right: 0,
      top: 0,
      bottom: 0,
    }),
    group('box_hall', { left: 0, right: 0, top: 0, bottom: 0 }, [
      image({ src: 'res/assets/aimages/shengWu/shengWu_1.png', width: 702, height: 640, centerX: 0, bottom: 62 }),
    ]),
    group('point_relic', { width: 0, height: 0, centerX: 0, bottom: 300 }),
    frame('plate', { width: 380, height: 68, centerX: 0, y: 14 }, [
      goldCaption('lbl_name', { fontSize: 28, centerX: 0, centerY: -3, maxWidth: 300 }),
    ]),
    caption('lbl_benefit', { fontSize: 22, centerX: 0, y: 84 }),
    sprite('help', 'btn_help', { right: 96, y: 24, pressed: true }),
    sideArrow('btn_left', -1, { left: 14, bottom: 290 }),
    sideArrow('btn_right', 1, { right: 14, bottom: 290 }),
    frame('inset', { left: 14, right: 14, bottom: 14, height: 100 }, [
      list('list_attr', {
        cell: ATTRIBUTE_ROW,
        columns: 3,
        gapX: 12,
        gapY: 12,
        width: 640,
        height: 84,
        centerX: 0,
        y: 9,
      }),
      note('lbl_empty', { text: '暂无加成', centerX: 0, y: 12, visible: false }),
      divider('', 47),
      divider('img_line2', 91),
    ]),
  ]),
  list('list_tab', {
    cell: 'app/view/shengWu/ShengWuMainTabItem',
    direction: 'horizontal',
    selectEnable: true,
    gapX: 8,
    headroom: 8,
    width: 350,
    height: 72,
    x: 12,
    bottom: 280,
  }),
  comButton('btn_preview', {
    text: 2200008,
    state: 'blue',
    right: 8,
    bottom: 290,
    visible: false,
  }),
  part('app/view/shengWu/ShengWuLevelUp', 'levelPanel', PANEL),
  part('app/view/shengWu/ShengWuAdvance', 'gradePanel', { ...PANEL, visible: false }),
]);

export const sample: Sample = {
  lbl_name: '不熄之炬 Lv.50',
  lbl_benefit: '炽焰阵营英雄属性提升',
  list_tab: [{ lbl_text: '升级' }, { lbl_text: '升阶' }],
  list_attr: Array(6).fill({ lbl_name: '生命', lbl_value: '+15000' }),
};

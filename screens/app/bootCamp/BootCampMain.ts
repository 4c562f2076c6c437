import {
  caption,
  extendedHeader,
  FILL,
  group,
  list,
  panel,
  type Sample,
  sampleTasks,
  sprite,
  taskScreen,
} from '../../kit';

export default taskScreen('app/view/bootCamp/BootCampMainView', [
  group('box_page', FILL, [
    extendedHeader({ src: 'res/assets/aimages/tasks/bootCamp.jpg', width: 750, height: 400, centerX: 0 }),
    caption({ text: '完成教官的操练，\n带着满满的行囊启程！', fontSize: 24, x: 36, y: 228 }),
    caption('lbl_count', { fontSize: 24, color: '#8dff5a', x: 36, y: 304 }),
    sprite('help', 'btn_help', { x: 346, y: 158, pressed: true }),
    list('list_tab', {
      cell: 'app/view/bootCamp/BootCampTab',
      selectEnable: true,
      gapY: 12,
      x: 14,
      width: 140,
      top: 384,
      bottom: 130,
    }),
    panel('paper', { x: 160, width: 540, top: 370, bottom: 116 }, [
      list('list', {
        cell: 'app/view/bootCamp/BootCampListItem',
        gapY: 6,
        width: 490,
        centerX: 0,
        top: 24,
        bottom: 24,
      }),
    ]),
  ]),
]);

export const sample: Sample = {
  lbl_count: '训练进度 12/31',
  list_tab: ['战役', '英雄', '装备', '召唤', '高塔'].map((lbl_name, i) => ({
    lbl_name,
    img_icon: { src: `pack/bootCamp/bootCamp_icon_${i + 1}.png` },
    img_selected: { visible: i === 0 },
  })),
  list: sampleTasks(['通关战役2-5', '角色达到16级', '通关战役3-5', '角色达到30级', '通关战役1-5']),
};

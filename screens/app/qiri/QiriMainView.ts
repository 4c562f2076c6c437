import {
  caption,
  extendedHeader,
  FILL,
  group,
  image,
  list,
  panel,
  part,
  rich,
  row,
  type Sample,
  sampleTasks,
  taskScreen,
} from '../../kit';

const BAR = { x: 60, width: 610 };
const ROWS = { gapY: 6, width: 633, centerX: 0, top: 122, bottom: 22 };
/** They reach to the edge, where an eighth day or a fourth tab would peek in. */
const TABS = { direction: 'horizontal', selectEnable: true } as const;

export default taskScreen('app/view/qiri/QiriMainView', [
  group('box_page', FILL, [
    extendedHeader({ src: 'res/assets/aimages/qiri/qiri_bg.jpg', width: 750, height: 560, y: -120 }),
    row({ x: 36, y: 190 }, [
      image({ src: 'pack/activity/loginActivity/loginActivity_time.png' }),
      caption('lbl_time', { fontSize: 24, color: '#8dff5a' }),
    ]),
    caption('lbl_count', { fontSize: 24, x: 36, y: 230 }),
    part('app/components/base/Progress', 'bar', { ...BAR, y: 384 }),
    group('box_markers', { ...BAR, y: 298, height: 116 }),
    list('list_day', {
      ...TABS,
      cell: 'app/view/qiri/QiriDayTabItem',
      gapX: 0,
      left: 32,
      right: 0,
      height: 112,
      y: 426,
    }),
    panel('paper', { width: 690, centerX: 0, top: 542, bottom: 112 }, [
      list('list_type', {
        ...TABS,
        cell: 'app/view/qiri/QiriTypeTabItem',
        gapX: 10,
        left: 28,
        right: 6,
        height: 58,
        y: 22,
      }),
      rich('lbl_partTime', { fontSize: 21, color: 'note', wrap: false, centerX: 0, y: 87 }),
      list('list_task', { ...ROWS, cell: 'app/view/qiri/QiriTaskItem' }),
      list('list_shop', { ...ROWS, cell: 'app/view/qiri/QiriShopItem', visible: false }),
    ]),
  ]),
]);

export const sample: Sample = {
  lbl_time: '7天 13:59:58',
  lbl_count: '已完成目标与特惠：12',
  list_day: [...'一二三四五六七'].map((day, i) => ({
    lbl_number: String(i + 1),
    lbl_name: `第${day}天`,
    img_selected: { visible: i === 0 },
  })),
  list_type: ['每日成长', '广纳英才', '特惠'].map((lbl_name, i) => ({ lbl_name, img_selected: { visible: i === 0 } })),
  lbl_partTime: { text: '任务剩余时间：6天 13:59:58' },
  list_task: sampleTasks(['累计登录1天', '角色达到8级', '通关战役1-10']),
};

import { borderPage, COLUMN_TITLE, caption, frame, label, list, rewardRow, type Sample, tableHead } from '../../kit';

export default borderPage('app/view/shengqiTask/ShengqiTaskRewardView', 940, [
  tableHead({ width: 630, y: 32 }, [
    label({ text: '排名', ...COLUMN_TITLE, x: 56 }),
    label({ text: '通关要求', ...COLUMN_TITLE, x: 196 }),
    label({ text: '每周奖励', ...COLUMN_TITLE, x: 436 }),
  ]),
  list('list', {
    cell: 'app/view/shengqiTask/ShengqiTaskRewardItem',
    width: 630,
    gapY: 6,
    centerX: 0,
    top: 80,
    bottom: 172,
  }),
  frame('inset', { width: 640, height: 132, centerX: 0, bottom: 30 }, [
    caption({ text: '我的排名', fontSize: 22, color: '#fbeb9f', centerX: -234, y: 24 }),
    caption('lbl_rank', { fontSize: 32, centerX: -234, y: 62 }),
    caption('lbl_cleared', { centerX: -76, centerY: 0 }),
    rewardRow('rewards', { x: 345, y: 18, width: 280, align: 'center' }),
  ]),
]);

export const sample: Sample = {
  lbl_rank: '未上榜',
  lbl_cleared: '通关120层',
  list: [{ lbl_band: '31~100', lbl_minimum: '10层' }],
};

import { COLUMN_TITLE, comButton, label, popup, rich, row, type Sample, tableHead, weekList } from '../../kit';

const BUTTON = { width: 180, height: 66 };

export default popup('app/view/shengqiTask/ShengqiTaskOpenSetView', { title: 2201013, width: 690, height: 850 }, [
  rich('lbl_hint', { width: 620, align: 'center', centerX: 0, y: 62 }),
  tableHead({ width: 620, y: 138 }, [
    label({ text: '日期', ...COLUMN_TITLE, x: 38 }),
    label('lbl_column', { ...COLUMN_TITLE, centerX: 60 }),
  ]),
  weekList('list_edit', 'ShengqiTaskOpenSetItem', 186),
  weekList('list_show', 'ShengqiTaskOpenShowItem', 186),
  row('box_editing', { centerX: 0, bottom: 44, gap: 24 }, [
    comButton('btn_cancel', { text: '取消', state: 'red', ...BUTTON }),
    comButton('btn_reset', { text: '重置', state: 'blue', ...BUTTON }),
    comButton('btn_save', { text: '保存', state: 'yellow', ...BUTTON }),
  ]),
  comButton('btn_edit', { text: '设置', state: 'yellow', ...BUTTON, centerX: 0, bottom: 44, visible: false }),
]);

export const sample: Sample = {
  lbl_hint: { text: '安排每天开放的阵营，每个图标用一次。<br>保存后本周不能更改' },
  lbl_column: '选择阵营',
  list_edit: [...'一二三四五六日'].map(day => ({ lbl_day: `周${day}` })),
};

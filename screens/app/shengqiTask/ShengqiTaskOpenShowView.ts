import { borderPage, COLUMN_TITLE, comButton, label, rich, type Sample, tableHead, weekList } from '../../kit';

export default borderPage('app/view/shengqiTask/ShengqiTaskOpenShowView', 740, [
  tableHead({ width: 620, y: 36 }, [
    label({ text: '日期', ...COLUMN_TITLE, x: 38 }),
    label({ text: 2201016, ...COLUMN_TITLE, centerX: 60 }),
  ]),
  weekList('list_show', 'ShengqiTaskOpenShowItem', 84),
  rich('lbl_hint', { text: 2201065, width: 620, align: 'center', centerX: 0, bottom: 42, visible: false }),
  comButton('btn_edit', { text: '设置', state: 'yellow', width: 180, height: 66, centerX: 0, bottom: 42 }),
]);

export const sample: Sample = { list_show: [{ lbl_day: '周一', lbl_camp: '待设置' }] };

import { comButton, item, note, part, row, type Sample } from '../kit';

export default item('app/components/extend/sort/SortComp', { width: 520, height: 62, mouseThrough: true }, [
  comButton('m_BtnSort', { text: '筛选', state: 'blue_small', left: 0, top: 1 }),
  note({ text: '当前选择:', left: 176, centerY: 0 }),
  row('m_BoxShowItem', { left: 276, top: 0 }),
  part('app/components/extend/sort/SortPanelComp', 'm_SortPanel', { y: -175, visible: false }),
]);

export const sample: Sample = { init: [4, 1], m_SortPanel: { visible: true } };

import { column, frame, item, type Sample } from '../kit';

export default item('app/components/extend/sort/SortPanelComp', { width: 520, height: 170 }, [
  frame('night', { mouseEnabled: true }),
  column('m_BoxItem', { left: 20, top: 15, gap: 0 }),
]);

export const sample: Sample = { setSortTypes: [1, 5] };

import { hint, item, pages, type Sample, tabList } from '../../kit';

export default item('app/components/base/ATabView', { width: 750, height: 1000 }, [
  ...pages({ x: 0, y: 52, width: 750, height: 900 }),
  tabList({ x: 50, y: 0, width: 650, height: 72, gapX: 8 }),
  hint(),
]);

const tab = (text: string) => ({ hashCode: text, text });

export const sample: Sample = {
  isShown: true,
  viewInfo: { tabType: 2, tabIndex: 1, tab: ['日常', '周常', '成就'].map(tab) },
};

import { foot, hint, pages, type Sample, tabList, view } from '../../kit';

export default view('app/components/base/ATabView', [
  ...pages(),
  ...foot([tabList({ left: 12, right: 118, top: 4, height: 108, gapX: 6 })]),
  hint(),
]);

const tab = (icon: string) => ({ hashCode: icon, icon, myName: 1880006 });

export const sample: Sample = { viewInfo: { tabType: 0, tabIndex: 1, tab: ['a', 'b', 'c'].map(tab) } };

import { foot, hint, pages, type Sample, tabList, view } from '../../kit';

export default view('app/components/base/ATabView', [
  ...pages(),
  ...foot(),
  tabList({ width: 710, height: 74, centerX: 0, y: 110 }),
  hint(),
]);

const tab = (funcType: number) => ({ hashCode: funcType, funcType });

export const sample: Sample = { viewInfo: { tabType: 1, tabIndex: 0, tab: [1080, 1091, 1050].map(tab) } };

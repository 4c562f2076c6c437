import { caption, comButton, image, list, part, popup, row, type Sample, tabList } from '../../kit';
import { sample as entry } from './VideoStudioListItem';

export default popup('app/view/videoStudio/VideoStudioMainView', { title: 1400031, width: 700, height: 1130 }, [
  image({ src: 'res/assets/aimages/videoStudio/header.png', width: 640, height: 150, centerX: 0, y: 46 }),
  caption('lbl_likes', { fontSize: 22, color: '#fff3cf', x: 56, y: 150 }),
  tabList({
    cell: 'app/view/videoStudio/VideoStudioMainTabItem',
    selectEnable: true,
    x: 30,
    y: 202,
    width: 640,
    height: 60,
  }),
  list('list', {
    cell: 'app/view/videoStudio/VideoStudioListItemView',
    emptyText: '什么都没有',
    emptyKind: 'records',
    gapY: 6,
    x: 30,
    width: 640,
    top: 270,
    bottom: 100,
  }),
  row({ centerX: 0, bottom: 30, gap: 40 }, [
    comButton('btn_own', { text: 1400006, state: 'blue_small', width: 220 }),
    comButton('btn_collection', { text: 1400007, state: 'blue_small', width: 220 }),
  ]),
  part('app/components/extend/ComCombo', 'combo', { x: 446, y: 134 }),
]);

export const sample: Sample = {
  lbl_likes: '今日可点赞：3/3',
  list_tab: ['本周热门', '天梯赛', '跨服赛', '公会争霸', '好友切磋'].map(lbl_text => ({ lbl_text })),
  list: [entry, entry],
};

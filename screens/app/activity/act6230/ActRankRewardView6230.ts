import { caption, frame, image, label, list, popup, rewardRow, rulesButton } from '../../../kit';

const TITLE = { fontSize: 22, color: '#fff0cf', centerY: 0 } as const;
const OWN = { fontSize: 30, align: 'center', width: 140, centerY: 14 } as const;

export default popup('app/view/activity/race/ActRankRewardView6230', { title: 6230004, width: 690, height: 960 }, [
  rulesButton('img_rule', { x: 30, y: 16 }),
  image({ src: 'pack/a__com_ui/table_head.png', slice: '12,12,12,12', left: 30, right: 30, y: 70, height: 40 }, [
    label({ text: '排名', ...TITLE, x: 48 }),
    label({ text: '奖励', ...TITLE, centerX: 0 }),
    label({ text: '要求次数', ...TITLE, right: 26 }),
  ]),
  list('m_ListView', {
    cell: 'app/view/activity/race/ActRankRewardItem6230',
    gapY: 6,
    left: 30,
    right: 30,
    top: 118,
    bottom: 190,
  }),
  frame('inset', { left: 30, right: 30, bottom: 30, height: 150 }, [
    caption({ text: '我的排名', fontSize: 22, color: '#fbeb9f', centerX: 0, y: 6 }),
    caption('lbl_myRank', { ...OWN, left: 0 }),
    caption('lbl_unranked', { text: '未上榜', fontSize: 28, centerX: 0, centerY: 14, visible: false }),
    rewardRow('box_rew', { left: 140, right: 140, y: 42, align: 'center' }),
    caption('lbl_myCount', { ...OWN, right: 0 }),
  ]),
]);

import {
  activityPage,
  caption,
  comButton,
  goldCaption,
  group,
  image,
  label,
  list,
  note,
  PAGE_PICTURE,
  type Part,
  type Place,
  panel,
  part,
  rewardRow,
  row,
  type Sample,
} from '../../kit';
import { sample as task } from './VipTask';

/** Two columns of tasks. */
export const taskList = (place: Place): Part =>
  list('list_task', {
    cell: 'app/view/vip/VipTask',
    columns: 2,
    gapX: 10,
    gapY: 10,
    width: 630,
    centerX: 0,
    emptyText: '已完成所有任务',
    emptyKind: 'tasks',
    ...place,
  });

/** The reward for a whole group of tasks. */
export const groupBox = (place: Place): Part =>
  panel('night', 'box_group', { height: 216, ...place }, [
    row({ x: 28, y: 18, gap: 14 }, [label('lbl_groupTitle', { fontSize: 26, color: 'gold' }), note('lbl_groupDes')]),
    row({ x: 24, y: 68, height: 121 }, [
      part('app/components/extend/ItemIcon', 'icon_featured'),
      rewardRow('groupRewards', { width: 220, height: 103 }),
    ]),
    label('lbl_progress', { fontSize: 20, align: 'center', width: 220, right: 26, y: 62 }),
    part('app/components/base/Progress', 'bar_group', { width: 220, right: 26, y: 94 }),
    comButton('btn_group', { text: '领取', right: 56, y: 132 }),
  ]);

export default activityPage('app/view/vip/VipTaskPage', [
  group({ width: 750, height: 280 }, [
    image({ src: 'res/assets/aimages/activity/activityBg/vipTask_header.jpg', ...PAGE_PICTURE, height: 280 }),
    caption({
      text: '完成任务，领取VIP经验。\n每章另有一份章节大礼。',
      wrap: true,
      leading: 6,
      x: 100,
      y: 102,
      width: 340,
    }),
    goldCaption('lbl_round', { fontSize: 32, x: 100, y: 192 }),
  ]),
  taskList({ top: 266, bottom: 230 }),
  groupBox({ left: 30, right: 30, bottom: 6 }),
]);

export const sample: Sample = {
  lbl_round: '第1章',
  list_task: [task, task, task, task],
  lbl_groupTitle: '初出茅庐',
  lbl_groupDes: '完成本章任务后领取',
  lbl_progress: '探索章节进度2/6',
  icon_featured: { setItemJSON: { attr: 2, id: 11003, num: 5 } },
};

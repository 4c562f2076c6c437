import { comButton, frame, image, item, label, note, part, type Sample } from '../../../kit';
import { sizedIcon } from '../../../kit/activityGames';

export default item('app/view/activity/missions/ActMissionListItem', { width: 600, height: 130, ground: 'paper' }, [
  frame('row'),
  sizedIcon('com_itemIcon', 96, { x: 16, y: 16 }),
  label('lbl_title', { wrap: true, valign: 'middle', x: 128, y: 10, width: 292, height: 58 }),
  part('app/components/base/Progress', 'tasksPros', { x: 128, y: 74, width: 270 }),
  note('lbl_num', { right: 18, width: 160, align: 'center', y: 16 }),
  comButton('btn', { text: '前往', state: 'blue_small', right: 18, y: 50 }),
  image('img_complete', { src: 'pack/a__com_main/com_has_get.png', right: 30, centerY: 0, visible: false }),
]);

export const sample: Sample = {
  com_itemIcon: { setItemJSON: { attr: 2, id: 19017, num: 2 } },
  lbl_title: '与公会成员一起挑战公会首领并获胜3次',
  lbl_num: '剩余次数:10',
};

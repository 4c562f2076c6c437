import { comButton, frame, image, item, label, rewardRow, type Sample, sprite } from '../../../kit';

export default item('app/view/activity/notice/ActivityNoticeItem', { width: 670, height: 134, ground: 'paper' }, [
  frame('row'),
  image('resImg', { width: 76, height: 80, x: 74, y: 12 }),
  label('acName', { align: 'center', x: 12, y: 92, width: 200 }),
  sprite('help', 'checkBtn', { x: 16, y: 14, pressed: true }),
  label('openTime', { fontSize: 22, color: 'info', centerX: -56, centerY: 0 }),
  label('lbl_locked', { fontSize: 16, color: 'bad', centerX: -56, y: 94, maxWidth: 144 }),
  rewardRow('rewards', { align: 'center', x: 358, width: 158, height: 72, centerY: 0 }),
  comButton('stateBtn', { width: 128, right: 14, centerY: 0 }),
]);

export const sample: Sample = {
  resImg: { src: 'pack/activity/activityIcon/wheel.png' },
  acName: '幸运问答',
  openTime: '20:00~21:30',
  rewards: { show: [{ attr: 7, id: 0, num: 200 }] },
  lbl_locked: '角色达到10级后开启',
  stateBtn: { text: '未开启', currentState: 'gray_small' },
};

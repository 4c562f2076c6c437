import { comButton, frame, image, item, label, rewardRow, type Sample, scroll } from '../../kit';

// Low enough for a fourth row to peek out in the task window, which shows that the list scrolls.
export default item('app/view/vip/VipTask', { width: 310, height: 140, ground: 'paper' }, [
  frame('row'),
  frame('rowDone', 'img_done', { visible: false }),
  scroll('box_line', { direction: 'horizontal', x: 20, y: 10, width: 270, height: 32, mouseEnabled: false }, [
    label('lbl_task', { fontSize: 21, y: 2 }),
  ]),
  rewardRow('rewards', { x: 16, y: 48, width: 160, height: 76 }),
  comButton('btn_get', { width: 116, right: 12, y: 58 }),
  image('img_claimed', {
    src: 'pack/a__com_main/com_has_get.png',
    scaleX: 0.85,
    scaleY: 0.85,
    x: 180,
    y: 50,
    visible: false,
  }),
]);

export const sample: Sample = {
  lbl_task: '通关战役(1-2/1-3)',
  rewards: { show: [{ attr: 7, id: 0, num: 50 }] },
  btn_get: { text: '前往', currentState: 'blue_small' },
};

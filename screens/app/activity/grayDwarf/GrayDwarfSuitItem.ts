import { frame, group, heading, item, rewardRow, type Sample, sprite } from '../../../kit';

export default item('app/view/activity/forge/GrayDwarfSuitItem', { width: 610, height: 112, ground: 'paper' }, [
  frame('row'),
  heading('lbl_name', { x: 20, centerY: -2 }),
  rewardRow('rewards', { x: 142, y: 11, width: 376, height: 88 }),
  group('box_check', { width: 88, right: 0, top: 0, bottom: 0, mouseEnabled: true }, [
    sprite('checkBox', { centerX: -4, centerY: 0 }, [sprite('tick', 'img_tick', { visible: false })]),
  ]),
]);

export const sample: Sample = {
  lbl_name: '战士套装',
  rewards: { show: [7010, 7020, 7030, 7040].map(id => ({ attr: 3, id, num: 1 })) },
};

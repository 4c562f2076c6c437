import { caption, comButton, group, image, item, list, rich, type Sample, sprite } from '../../kit';

const STORY = { fontSize: 23, wrap: true, width: 310, leading: 6, x: 40 };

export default item('app/view/darkWalk/DarkWalkView', { width: 710, height: 1050, ground: 'night' }, [
  image({ src: 'res/assets/aimages/tasks/darkWalk.png', width: 710, height: 1050, mouseEnabled: true }),
  group('box_model', { width: 710, height: 560 }),
  group('point_model', { x: 520, y: 510 }),
  caption({ text: 37000008, ...STORY, y: 170 }),
  caption({ text: 37000009, ...STORY, color: '#ffe08a', y: 310 }),
  comButton('btn_hero', { text: '查看英雄', state: 'blue_small', x: 40, y: 410 }),
  rich('lbl_time', { fontSize: 22, wrap: false, stroke: 3, strokeColor: '#0b0d20', x: 40, y: 514 }),
  list('list', { cell: 'app/view/darkWalk/DarkWalkItem', gapY: 8, width: 650, height: 352, centerX: 0, y: 570 }),
  caption('lbl_progress', { fontSize: 28, x: 44, y: 962 }),
  comButton('btn_final', {
    kind: 'ComBigButton',
    text: '领取英雄',
    state: 'yellow',
    right: 36,
    y: 938,
    visible: false,
  }),
  image('img_taken', { src: 'pack/a__com_main/com_has_get.png', right: 70, y: 936, visible: false }),
  sprite('close', 'btn_close', { right: -8, top: -14, pressed: true }),
]);

export const sample: Sample = {
  lbl_time: { text: '活动剩余时间：13天 13:59:58' },
  list: ['通关战役3-10', '累计登录2天', '成就：累计赢得60场战斗'].map(lbl_name => ({
    lbl_name,
    rewards: { show: [{ attr: 7, id: 0, num: 100 }] },
  })),
  lbl_progress: '完成进度：3/3',
  btn_final: { visible: true },
};

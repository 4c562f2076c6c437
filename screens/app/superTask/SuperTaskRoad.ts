import {
  caption,
  comButton,
  frame,
  goldCaption,
  group,
  image,
  item,
  redDot,
  rewardRow,
  row,
  type Sample,
} from '../../kit';

const JOB = { width: 40, height: 40 };

export default item('app/view/superTask/SuperTaskRoad', { width: 750, height: 406 }, [
  frame('plate', { width: 256, height: 68, x: 8, y: 6 }, [
    goldCaption('lbl_name', { fontSize: 30, centerX: 0, centerY: -3 }),
  ]),
  row('box_jobs', { x: 28, y: 74, gap: 6, height: 40 }, [
    caption({ text: '职业:', fontSize: 22 }),
    image('img_job1', JOB),
    image('img_job2', JOB),
  ]),
  frame('inset', 'box_milestone', { width: 250, height: 72, right: 14, y: 8, mouseEnabled: true, pressed: true }, [
    caption('lbl_progress', { fontSize: 22, x: 14, centerY: 0 }),
    rewardRow('rewards', { height: 54, right: 10, y: 9, mouseEnabled: false }),
    redDot('img_red', { right: -8, top: -8 }),
  ]),
  group('point_feet', { x: 375, y: 282 }),
  group('box_icon', { width: 170, height: 126, centerX: -30, y: 96, mouseEnabled: true, pressed: true }, [
    image({ src: 'pack/superTask/duel.png', centerX: 0 }),
    caption('lbl_level', { fontSize: 28, centerX: 0, bottom: 0 }),
  ]),
  comButton('btn_fight', { text: 5000102, state: 'yellow', centerX: -30, y: 230 }),
]);

export const sample: Sample = {
  lbl_name: '神圣之路',
  lbl_level: '第28关',
  lbl_progress: '27/30关',
  img_job1: { src: 'pack/heroType/heroJob_2.png' },
};

import { caption, frame, group, image, item, rewardRow, rich, SAMPLE_REWARDS, type Sample } from '../../kit';

export default item('app/view/tips/TaskFinishTips', { width: 660, height: 136, ground: 'paper' }, [
  frame('paper', 'bg'),
  image('funcIcon', { width: 84, height: 84, x: 52, y: 10 }),
  group({ width: 140, height: 36, x: 24, y: 84 }, [
    image('funcNameImg', { width: 140, height: 36 }),
    caption('funcName', { fontSize: 23, color: '#ffe08a', centerX: 0, centerY: 0, maxWidth: 130, visible: false }),
  ]),
  frame('insetPaper', { left: 170, right: 22, top: 20, bottom: 20 }),
  rich('desc', { fontSize: 22, color: 'good', width: 440, x: 186, y: 26 }),
  rewardRow('rewardList', { x: 186, y: 56, width: 440, height: 54 }),
  rich('des1', { fontSize: 22, color: 'good', width: 440, x: 186, centerY: 0, visible: false }),
]);

export const sample: Sample = {
  funcIcon: { src: 'pack/activity/funcTabIcon/fac_tabIcon_1810.png' },
  funcNameImg: { src: 'pack/taskFinishTips/1810.png' },
  desc: 'VIP等级达到6级',
  rewardList: { show: SAMPLE_REWARDS },
};

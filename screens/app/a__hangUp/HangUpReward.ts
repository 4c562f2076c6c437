import { image, list, popup, type Sample } from '../../kit';

/** Rewards for having passed stages, those that can be claimed first. */
export default popup('app/view/hangUp/HangUpReward', { title: '通关奖励', width: 630, height: 1010 }, [
  image({ src: 'res/assets/hangUp/journey.png', x: 40, y: 54, width: 550, height: 170 }),
  list('list', { cell: 'app/view/hangUp/HangUpRewardItem', gapY: 10, x: 40, top: 236, width: 550, bottom: 40 }),
]);

const row = (text: string, more: object = {}) => ({
  lbl_title: text,
  lbl_progress: '当前进度：1-4/1-10',
  icon0: { setItemJSON: { attr: 1, id: 1160105, num: 1 } },
  icon1: { setItemJSON: { attr: 7, id: 0, num: 200 } },
  ...more,
});
const claimed = { btn_get: { visible: false }, img_done: { visible: true } };

export const sample: Sample = {
  list: [row('通关第1章第5关'), row('通关第1章'), row('通关第2章第5关'), row('通关第1章第2关', claimed)],
};

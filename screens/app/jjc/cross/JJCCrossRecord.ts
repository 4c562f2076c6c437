import { comButton, frame, group, heading, image, type Part, popup, swords } from '../../../kit';
import { CROSS, playerCard } from '../../../kit/crossArena';

const mark = (name: string, centerX: number): Part =>
  image(name, { src: 'pack/jjc/jjc_win_1.png', width: 68, height: 86, centerX, centerY: 0 });

const fight = (text: string, i: number): Part =>
  frame('row', { left: 30, right: 30, y: 176 + 136 * i, height: 128 }, [
    mark(`img_left_${i + 1}`, -180),
    mark(`img_right_${i + 1}`, 180),
    heading({ text, centerX: 0, y: 12 }),
    comButton(`btn_replay_${i + 1}`, { text: 1091018, width: 180, centerX: 0, y: 52 }),
  ]);

export default popup(`${CROSS}JJCCrossRecordView`, { title: 1091017, width: 660, height: 620 }, [
  playerCard('card_left', { centerX: -180, y: 68 }),
  group({ centerX: 0, y: 76, width: 72, height: 72 }, [swords(72)]),
  playerCard('card_right', { centerX: 180, y: 68 }),
  ...['第一轮', '第二轮', '第三轮'].map(fight),
]);

import { comButton, frame, popup, rewardRow } from '../../../kit';
import { CROSS } from '../../../kit/crossArena';

export default popup(
  `${CROSS}JJCCrossGuestInfoView`,
  { title: '选择档位', width: 640, height: 470 },
  [1, 2, 3].map(tier =>
    frame('row', { left: 30, right: 30, y: 124 * tier - 64, height: 116 }, [
      rewardRow(`rewards_${tier}`, { x: 24, y: 12, width: 320, height: 88 }),
      comButton(`btn_guess_${tier}`, { text: '竞猜', right: 20, centerY: 0 }),
    ]),
  ),
);

import { comButton, frame, heading, item, part, rewardRow, type Sample } from '../../kit';

export default item('app/view/dungeon/DungeonRewardItem', { width: 615, height: 132, ground: 'paper' }, [
  frame('row'),
  frame('rowDone', 'img_claimed', { visible: false }),
  rewardRow('rewards', { x: 18, y: 14, width: 110, height: 100 }),
  heading('lbl_title', { x: 142, y: 26 }),
  part('app/components/base/Progress', 'bar', { width: 250, x: 142, y: 74 }),
  comButton('btn_claim', { text: '领取', state: 'yellow_small', right: 22, centerY: 0 }),
]);

export const sample: Sample = { lbl_title: '手动战斗10次', rewards: { show: [{ attr: 7, id: 0, num: 50 }] } };

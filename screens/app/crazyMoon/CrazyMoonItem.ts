import { caption, claimButton, frame, heading, image, item, note, rewardRow, type Sample } from '../../kit';
import { CARNIVAL_VIEWS, carnivalPicture } from '../../kit/carnival';

export default item(`${CARNIVAL_VIEWS}CrazyMoonItem`, { width: 640, height: 150, ground: 'paper' }, [
  frame('row'),
  image({ src: carnivalPicture('cm_ribbon'), x: -2, y: 22, width: 96, height: 38 }, [
    caption('lbl_group', { fontSize: 20, x: 20, centerY: -3 }),
  ]),
  heading('lbl_name', { x: 104, y: 24, maxWidth: 140 }),
  note('lbl_des', { fontSize: 21, x: 20, y: 64, width: 222, height: 76, valign: 'middle', wrap: true }),
  rewardRow('rewards', { align: 'right', x: 244, y: 26, width: 206, height: 97 }),
  claimButton('btn_claim', { goText: '前往', right: 20, centerY: 0 }),
]);

export const sample: Sample = {
  lbl_group: '每周',
  lbl_name: '一掷千金',
  lbl_des: '在天梯赛或限时赛中挑战其他玩家15次(12/15)',
};

import { caption, comButton, image, label, popup, type Sample } from '../../kit';
import { MINE, mineBanner, minePart } from '../../kit/mine';

export default popup(`${MINE}MineInfoView`, { title: '水晶矿', width: 680, height: 836 }, [
  mineBanner(),
  image(
    'box_totem',
    { src: 'pack/itemFrame/item_frame_4.png', width: 104, height: 104, right: 52, y: 72, visible: false },
    [
      image('img_totem', { width: 84, height: 84, centerX: 0, centerY: 0 }),
      caption({ text: '守矿图腾', fontSize: 19, centerX: 0, y: 104 }),
    ],
  ),
  minePart('comp/MineRoleInfoComp', 'com_role', { centerX: 0, y: 230 }),
  minePart('comp/MineInfoComp', 'com_output', { centerX: 0, y: 410 }),
  label('lbl_tips', { fontSize: 22, centerX: 0, y: 674 }),
  comButton('btn_action', { text: 1150037, state: 'yellow_small', width: 240, height: 68, centerX: 0, bottom: 46 }),
]);

export const sample: Sample = { lbl_tips: '剩余掠夺次数：10　掠夺奖励次数：5/5' };

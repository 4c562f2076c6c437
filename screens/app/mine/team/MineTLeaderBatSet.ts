import { caption, comButton, image, list, note, paperFilter, part, popup } from '../../../kit';
import { lineup } from '../../../kit/lineup';
import { MINE } from '../../../kit/mine';

const totem = image(
  'btn_totem',
  { src: 'pack/itemFrame/item_frame_gray.png', width: 104, height: 104, x: 542, y: 170, pressed: true },
  [
    image('img_totem', { src: 'pack/hero/hero_add.png', width: 62, height: 66, centerX: 0, centerY: 0 }),
    caption({ text: '魔兽出战', fontSize: 22, color: '#fff3cf', centerX: 0, y: 108 }),
  ],
);

export default popup(`${MINE}team/MineTLeaderBatSet`, { title: '英雄出战', width: 718, height: 1150 }, [
  lineup({ y: 46 }, [totem]),
  paperFilter('SortTypeSelect', 'm_pSort', { centerX: 0, y: 438 }),
  list('list_members', { cell: `${MINE}listItem/MineTLeaderBatItem`, gapY: 6, x: 26, y: 524, width: 666, height: 492 }),
  note('lbl_share', { text: '每名队员\n各出2名英雄', leading: 4, x: 44, bottom: 50 }),
  comButton('btn_fight', { kind: 'ComBigButton', text: '挑战', state: 'yellow', width: 300, centerX: 0, bottom: 38 }),
  part('app/view/battleSet/comp/BattleSkipCom', 'com_skip', { x: 540, bottom: 50 }),
]);

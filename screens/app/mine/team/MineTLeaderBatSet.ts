import { caption, comButton, digits, group, image, list, note, paperFilter, part, popup, row } from '../../../kit';
import { MINE } from '../../../kit/mine';

const EDITOR = 'app/view/battleSet/comp/';
const PICTURES = 'pack/battleSet/';

export default popup(`${MINE}team/MineTLeaderBatSet`, { title: '英雄出战', width: 718, height: 1150 }, [
  image({ src: 'res/assets/aimages/bg/bs_ground.png', x: 18, y: 46, width: 682, height: 384 }),
  image({ src: `${PICTURES}bs_front.png`, x: 30, y: 76 }),
  image({ src: `${PICTURES}bs_back.png`, x: 30, y: 217 }),
  group(
    'box_team',
    { x: 80, y: 66, width: 422, height: 290, mouseEnabled: true },
    [0, 1, 2, 3, 4, 5].map(i =>
      part(`${EDITOR}BattleHeroItem`, `hero${i + 1}`, { x: (i % 3) * 139, y: Math.floor(i / 3) * 141 }),
    ),
  ),
  part(`${EDITOR}BattleHaloComp2`, 'com_halo', { x: 532, y: 72, scaleX: 1.3, scaleY: 1.3 }),
  image(
    'btn_totem',
    { src: 'pack/itemFrame/item_frame_gray.png', width: 104, height: 104, x: 542, y: 216, pressed: true },
    [
      image('img_totem', { src: 'pack/hero/hero_add.png', width: 62, height: 66, centerX: 0, centerY: 0 }),
      caption({ text: '魔兽出战', fontSize: 22, color: '#fff3cf', centerX: 0, y: 108 }),
    ],
  ),
  row({ gap: 2, centerX: 0, y: 370, height: 50 }, [
    image({ src: `${PICTURES}bs_power.png` }),
    digits('com_power', { font: 'power' }),
  ]),
  paperFilter('SortTypeSelect', 'm_pSort', { centerX: 0, y: 438 }),
  list('list_members', { cell: `${MINE}listItem/MineTLeaderBatItem`, gapY: 6, x: 26, y: 524, width: 666, height: 492 }),
  note('lbl_share', { text: '每名队员\n各出2名英雄', leading: 4, x: 44, bottom: 50 }),
  comButton('btn_fight', { kind: 'ComBigButton', text: '挑战', state: 'yellow', width: 300, centerX: 0, bottom: 38 }),
  part(`${EDITOR}BattleSkipCom`, 'com_skip', { x: 540, bottom: 50 }),
]);

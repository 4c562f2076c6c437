import { caption, comButton, image, note, part, popup, row, type Sample } from '../../../kit';
import { MINE } from '../../../kit/mine';

const BUTTON = { width: 180 };

export default popup(`${MINE}team/MineTeamInfoView`, { title: 1150053, width: 710, height: 810 }, [
  image({ src: 'res/assets/aimages/mine/mine_hall.png', width: 650, height: 150, centerX: 0, y: 46 }, [
    caption('lbl_name', { fontSize: 26, color: '#ffe08a', x: 28, y: 34 }),
    caption('lbl_id', { fontSize: 22, x: 28, y: 82 }),
  ]),
  row(
    'box_cards',
    { gap: 10, centerX: 0, y: 210 },
    [1, 2, 3].map(() => part(`${MINE}comp/MineTeamInfoComp`)),
  ),
  note({ text: 1151007, fontSize: 22, centerX: 0, y: 656 }),
  // Three buttons stand 200 apart, two stand 100 from the middle.
  row({ gap: 20, centerX: 0, bottom: 44 }, [
    comButton('btn_quit', { ...BUTTON, text: 1150070, state: 'red_small' }),
    comButton('btn_ready', { ...BUTTON, text: 1150071, state: 'blue_small' }),
    comButton('btn_enter', { ...BUTTON, text: 1150072, state: 'yellow_small', visible: false }),
    comButton('btn_recruit', { ...BUTTON, text: '招募', state: 'yellow_small' }),
  ]),
]);

export const sample: Sample = { lbl_name: '队伍名称：迷雾淘金团', lbl_id: 'ID：10001' };

import { caption, comButton, image, input, list, popup, row, type Sample } from '../../../kit';
import { MINE } from '../../../kit/mine';

const SIDE = { state: 'blue_small', width: 180 } as const;

export default popup(`${MINE}team/MineTeamHall`, { title: 1093014, width: 710, height: 940 }, [
  image({ src: 'res/assets/aimages/mine/mine_hall.png', width: 650, height: 150, centerX: 0, y: 46 }, [
    caption({ text: '结伴下矿', fontSize: 38, color: '#ffe08a', stroke: 4, strokeColor: '#2a1230', x: 32, y: 28 }),
    caption('lbl_power', { fontSize: 22, x: 34, y: 86 }),
  ]),
  input('input_search', { prompt: '输入ID 或 队伍名字', maxChars: 20, x: 32, y: 210, width: 480, height: 56 }),
  comButton('btn_search', { text: 1820033, state: 'yellow_small', width: 154, right: 32, y: 208 }),
  list('list', {
    cell: `${MINE}team/MIneTeamHallListItem`,
    emptyText: 1093005,
    emptyKind: 'people',
    gapY: 6,
    left: 30,
    right: 30,
    top: 282,
    bottom: 108,
  }),
  row({ centerX: 0, bottom: 34, gap: 24 }, [
    comButton('btn_lineUp', { text: '设置阵容', ...SIDE }),
    comButton('btn_create', { text: 5000040, state: 'yellow_small', width: 210 }),
    comButton('btn_refresh', { text: 1130005, ...SIDE }),
  ]),
]);

export const sample: Sample = { lbl_power: '我的战力：337240' };

import { caption, comButton, image, input, list, popup, row } from '../../../kit';
import { TEAM } from '../../../kit/teamArena';

const WAY = { state: 'blue_small', width: 170 } as const;

export default popup(`${TEAM}JJCTeamHall`, { title: 1093014, width: 690, height: 1000 }, [
  image({ src: 'res/assets/aimages/jjc/jjc_ad_3.png', width: 640, height: 170, centerX: 0, y: 46 }, [
    caption({ text: '招贤纳士', fontSize: 40, color: '#ffe08a', stroke: 4, strokeColor: '#2a1230', x: 36, y: 38 }),
    caption({ text: 1093002, fontSize: 22, x: 38, y: 94 }),
  ]),
  input('input_search', { prompt: '输入ID 或 队伍名字', maxChars: 20, x: 32, y: 228, width: 460, height: 56 }),
  comButton('btn_search', { text: 1820033, state: 'blue_small', width: 154, right: 32, y: 226 }),
  list('list', {
    cell: `${TEAM}JJCTeamHallListItem`,
    emptyText: 1093005,
    emptyKind: 'people',
    gapY: 6,
    left: 30,
    right: 30,
    top: 298,
    bottom: 108,
  }),
  row({ centerX: 0, bottom: 34, gap: 24 }, [
    comButton('btn_invitations', { text: 1093007, ...WAY }),
    comButton('btn_create', { text: 5000040, state: 'yellow_small', width: 210 }),
    comButton('btn_refresh', { text: 1130005, ...WAY }),
  ]),
]);

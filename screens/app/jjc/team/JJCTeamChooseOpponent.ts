import { caption, comButton, heading, image, list, part, popup, row, type Sample, swords } from '../../../kit';
import { SAMPLE_TEAM, TEAM } from '../../../kit/teamArena';

export default popup(`${TEAM}JJCTeamChooseOpponent`, { title: 1091095, width: 690, height: 776 }, [
  image({ src: 'res/assets/aimages/jjc/challenge.png', left: 30, right: 30, y: 56, height: 130 }, [
    row({ centerX: 0, centerY: 0 }, [
      swords(40),
      caption({ text: '我的战力：' }),
      caption('lbl_myPower', { fontSize: 30, color: '#ffe08a' }),
    ]),
  ]),
  heading({ text: 1093004, fontSize: 24, centerX: 0, y: 202 }),
  list('list', {
    cell: `${TEAM}JJCTeamCOListItem`,
    emptyText: 1093005,
    emptyKind: 'people',
    gapY: 6,
    left: 30,
    right: 30,
    y: 246,
    height: 410,
  }),
  part(`${TEAM}JJCTeamChallenges`, { x: 44, bottom: 46 }),
  comButton('btn_refresh', { text: 1130005, state: 'blue_small', width: 170, right: 40, bottom: 34 }),
]);

export const sample: Sample = { lbl_myPower: '1012486', list: [SAMPLE_TEAM, SAMPLE_TEAM, SAMPLE_TEAM] };

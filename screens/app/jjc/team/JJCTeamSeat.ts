import { caption, column, comButton, group, image, item, row, swords } from '../../../kit';
import { TEAM, teamHead } from '../../../kit/teamArena';

export default item(`${TEAM}JJCTeamSeat`, { width: 204, height: 470 }, [
  image({ src: 'res/assets/aimages/jjc/team_banner_2.png', width: 204, height: 328 }),
  image('img_add', { src: 'pack/teamArena/add.png', width: 110, height: 110, centerX: 0, y: 90, pressed: true }),
  group('box_member', { width: 204, height: 328, visible: false }, [
    teamHead('head', 110, { x: 47, y: 50 }),
    caption('lbl_name', { fontSize: 23, centerX: 0, y: 172 }),
    row({ centerX: 0, y: 204, gap: 4 }, [swords(26), caption('lbl_power', { fontSize: 21, color: '#ffe9a8' })]),
    image('img_mark', { width: 116, height: 38, centerX: 0, y: 240 }),
  ]),
  column('box_controls', { centerX: 0, y: 336, gap: 6, visible: false }, [
    comButton('btn_handOver', { text: 1093021, state: 'blue_small', width: 170, height: 56 }),
    comButton('btn_kick', { text: 1093020, state: 'red_small', width: 170, height: 56 }),
  ]),
]);

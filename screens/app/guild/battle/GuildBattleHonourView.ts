import { backdrop, fixedPage, goldCaption, image, part, type Sample, sideArrow, view } from '../../../kit';

const PLACE = 'app/view/guild/comp/GuildHonourComp';

export default view('app/view/guild/battle/GuildBattleHonourView', [
  backdrop('bg/guild_honour_bg.jpg', '', { centerY: 0 }),
  fixedPage({ height: 1180, centerY: -50 }, [
    image({ src: 'pack/guild/battle/honour_title.png', centerX: 0, y: 0 }),
    image({ src: 'pack/teamCopy/teamCopy_bg_1.png', centerX: 0, y: 110 }),
    goldCaption('lbl_season', { fontSize: 32, centerX: 0, y: 121 }),
    sideArrow('btn_left', -1, { visible: false, centerX: -230, y: 85 }),
    sideArrow('btn_right', 1, { visible: false, centerX: 230, y: 85 }),
    part(PLACE, 'com_place1', { centerX: 0, y: 220 }),
    part(PLACE, 'com_place2', { centerX: -180, y: 690 }),
    part(PLACE, 'com_place3', { centerX: 180, y: 690 }),
  ]),
]);

export const sample: Sample = { lbl_season: '第十二届争霸', btn_left: { visible: true } };

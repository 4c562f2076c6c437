import {
  backdrop,
  caption,
  countdown,
  frame,
  goldCaption,
  group,
  guildList,
  image,
  label,
  mask,
  note,
  type Part,
  panel,
  part,
  row,
  type Sample,
  sprite,
  view,
} from '../../../kit';
import { headerPicture } from '../../../kit/guildModes';

const FILL = { left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true };
const TEAM = 'app/view/guild/comp/GuildBattleComp';

const sideTab = (side: string, text: number, x: number): Part =>
  group(`tab_${side}`, { x, y: 436, width: 180, height: 56, mouseEnabled: true }, [
    frame('smallTab'),
    frame('smallTabOn', `img_${side}On`, { visible: false }),
    caption({ text, centerX: 0, centerY: -1 }),
  ]);

const match = group('box_match', FILL, [
  part(TEAM, 'com_own', { centerX: -226, y: 122 }),
  part(TEAM, 'com_enemy', { centerX: 226, y: 122 }),
  goldCaption('lbl_bye', { fontSize: 32, text: 5000128, centerX: 226, y: 240, visible: false }),
  image({ src: 'pack/guild/battle/versus.png', centerX: 0, y: 210 }),
  goldCaption('lbl_league', { fontSize: 26, centerX: 0, y: 134 }),
  caption('lbl_round', { fontSize: 22, centerX: 0, y: 172 }),
  sideTab('own', 5000266, 20),
  sideTab('enemy', 5000267, 206),
  caption('lbl_attacks', { right: 64, y: 450 }),
  guildList('battle/GuildBattleItem', { width: 710, top: 500, bottom: 118, emptyText: 5000200, emptyKind: 'people' }),
]);

const ended = panel('night', 'box_end', { width: 620, height: 440, centerX: 0, top: 520, visible: false }, [
  image({ src: 'pack/guild/battle/trophy.png', centerX: 0, y: 30 }),
  goldCaption('lbl_end', { fontSize: 36, centerX: 0, y: 290 }),
  label({ text: 5000281, fontSize: 26, centerX: 0, y: 352 }),
]);

export default view('app/view/guild/battle/GuildBattleMainView', [
  backdrop('bg/guild_battle_bg.jpg', '', { top: 0 }),
  group('box_page', FILL, [
    image({ src: 'pack/teamCopy/teamCopy_bg_1.png', centerX: 0, y: 16 }),
    goldCaption('lbl_season', { fontSize: 32, centerX: 0, y: 27 }),
    countdown('lbl_time', { color: '#9dff6e', stroke: 3, strokeColor: '#0b0d20', centerX: 0, y: 88 }),
    sprite('help', 'btn_help', { right: 24, y: 24, pressed: true }),
    match,
    ended,
  ]),
  row('box_buttons', { gap: 5, left: 20, bottom: 6, height: 100 }),
  group('box_next', { ...FILL, bottom: 112, visible: false }, [
    mask('img_mask'),
    panel('night', { width: 640, height: 480, centerX: 0, centerY: 0, mouseEnabled: false }, [
      headerPicture('war_truce', { width: 600, height: 270, y: 20 }),
      label({ text: '距下一轮开战', fontSize: 30, color: 'gold', centerX: 0, y: 312 }),
      countdown('lbl_nextTime', { fontSize: 44, centerX: 0, y: 356 }),
      note({ text: '点击任意处查看战场', centerX: 0, y: 424 }),
    ]),
  ]),
]);

const team = (lbl_name: string, flag: number): Sample => ({
  com_flag: { setFlog: flag },
  lbl_name,
  lbl_rank: `第${flag}名`,
  lbl_point: '126',
  lbl_power: '386.52万',
});

export const sample: Sample = {
  lbl_season: '第12届争霸',
  lbl_league: '王者组',
  lbl_round: '第2/6轮比赛',
  lbl_time: { text: '本轮剩余：05:42:18' },
  lbl_attacks: '我的进攻次数：2',
  img_enemyOn: { visible: true },
  com_own: team('[S12]羽毛与灯笼', 1),
  com_enemy: team('[S12]八个字的公会名字', 2),
  list: [1, 2, 3, 4].map(() => ({ lbl_name: '芝士就是力量', lbl_power: '战力 337120', lbl_point: '积分 6' })),
};

import { guildFlagIcon, guildRow, heading, image, part, rich, type Sample } from '../../kit';

export default guildRow('GuildRankItem', 650, 120, [
  part('app/components/ranking/RankBadge', 'badge', { x: 10, centerY: 0 }),
  guildFlagIcon('flag', { x: 108, centerY: 0 }),
  heading('lbl_name', { fontSize: 28, x: 196, y: 22 }),
  rich('lbl_level', { fontSize: 21, width: 120, x: 196, y: 70 }),
  rich('lbl_members', { fontSize: 21, width: 130, x: 320, y: 70 }),
  rich('lbl_limit', { fontSize: 21, width: 180, x: 456, y: 70 }),
  image('img_own', { src: 'pack/guild/own.png', right: 12, top: 12, visible: false }),
]);

export const sample: Sample = {
  badge: { rank: 2 },
  lbl_name: '八个字的公会名字',
  lbl_level: '等级：12',
  lbl_members: '成员：37',
  lbl_limit: '加入等级：100',
  img_own: { visible: true },
};

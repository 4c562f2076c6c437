import { caption, column, guildFlagIcon, image, item, type Sample } from '../../../kit';

const LINE = { fontSize: 25, stroke: 2, strokeColor: '#8b313c' } as const;

export default item('app/view/guild/comp/GuildHonourComp', { width: 310, height: 450 }, [
  image('img_bg', { src: 'pack/guild/battle/guild_honour_bg1.png' }),
  caption('lbl_place', { ...LINE, text: '1', fontSize: 40, centerX: 0, centerY: -178 }),
  caption('lbl_vacant', { text: 5000199, fontSize: 32, centerX: 0, centerY: 0, visible: false }),
  column('box_info', { centerX: 0, y: 104, gap: 10, align: 'center', visible: false }, [
    guildFlagIcon('com_flag', {}),
    ...['lbl_server', 'lbl_name', 'lbl_leader', 'lbl_power'].map(name => caption(name, LINE)),
  ]),
]);

export const sample: Sample = {
  box_info: { visible: true },
  com_flag: { setFlogIcon: 1 },
  lbl_server: 'S.12',
  lbl_name: '八个字的公会名字',
  lbl_leader: '会长:芝士就是力量',
  lbl_power: '总战力:386.52万',
};

import {
  caption,
  comButton,
  frame,
  guildBanner,
  guildFlag,
  guildPage,
  label,
  list,
  note,
  type Part,
  redDot,
  row,
  SAMPLE_MEMBER,
  type Sample,
} from '../../../kit';

const title = (text: string, x: number): Part => note({ text, fontSize: 22, width: 140, align: 'center', x, y: 232 });

export default guildPage('hall/GuildHomepageView', [
  guildBanner('hall', 220, 4, [
    guildFlag('flag', { x: 44, centerY: 0 }),
    row({ x: 204, y: 18, gap: 14 }, [
      caption('lbl_name', { fontSize: 32, color: '#ffe08a' }),
      caption('lbl_level', { fontSize: 22 }),
    ]),
    frame('inset', { x: 200, y: 70, width: 440, height: 132, alpha: 0.8 }),
    label('lbl_notice', { fontSize: 21, wrap: true, leading: 4, maxLines: 4, x: 214, y: 80, width: 414 }),
  ]),
  title('名称/职位', 132),
  title('贡献值', 350),
  title('在线情况', 490),
  list('list', {
    cell: 'app/view/guild/hall/GuildHomepageItem',
    centerX: 0,
    top: 266,
    bottom: 84,
    width: 626,
    gapY: 4,
    emptyText: '还没有成员',
    emptyKind: 'people',
  }),
  label('lbl_count', { x: 24, bottom: 26 }),
  comButton('btn_leave', { text: 5000067, state: 'red_small', width: 180, right: 214, bottom: 10 }),
  comButton('btn_applications', { text: 5000066, state: 'blue_small', width: 180, right: 18, bottom: 10 }),
  redDot('img_red', { right: 12, bottom: 50 }),
]);

export const sample: Sample = {
  lbl_name: '八个字的公会名字',
  lbl_level: '12级',
  lbl_notice: '欢迎回家！每天记得捐献、打冒险首领，争霸开战时请全员出手。',
  lbl_count: '成员：37/37',
  list: [SAMPLE_MEMBER, SAMPLE_MEMBER],
};

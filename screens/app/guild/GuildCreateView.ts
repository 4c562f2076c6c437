import { comButton, guildBanner, guildFlag, guildPage, heading, input, note, type Sample } from '../../kit';

export default guildPage('GuildCreateView', [
  guildBanner('found', 370, 0, [
    guildFlag('flag', { x: 330, y: 150, anchorX: 0.5, anchorY: 0.5, scaleX: 1.45, scaleY: 1.45 }),
    comButton('btn_flag', { text: 5000041, state: 'blue_small', width: 190, centerX: 0, bottom: 20 }),
  ]),
  heading({ text: '公会名称', x: 30, y: 392 }),
  input('input_name', { x: 30, y: 432, width: 600, height: 60 }),
  heading({ text: 5000073, x: 30, y: 512 }),
  input('input_notice', { multiline: true, x: 30, y: 552, width: 600, height: 170 }),
  note('lbl_vip', { fontSize: 22, centerX: 0, y: 746 }),
  comButton('btn_create', {
    text: 5000040,
    kind: 'IconBigButton',
    state: 'yellow',
    width: 320,
    centerX: 0,
    bottom: 24,
  }),
]);

export const sample: Sample = { lbl_vip: 'VIP1级以上可以创建公会' };

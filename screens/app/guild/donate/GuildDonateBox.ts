import { caption, comButton, image, item, type Sample } from '../../../kit';

export default item('app/view/guild/donate/GuildDonateBox', { width: 212, height: 440, ground: 'night' }, [
  image('img_bg', { width: 212, height: 440 }),
  caption('lbl_kind', { fontSize: 28, centerX: 0, y: 24 }),
  image('img_box', { centerX: 0, y: 70 }),
  caption('lbl_reward', { fontSize: 22, centerX: 0, y: 268, maxWidth: 196 }),
  caption('lbl_exp', { fontSize: 22, centerX: 0, y: 302 }),
  comButton('btn_donate', {
    text: 5000243,
    kind: 'IconButton',
    state: 'yellow_small',
    width: 196,
    centerX: 0,
    bottom: 24,
  }),
  image('img_donated', { src: 'pack/guild/donate/donated.png', centerX: 0, bottom: 14, visible: false }),
]);

export const sample: Sample = {
  img_bg: { src: 'pack/guild/donate/guild_donate_boxbg3.png' },
  img_box: { src: 'pack/guild/donate/guild_donate_box3.png' },
  lbl_kind: '豪华捐献',
  lbl_reward: '公会币:600',
  lbl_exp: '公会经验:100',
};

import { frame, image, item, type Sample } from '../../kit';

export default item('app/view/guild/GuildIconItem', { width: 120, height: 120, ground: 'paper' }, [
  frame('insetPaper'),
  image('img_flag', { width: 90, height: 105, centerX: 0, centerY: 0 }),
  image('img_select', { src: 'pack/guild/flag_chosen.png', width: 120, height: 120, visible: false }),
]);

export const sample: Sample = {
  img_flag: { src: 'res/assets/icon/guildFlog/flag_1.png' },
  img_select: { visible: true },
};

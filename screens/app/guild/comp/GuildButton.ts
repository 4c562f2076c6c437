import { group, image, item, itemRed, type Sample } from '../../../kit';

export default item('app/view/guild/comp/GuildButton', { width: 100, height: 100 }, [
  group('box_button', { width: 100, height: 100, pressed: true }, [
    image('img_icon', { centerX: 0, centerY: 0 }),
    itemRed({ right: 2, top: 0 }),
  ]),
]);

export const sample: Sample = { img_icon: { src: 'pack/guild/guild_treasury.png' }, img_red: { visible: true } };

import { group, image, item, type Sample } from '../../../kit';

export default item('app/view/guild/comp/GuildBuildIcon', { width: 200, height: 200, mouseEnabled: true }, [
  group({ left: 0, right: 0, top: 0, bottom: 0, pressed: true }, [
    image('img_icon', { centerX: 0, centerY: 0 }),
    group('box_effect', { width: 0, height: 0, centerX: 0, centerY: 0 }),
  ]),
]);

export const sample: Sample = { img_icon: { src: 'pack/guild/map/guildIcon_6.png' } };

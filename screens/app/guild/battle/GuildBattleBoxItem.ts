import { caption, frame, group, image, item, rewardRow } from '../../../kit';

export default item('app/view/guild/battle/GuildBattleBoxItem', { width: 200, height: 200, mouseEnabled: true }, [
  frame('rowNight'),
  image({ src: 'pack/guild/risk/box_light.png', centerX: 0, y: 4 }),
  image('img_box', { src: 'pack/guild/battle/battle_box2.png', centerX: 0, centerY: 0 }),
  group('box_open', { left: 0, right: 0, top: 0, bottom: 0, visible: false }, [
    rewardRow('rewards', { width: 120, height: 110, centerX: 0, y: 24, align: 'center' }),
    caption('lbl_name', { fontSize: 22, centerX: 0, bottom: 22 }),
  ]),
]);

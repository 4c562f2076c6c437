import { backdrop, frame, goldCaption, group, type Part, type Sample, sprite, view } from '../../kit';
import { MINE, minePart, shopButton } from '../../kit/mine';

const card = (name: string, bottom: number): Part =>
  minePart('MineEnterItem', name, { centerX: 0, bottom, pressed: true });

export default view(`${MINE}MineEnterView`, [
  backdrop('bg/mine_enterbg.jpg', 'img_bg'),
  group('box_top', { width: 750, height: 144, top: 0 }, [
    frame('plate', { width: 340, height: 68, centerX: 0, y: 76 }, [
      goldCaption({ text: '迷雾矿区', fontSize: 32, centerX: 0, centerY: -3 }),
    ]),
    sprite('help', 'btn_rules', { centerX: 206, y: 86, pressed: true }),
  ]),
  card('card_single', 396),
  card('card_team', 146),
  shopButton({ left: 20 }),
]);

export const sample: Sample = {
  lbl_shop: '矿区商店',
  card_team: { img_bg: { src: 'res/assets/aimages/mine/mine_ItemBg2.png' } },
};

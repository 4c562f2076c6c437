import { caption, FILL, frame, group, image, item, part, type Sample } from '../../kit';

const BOX = { ...FILL, right: 6 };

export default item('app/view/tips/SelectGiftItem', { width: 134, height: 230 }, [
  group('box', { ...FILL, mouseEnabled: true }, [
    frame('rowNight', BOX),
    frame('navTabOn', 'img_chosen', { ...BOX, visible: false }),
    caption('lbl_name', { fontSize: 18, centerX: -3, y: 144, maxWidth: 108 }),
    caption('lbl_owned', { fontSize: 17, color: 'gold', centerX: -3, y: 176 }),
    image('img_mark', {
      src: 'pack/battleSet/bs_g.png',
      width: 40,
      height: 36,
      centerX: -3,
      bottom: 2,
      visible: false,
    }),
  ]),
  part('app/components/extend/ItemIcon', 'icon', { x: 10, y: 22, scaleX: 0.89, scaleY: 0.89 }),
]);

export const sample: Sample = {
  icon: { setItemJSON: { attr: 2, id: 11018, num: 5 } },
  lbl_name: '铸灵之魂',
  lbl_owned: '拥有:12.3万',
  img_chosen: { visible: true },
  img_mark: { visible: true },
};

import { FILL, group, image, item, part, type Sample } from '../../kit';

const SCALE = 96 / 121;

export default item('app/view/bag/comp/RewardFlogItem', { width: 96, height: 96 }, [
  part('app/components/extend/ItemIcon', 'icon', { scaleX: SCALE, scaleY: SCALE }),
  group('m_imgFlog', { ...FILL, visible: false }, [
    image({ src: 'pack/itemFrame/item_mask.png', ...FILL, tint: 0x070a18, alpha: 0.6 }),
    image('m_imgPic', { src: 'pack/battleSet/bs_g.png', centerX: 0, centerY: 0 }),
  ]),
]);

export const sample: Sample = { icon: { setItemJSON: { attr: 7, id: 0, num: 300 } }, m_imgFlog: { visible: true } };

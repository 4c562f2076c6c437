import { edgeButton, fountainPage, fountainSample, image, part } from '../../kit';

export default fountainPage('app/view/fountain/CommonFountain', 'foun_bg1', {
  top: [edgeButton('luckShop', 'shop', '幸运商店', 'lbl_name')],
  bottom: [
    image('img_box', { src: 'pack/fountain/box.png', width: 110, height: 110, x: 40, bottom: 340, pressed: true }),
    part('app/components/base/Progress', 'box_pro', { x: 25, bottom: 320, width: 140, height: 24 }),
  ],
});

export const sample = fountainSample;

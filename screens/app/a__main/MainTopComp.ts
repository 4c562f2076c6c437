import { caption, digits, group, image, item, part, redDot, redPoint, type Sample } from '../../kit';

const SHADE = { src: 'pack/a__mainMenu/main_shade.png', left: 0, right: 0, y: -60, height: 250 };

const power = group('node_power', { x: 238, y: 66, width: 200, height: 36 }, [
  image({ src: 'pack/a__mainMenu/main_power.png', x: -2, y: -2 }),
  digits('lbl_power', { font: 'ownPower', x: 42, y: 3 }),
]);

// Taps between its parts reach the city or the campaign below.
export default item('app/view/main/MainTopComp', { width: 750, height: 120, mouseThrough: true }, [
  image('img_shade', SHADE),
  image('topBg', { x: 60, y: 0 }),
  image('NameBg', { x: 116, y: 0, width: 180, height: 49 }),
  caption('m_pNameLbl', { fontSize: 22, x: 122, y: 9 }),
  part('app/view/main/MainCoinList', 'm_pCoinList', {}),
  power,
  group('m_pVipBtn', { width: 124, height: 46, anchorX: 0.5, anchorY: 0.5, pressed: true }, [
    image('img_vip', { width: 124, height: 46 }),
    caption('m_pVipLv', { fontSize: 25, x: 76, centerY: 0, strokeColor: '#3a1a08' }),
    redDot('redPoint', { right: -4, top: -8 }),
  ]),
  part('app/components/extend/HeadComp', 'myHead', { x: 6, y: 6, width: 121, height: 121, scaleX: 0.85, scaleY: 0.85 }),
  redPoint('headRed', { right: 636, top: 2 }),
]);

export const sample: Sample = { m_pNameLbl: '沼地的旅人', m_pVipLv: '6' };

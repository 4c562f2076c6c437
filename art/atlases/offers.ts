import { type Colour, dark, light } from '../draw/colour';
import { band, shape } from '../draw/ink';
import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import { at, linear, rect, type Svg } from '../draw/svg';
import { goldText, text } from '../draw/text';
import { glyphIcon } from '../icons/glyphIcon';
import { icon } from '../icons/icon';
import { cutCorners } from '../kit/outline';
import { navTab } from '../kit/tab';
import { captionedButton, stamp } from '../kit/word';
import { inPlaque } from '../offers/scenery';
import { glints, heap } from '../offers/treasure';
import { glow, rays } from '../scenery/sky';

const RED = '#d8353c';

/** A small swallow-tailed flag, with or without words. */
const tag = (width: number, colour: Colour, words = '', height = 32): Sprite =>
  sprite(
    width,
    height,
    shape(`M2 2H${width - 2}L${width - 12} ${height / 2}L${width - 2} ${height - 2}H2Z`, colour, 2, 90) +
      (words &&
        text(width / 2 - 4, height / 2, words, { size: height * 0.6, anchor: 'middle', stroke: '#3a1020', edge: 2 })),
  );

const stampSprite = (words: string, colour: Colour): Sprite => centred(140, 84, stamp(words, colour));

/** A framed card, lit from that point. */
const card = (width: number, height: number, colours: readonly Colour[], lightY: number, lightX = width / 2): Sprite =>
  sprite(
    width,
    height,
    inPlaque(
      width,
      height,
      rect(0, 0, width, height, 0, { fill: linear(colours) }) +
        glow(lightX, lightY, 120, '#ffe8ff', 0.45) +
        rays(lightX, lightY, 170, '#ffffff', 12, 0.14),
    ),
  );

const charge = (): Sprites => ({
  card: card(228, 350, ['#3a2a86', '#7446c4', '#2a1c60'], 108),
  couponCard: card(228, 331, ['#8e1f3a', '#d8553c', '#5a1430'], 110),
  first: tag(200, RED, '仅限每周首充', 40),
  bonus: tag(128, '#e08a14', '', 36),
});

const firstCharge = (): Sprites => ({
  getBtn: sprite(160, 52, captionedButton(160, 52, 'yellow', '领取')),
  geted: sprite(160, 52, captionedButton(160, 52, 'gray', '已领取')),
});

const moonCard = (): Sprites => ({
  first: tag(74, RED, '首次'),
  vip: tag(70, RED, 'VIP', 34),
  sp: tag(76, '#8a4be0', '特权', 34),
  own: tag(74, '#4aa83a', '当前'),
});

const groupGift = (): Sprites => ({ given: stampSprite('已发放', '#2a8a2a') });

/** Goods in a pool of light. */
const display = (colour: Colour, goods: Svg): Sprite =>
  centred(
    150,
    160,
    shape(cutCorners(-72, -77, 144, 154, 14), dark(colour, 0.6)) +
      glow(0, 0, 76, light(colour, 0.3), 0.9) +
      goods +
      at(-58, -64, glints(116, 120, 5, 3)),
  );

const privilegeMall = (): Sprites => ({
  pm_box_1: display('#2f62b8', glyphIcon('holy-grail', 'gold', { size: 116 })),
  pm_box_2: display('#b8452f', at(-16, -12, icon('scroll', 92, '#8a4be0'), 1, -14) + at(12, 14, icon('scroll', 100))),
  pm_box_3: display('#3a8a4a', at(0, -14, icon('bag', 104)) + at(0, 68, heap(['coin'], 3, 38))),
  pm_box_4: display('#1f8a9a', icon('gift', 112)),
  pm_box_5: display('#5a34a0', glyphIcon('crystal-ball', ['violet', 'gold', 0.72], { size: 116, upright: true })),
  pm_limit_1: tag(112, '#4aa83a', '每日限购'),
  pm_limit_2: tag(112, '#3f8fea', '每周限购'),
  pm_limit_3: tag(112, '#9a58ee', '每月限购'),
  soldOut: stampSprite('已售罄', '#c8332a'),
});

const fundTitle = (words: string): Sprite =>
  centred(420, 44, band('M-200 0H-128M128 0H200', '#f0bd55', 3) + goldText(0, 0, words, { size: 30 }));

const fundDay = (colour: Colour): Sprite => sprite(120, 150, shape(cutCorners(2, 2, 116, 146, 10), colour, 2.5, 90));

const fund = (): Sprites => ({
  fund_title1: fundTitle('每日登录领取'),
  fund_title2: fundTitle('精选奖励一览'),
  fund_title3: fundTitle('购买即可获得'),
  fund_tab: sprite(112, 104, navTab(112, 104, false) + at(56, 38, icon('coin', 56))),
  // Light below, where the dark name stands.
  fund_tab_on: sprite(112, 104, navTab(112, 104, true, ['#f2b54a', '#ffe9a6']) + at(56, 38, icon('chest', 62))),
  fund_day1: fundDay('#3d4c8c'),
  fund_day2: fundDay('#e89a24'),
});

export default { charge, firstCharge, moonCard, groupGift, privilegeMall, fund };

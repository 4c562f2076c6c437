import { gem } from '../draw/ink';
import { at, circle, type Svg } from '../draw/svg';
import { icon } from '../icons/icon';
import * as pages from '../offers/pages';
import { moon, pageSheet } from '../offers/scenery';
import { diamondTier } from '../offers/treasure';
import { FIRST_CHARGE, FUND, firstChargeWindow, fundWindow, GIFT, giftWindows } from '../offers/windows';
import { type Picture, picture } from './pictures';

const page = (folder: string, art: Svg): Picture => ({
  address: `res/assets/aimages/${folder}/page.jpg`,
  svg: pageSheet(art),
  scale: 1,
});

function firstChargePictures(suffix: string, art: Svg): Picture[] {
  const { width, height, split } = FIRST_CHARGE;
  const piece = (name: string, top: number, bottom: number): Picture => ({
    ...picture(`aimages/activity/activityBg/${name}${suffix}.png`, FIRST_CHARGE, art),
    part: { left: 0, top, width, height: bottom - top },
  });
  return [piece('activityBg_bg11', 0, split), piece('activityBg_bg11_b', split, height)];
}

const DOT = { width: 26, height: 26 };
const TIER = { width: 200, height: 160 };

export default (): Picture[] => [
  page('charge', pages.chargePage()),
  page('moonCard', pages.monthCardPage()),
  page('goldMoon', pages.goldCardPage()),
  page('groupGift', pages.growthFundPage()),
  page('privilegeMall', pages.privilegeMallPage()),
  picture(
    'aimages/moonCard/card1.png',
    pages.MONTH_CARD,
    pages.monthCardGround(
      '白银月卡',
      '#2f62b8',
      '#cfe0f8',
      pages.cardBearer('月镰', 0.64, '#cfe0f8', moon(52, '#eef4ff')),
    ),
  ),
  picture(
    'aimages/moonCard/card2.png',
    pages.MONTH_CARD,
    pages.monthCardGround(
      '黄金月卡',
      '#7a34a8',
      '#f5c04a',
      pages.cardBearer('金穗', 0.84, '#f5c04a', icon('crown', 104)),
    ),
  ),
  picture('aimages/fund/window.png', FUND, fundWindow()),
  ...firstChargePictures(
    '',
    firstChargeWindow('深锚', '首充好礼', '充值任意金额即可领取', { sky: '#1f5aa8', light: '#9af0ff' }),
  ),
  ...firstChargePictures(
    '_100',
    firstChargeWindow('夜枭', '累充豪礼', '累计充值100元即可领取', { sky: '#8a2c4a', light: '#ffc860' }),
  ),
  ...Object.entries(giftWindows()).map(([name, art]) => picture(`aimages/triggerGift/${name}.png`, GIFT, art)),
  picture('aimages/triggerGift/trigger_sel1.png', DOT, gem(13, 13, 11, '#ffc42e'), 2),
  picture(
    'aimages/triggerGift/trigger_sel2.png',
    DOT,
    circle(13, 13, 8, { fill: '#34426b', stroke: '#8fa2cf', strokeWidth: 2 }),
    2,
  ),
  ...[1, 2, 3, 4, 5, 6].map(tier => picture(`icon/chargeIcon/${tier}.png`, TIER, at(100, 80, diamondTier(tier)), 1.5)),
];

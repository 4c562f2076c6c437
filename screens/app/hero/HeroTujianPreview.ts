import { column, group, image, part, redDot, type Sample, view } from '../../kit';
import { arrows, bottom, bulletButton, hall, nameAndStars, own, side } from './HeroMain';
import { upgradeSample } from './HeroUpgrade';

export default view('app/view/hero/preview/HeroTujianPreview', [
  ...hall,
  group('box_top', { left: 0, right: 0, top: 0, height: 600 }, [
    ...nameAndStars,
    side('btn_growth', 'hero_growth', '成长', 0, [redDot('img_growthRed')]),
    side('btn_discuss', 'hero_talk', '评论', 1),
    side('btn_reward', 'hero_key', '奖励', 3, [
      image({ src: 'pack/heroGrowth/gift.png', centerX: 0, centerY: -7 }),
      redDot('img_rewardRed'),
    ]),
    bulletButton(2),
    own('fetter', '羁绊', 100),
    column('box_heads', { x: 16, y: 210, visible: false }, [
      part('app/components/extend/HeroIcon', 'icon_small'),
      part('app/components/extend/HeroBigIcon', 'icon_big'),
    ]),
  ]),
  ...arrows,
  bottom,
]);

export const sample: Sample = {
  img_bg: { src: 'res/assets/aimages/bg/hero_bg_team_1.jpg' },
  com_star: { setData: 8 },
  upgradeView: upgradeSample,
};

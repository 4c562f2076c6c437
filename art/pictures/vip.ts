import { headerPicture } from '../activity/parts';
import { standingHero as hero, standingIcon as thing } from '../activity/subjects';
import { at, type Svg, sheet } from '../draw/svg';
import { icon } from '../icons/icon';
import { glow, rays, sky } from '../scenery/sky';
import { crest } from '../vip/crest';
import type { Picture } from './pictures';

const treasure = (x: number): Svg => thing('chest', x, 130) + thing('coin', x - 72, 50) + thing('gem', x + 70, 54);

export default (): Picture[] => [
  headerPicture('vip_header.jpg', {
    title: 'VIP特权',
    place: 'hall',
    colour: '#e0a02c',
    subject:
      hero('墨隐', -96, 0.68) + hero('星杖翁', 112, 0.68) + at(8, -112, crest(), 1.05) + at(8, -94, icon('gem', 70)),
  }),
  headerPicture('vipTask_header.jpg', {
    title: '冒险之路',
    place: 'castle',
    colour: '#3a88ee',
    subject: hero('赤獠', -90, 0.66) + hero('石楠', 20, 0.8) + thing('chest', 124, 84),
  }),
  headerPicture('vipTask_banner.jpg', {
    title: '步步登高',
    place: 'castle',
    colour: '#3a88ee',
    subject: hero('赤獠', -70, 0.5) + hero('石楠', 14, 0.6) + thing('chest', 110, 70),
    width: 640,
    height: 200,
  }),
  headerPicture('vipAct_banner.jpg', {
    title: '在线送VIP',
    place: 'vault',
    colour: '#d8487a',
    subject: hero('墨隐', 96, 0.78) + treasure(-30),
    width: 620,
  }),
  {
    address: 'res/assets/aimages/activity/activityBg/vip_levelUp.jpg',
    svg: sheet(580, 250, [
      sky(580, 250, ['#2a1e5c', '#6a34a0']),
      glow(420, 120, 220, '#ffd98a', 0.8),
      rays(420, 120, 520, '#fff0c8', 16, 0.16),
    ]),
    scale: 1.5,
  },
];

import { headerPicture } from '../activity/parts';
import { heroAt, standingIcon as thing } from '../activity/subjects';
import { type Svg, sheet } from '../draw/svg';
import { inHand } from '../heroes/hero';
import { glow, rays, sky } from '../scenery/sky';
import type { Picture } from './pictures';

const treasure = (x: number): Svg => thing('chest', x, 130) + thing('coin', x - 72, 50) + thing('gem', x + 70, 54);

export default (): Picture[] => [
  headerPicture('vip_header.jpg', {
    title: 'VIP特权',
    place: 'hall',
    colour: '#e0a02c',
    subject: heroAt('铁翎', 112, 0.72, 'guard') + heroAt('墨隐', -20, 0.74, 'offer', { holds: inHand('gem', 92) }),
  }),
  headerPicture('vipTask_header.jpg', {
    title: '冒险之路',
    place: 'castle',
    colour: '#3a88ee',
    subject: thing('chest', 150, 84) + heroAt('石楠', 82, 0.74, 'run') + heroAt('凌峰', -36, 0.74, 'charge'),
  }),
  headerPicture('vipTask_banner.jpg', {
    title: '步步登高',
    place: 'castle',
    colour: '#3a88ee',
    subject: thing('chest', 130, 64) + heroAt('石楠', 56, 0.56, 'run') + heroAt('凌峰', -36, 0.56, 'charge'),
    width: 640,
    height: 200,
  }),
  headerPicture('vipAct_banner.jpg', {
    title: '在线送VIP',
    place: 'vault',
    colour: '#d8487a',
    subject: treasure(110) + heroAt('墨隐', -20, 0.78, 'offer', { holds: inHand('gem', 92) }),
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

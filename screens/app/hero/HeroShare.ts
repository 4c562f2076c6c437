import { comButton, part, popup, type Sample } from '../../kit';
import { hallPanel } from '../../kit/heroGrowth';

export default popup('app/view/hero/HeroShareView', { title: 1400020, width: 480, height: 484 }, [
  hallPanel({ width: 400, height: 240, y: 58 }, [
    part('app/components/extend/HeroIcon', 'icon', { centerX: 0, centerY: -6, scaleX: 1.3, scaleY: 1.3 }),
  ]),
  comButton('btn_world', { text: 1400009, state: 'yellow_small', width: 220, centerX: 0, y: 318 }),
  comButton('btn_guild', { text: 1400010, state: 'yellow_small', width: 220, centerX: 0, y: 394 }),
]);

export const sample: Sample = {
  icon: { setHeroCardId: 1160110 },
  img_hall: { src: 'res/assets/aimages/bg/hero_bg_team_1.jpg' },
};

import { comButton, part, popup, type Sample } from '../../kit';

export default popup('app/view/hero/HeroShareView', { title: 1400020, width: 440, height: 380 }, [
  part('app/components/extend/HeroIcon', 'icon', { centerX: 0, y: 66 }),
  comButton('btn_world', { text: 1400009, state: 'yellow_small', width: 220, centerX: 0, y: 210 }),
  comButton('btn_guild', { text: 1400010, state: 'yellow_small', width: 220, centerX: 0, y: 286 }),
]);

export const sample: Sample = { icon: { setHeroCardId: 1160110 } };

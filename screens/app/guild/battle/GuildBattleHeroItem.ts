import { item, part, type Sample } from '../../../kit';

export default item('app/view/guild/battle/GuildBattleHeroItem', { width: 80, height: 80 }, [
  part('app/components/extend/HeroIcon', 'icon', { x: 4, scaleX: 0.6, scaleY: 0.6 }),
  part('app/components/base/Progress', 'bar', { x: 4, y: 70, width: 144, height: 24, scaleX: 0.5, scaleY: 0.5 }),
]);

export const sample: Sample = { icon: { setHeroCardId: 1160105 }, bar: { max: 100, value: 60, setLabelShow: false } };

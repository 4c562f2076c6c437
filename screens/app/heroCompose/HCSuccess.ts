import { part, popup, type Sample } from '../../kit';
import { refundList, refundSample } from '../../kit/heroGrowth';

export default popup('app/view/heroCompose/HCSuccess', { title: '合成成功', height: 420 }, [
  part('app/components/extend/HeroIcon', 'icon', { centerX: 0, y: 70 }),
  refundList(220),
]);

export const sample: Sample = { icon: { setHeroCardId: 1160106 }, list: refundSample };

import { popup, type Sample } from '../../kit';
import { refundList, refundSample } from '../../kit/heroGrowth';

export default popup('app/view/tips/HeroFallBackTips', { title: '回退预览', height: 260 }, [refundList(66)]);

export const sample: Sample = { list: refundSample };

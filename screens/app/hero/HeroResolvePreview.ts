import { popup, type Sample } from '../../kit';
import { refundList, refundSample } from '../../kit/heroGrowth';

export default popup('app/view/hero/HeroResolvePreview', { title: 1010004, height: 260 }, [refundList(66)]);

export const sample: Sample = { list: refundSample };

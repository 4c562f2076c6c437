import { caption, item, part } from '../../kit';
import { refundSample } from '../../kit/heroGrowth';

export default item('app/view/hero/choice/HeroResPreviewItem', { width: 136, height: 150 }, [
  part('app/components/extend/ItemIcon', 'icon', { x: 16, y: 8, scaleX: 0.85, scaleY: 0.85 }),
  caption('lbl_count', { fontSize: 25, strokeColor: '#101524', centerX: 0, y: 116 }),
]);

export const [sample] = refundSample;

import { comButton, image, item, type Sample } from '../kit';

export default item('app/components/rewards/ClaimButton', { width: 160, height: 60 }, [
  comButton('button', { text: '未达成', state: 'gray_small' }),
  image('img_claimed', { src: 'pack/a__com_main/com_has_get.png', centerX: 0, centerY: 0, visible: false }),
]);

export const sample: Sample = { state: 'ready' };

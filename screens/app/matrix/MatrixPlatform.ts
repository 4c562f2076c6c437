import { group, image, item, redDot, type Sample } from '../../kit';

/** The middle of the stone's top lies at 190, 350. */
export default item('app/view/matrix/MatrixPlatform', { width: 380, height: 480 }, [
  image('img_base', { width: 420, height: 180, x: -20, y: 285 }),
  image('img_icon', { width: 340, height: 400, x: 20, y: -10 }),
  group('point_relic', { x: 190, y: 190 }),
  image('img_title', { width: 270, height: 68, x: 55, y: 402 }),
  redDot('img_red', { x: 292, y: 392, scaleX: 1.4, scaleY: 1.4 }),
]);

export const sample: Sample = { kind: 2 };

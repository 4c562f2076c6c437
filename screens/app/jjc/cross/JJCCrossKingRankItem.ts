import { group, image, item, type Sample } from '../../../kit';
import { ATHLETE, CROSS, namePlate, PICTURES } from '../../../kit/crossArena';

export default item(`${CROSS}JJCCrossKingRankItem`, { width: 220, height: 410, ground: 'night', mouseEnabled: true }, [
  group('box_feet', { x: 110, y: 270 }),
  namePlate(324),
  image('img_rank', { src: `${PICTURES}king_1.png`, width: 140, height: 52, centerX: 0, y: 280 }),
]);

export const sample: Sample = ATHLETE;

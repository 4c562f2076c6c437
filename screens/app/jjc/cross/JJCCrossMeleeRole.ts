import { group, item, label, note, row, type Sample } from '../../../kit';
import { ATHLETE, CROSS, namePlate } from '../../../kit/crossArena';

export default item(`${CROSS}JJCCrossMeleeRole`, { width: 220, height: 420, ground: 'night', mouseEnabled: true }, [
  group('box_feet', { x: 110, y: 270 }),
  namePlate(300, [row({ gap: 6 }, [note({ text: '积分' }), label('lbl_point', { fontSize: 22, color: 'gold' })])]),
]);

export const sample: Sample = { ...ATHLETE, lbl_point: '1986' };

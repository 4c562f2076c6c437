import { caption, frame, item, type Sample } from '../../../kit';

export default item('app/view/guild/comp/GuildRiskLvComp', { width: 140, height: 42, mouseEnabled: false }, [
  frame('namePlate'),
  caption('lbl_level', { fontSize: 22, centerX: 0, centerY: -2 }),
]);

export const sample: Sample = { lbl_level: '第28关' };

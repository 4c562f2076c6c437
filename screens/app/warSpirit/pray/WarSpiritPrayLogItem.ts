import { item, rich, type Sample } from '../../../kit';

export default item('app/view/warSpirit/pray/WarSpiritPrayLogItem', { width: 540, height: 30, ground: 'night' }, [
  rich('lbl_text', { fontSize: 21, x: 8, y: 2, width: 524 }),
]);

export const sample: Sample = { lbl_text: '月下长歌获得了圣耀·逐风羽枪x1' };

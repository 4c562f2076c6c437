import { guildRow, image, note, rich, type Sample } from '../../../kit';

export default guildRow('hall/GuildDailyRecordItem', 620, 120, [
  image({ src: 'pack/guild/record.png', x: 18, centerY: 0 }),
  rich('lbl_text', { width: 500, x: 104, y: 26 }),
  note('lbl_time', { x: 104, y: 70 }),
]);

export const sample: Sample = { lbl_text: '芝士就是力量把会长转让给了十连看缘分', lbl_time: '2030-12-26 20:00:00' };

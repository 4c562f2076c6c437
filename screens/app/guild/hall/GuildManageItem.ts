import {
  column,
  comButton,
  countdown,
  guildRow,
  heading,
  label,
  note,
  playerHead,
  row,
  SAMPLE_MEMBER,
  type Sample,
} from '../../../kit';

export default guildRow('hall/GuildManageItem', 630, 120, [
  playerHead(96, { x: 14, centerY: 0 }),
  row({ x: 124, y: 22, gap: 12 }, [heading('lbl_name'), note('lbl_post', { fontSize: 22 })]),
  note('lbl_donated', { fontSize: 22, x: 124, y: 68 }),
  column({ right: 20, centerY: 0, align: 'end', gap: 4 }, [
    label('lbl_state', { fontSize: 22 }),
    comButton('btn_impeach', { text: '弹劾', state: 'red_small', width: 130, visible: false }),
    countdown('lbl_time', { color: 'bad', visible: false }),
  ]),
]);

export const sample: Sample = { ...SAMPLE_MEMBER, lbl_donated: '总捐献值:12.86万', btn_impeach: { visible: true } };

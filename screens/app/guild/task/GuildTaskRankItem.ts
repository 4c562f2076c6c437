import { memberCell, note, type Sample, sampleMembers, scoreColumn } from '../../../kit';

export default memberCell(
  'task/GuildTaskRankItem',
  { width: 620, height: 120 },
  [note('lbl_power')],
  [scoreColumn('lbl_hurt', '伤害')],
);

export const sample: Sample = sampleMembers({ lbl_hurt: '1286.55万', lbl_power: '战力 33.71万' })[0];

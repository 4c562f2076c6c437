import { memberCell, type Sample, sampleMembers, scoreColumn } from '../../../kit';

export default memberCell(
  'risk/GuildRiskFightItem',
  { width: 640, height: 120 },
  [],
  [scoreColumn('lbl_hurt', '伤害')],
);

export const sample: Sample = sampleMembers({ lbl_hurt: '1286.55万' })[0];

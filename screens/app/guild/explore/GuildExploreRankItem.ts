import { memberCell, type Sample, sampleMembers, scoreColumn } from '../../../kit';

export default memberCell(
  'explore/GuildExploreRankItem',
  { width: 640, height: 150 },
  [],
  [scoreColumn('lbl_point', 5000207)],
);

export const sample: Sample = sampleMembers({ lbl_point: '1280' })[0];

import { list } from '../../../kit';
import { EDITOR_SAMPLE, rowsEditor } from '../../../kit/rowsEditor';
import { threeTeams } from '../../jjc/formation/JJCBattleSetView';

const OWN = 'app/view/battleSet/multiplex/';

const lineUps = list('list_lineUps', {
  cell: `${OWN}BattleTeamSetItem`,
  emptyText: '没有可以选择的阵容',
  emptyKind: 'people',
  x: 30,
  width: 678,
  top: 30,
  bottom: 100,
  gapY: 6,
});

export default {
  ...rowsEditor('', 'jjc_cross', threeTeams(), { title: '英雄出战', more: [lineUps] }),
  type: `${OWN}BattleTeamSetView`,
};

export const sample = EDITOR_SAMPLE;

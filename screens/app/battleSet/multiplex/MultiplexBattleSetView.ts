import { EDITOR_SAMPLE, rowsEditor } from '../../../kit/rowsEditor';
import { threeTeams } from '../../jjc/formation/JJCBattleSetView';

const OWN = 'app/view/battleSet/multiplex/';

export default {
  ...rowsEditor('', 'jjc_cross', threeTeams(), { title: '英雄出战', cell: `${OWN}MultiplexBattleSetItem` }),
  type: `${OWN}MultiplexBattleSetView`,
};

export const sample = EDITOR_SAMPLE;

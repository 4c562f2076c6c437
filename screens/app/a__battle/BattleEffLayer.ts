import { view } from '../../kit';

/** The layer for damage numbers and skill names. */
export default view('app/view/battle/layer/BattleEffLayer', []);

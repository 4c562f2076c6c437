import { view } from '../../kit';

/** What flies up from fighters belongs to it. */
export default view('app/view/battle/layer/BattleEffLayer', []);

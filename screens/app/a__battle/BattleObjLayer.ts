import { view } from '../../kit';

/** The layer for the fighters' bars. */
export default view('app/view/battle/layer/BattleObjLayer', []);

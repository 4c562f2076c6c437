import { view } from '../../kit';

/** The bars of the fighters stand on it. */
export default view('app/view/battle/layer/BattleObjLayer', []);

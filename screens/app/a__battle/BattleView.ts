import { group, image, part, view } from '../../kit';

const FILL = { left: 0, right: 0, top: 0, bottom: 0 };

export default view('app/view/battle/BattleView', [
  image('img_bg', { centerX: 0, centerY: 0, mouseEnabled: true }),
  group('sceneLayer', FILL),
  part('app/view/battle/layer/BattleObjLayer', 'objLayer', FILL),
  part('app/view/battle/layer/BattleEffLayer', 'effLayer', FILL),
]);

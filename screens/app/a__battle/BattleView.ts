import { FILL, group, image, part, view } from '../../kit';

export default view('app/view/battle/BattleView', [
  image('img_bg', { centerX: 0, centerY: 0 }),
  group('sceneLayer', { ...FILL, mouseEnabled: true }),
  part('app/view/battle/layer/BattleObjLayer', 'objLayer', FILL),
  part('app/view/battle/layer/BattleEffLayer', 'effLayer', FILL),
]);

import { frame, funcTabs, group, popup } from '../../kit';
import { STRONGER_PAGE } from '../../kit/stronger';

export default popup('app/view/stronger/StrongerView', { title: '超级攻略', width: 700, height: 1080 }, [
  funcTabs(50, 4),
  frame('insetPaper', 'img_inner', { width: 652, height: 920, centerX: 0, y: 128 }),
  group('box_page', { ...STRONGER_PAGE, centerX: 0, y: 134 }),
]);

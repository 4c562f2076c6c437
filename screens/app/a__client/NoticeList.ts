import { scroll } from '../../kit/lists';
import { popup } from '../../kit/start';

export default popup('client/loading/view/NoticeList', { title: '公告', frame: 'bgImg', width: 690, height: 980 }, [
  scroll('quesBox', { left: 30, right: 30, top: 56, bottom: 36 }),
]);

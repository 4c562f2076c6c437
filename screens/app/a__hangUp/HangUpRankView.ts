import { group, popup } from '../../kit';

export default popup('app/view/hangUp/HangUpRankView', { title: '排行榜', width: 700, height: 970 }, [
  group('box_list', { width: 630, height: 872, centerX: 0, y: 64 }),
]);

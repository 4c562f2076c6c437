import { group, PODIUM, podium, popup } from '../../kit';

export default popup('app/view/hangUp/HangUpRankView', { title: '排行榜', width: 700, height: 970 }, [
  podium(60),
  group('box_list', { width: 630, height: 872 - PODIUM, centerX: 0, y: 60 + PODIUM }),
]);

import { part, popup, row } from '../../kit';

export default popup('app/view/tower/TowerVideoView', { title: 1080009, width: 700, height: 380 }, [
  row(
    { gap: 12, centerX: 0, y: 74 },
    [1, 2, 3].map(n => part('app/view/tower/VideoItem', `player${n}`)),
  ),
]);

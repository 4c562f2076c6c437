import { image, note, popup, row } from '../../kit';

export default popup('app/view/dungeon/DungeonMonsterView', { title: 1170022, width: 690, height: 300 }, [
  image({ src: 'res/assets/aimages/bg/enemies.png', centerX: 0, y: 56, width: 640, height: 176 }),
  row('box_monsters', { gap: 6, centerX: 0, y: 92 }),
  note({ text: '点击守卫查看详情', centerX: 0, y: 242 }),
]);

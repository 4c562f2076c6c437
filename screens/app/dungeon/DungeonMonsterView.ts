import { frame, note, popup, row } from '../../kit';

export default popup('app/view/dungeon/DungeonMonsterView', { title: 1170022, width: 690, height: 300 }, [
  frame('insetPaper', { left: 24, right: 24, y: 66, height: 156 }),
  row('box_monsters', { gap: 6, centerX: 0, y: 84 }),
  note({ text: '点击守卫查看详情', centerX: 0, y: 236 }),
]);

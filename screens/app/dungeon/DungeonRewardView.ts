import { list, note, popup } from '../../kit';

export default popup('app/view/dungeon/DungeonRewardView', { title: '目标奖励', width: 676, height: 830 }, [
  note({ text: '勾选“跳过战斗”后，战斗不计入次数', fontSize: 22, centerX: 0, y: 56 }),
  list('list', { cell: 'app/view/dungeon/DungeonRewardItem', gapY: 8, width: 615, centerX: 0, top: 98, bottom: 30 }),
]);

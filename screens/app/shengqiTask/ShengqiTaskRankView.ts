import { borderPage, rankingList } from '../../kit';

export default borderPage('app/view/shengqiTask/ShengqiTaskRankView', 940, [
  rankingList('ranking', { scoreTitle: '通关层数', width: 630, centerX: 0, top: 32, bottom: 32 }),
]);

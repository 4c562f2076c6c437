import { rankPage } from '../../kit';

export default rankPage('app/view/rank/HistoryRankView');

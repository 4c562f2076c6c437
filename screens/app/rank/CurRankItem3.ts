import { arenaRankRow } from '../../kit';

export { sample } from '../jjc/arena/v2/JJCArenaRankListItem2';

export default arenaRankRow('app/view/rank/JJCRankItem', 630);

import { countDialog } from '../../kit';
import { CARNIVAL_VIEWS } from '../../kit/carnival';

export default countDialog(`${CARNIVAL_VIEWS}CrazyShopBuyTips`);

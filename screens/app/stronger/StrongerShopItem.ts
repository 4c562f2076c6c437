import { answerRow } from '../../kit/stronger';

export default answerRow('app/view/stronger/StrongerShopItem');

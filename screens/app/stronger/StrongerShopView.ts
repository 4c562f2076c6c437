import { foldPage } from '../../kit/stronger';

export default foldPage('app/view/stronger/StrongerShopView');

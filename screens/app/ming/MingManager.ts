import { managerPage } from '../../kit/gear';

export default managerPage('app/view/ming/MingManager', 'app/view/ming/MingManagerListItem', 2000015);

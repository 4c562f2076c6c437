import { item, stillIcon } from '../../../kit';

export default item('app/view/activity/gifts/ActSelectListItem6254', { width: 121, height: 121, mouseEnabled: true }, [
  stillIcon('icon'),
]);

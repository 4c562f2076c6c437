import { item, part } from '../../kit';

export default item('app/view/fountain/FountainGoodItem', { width: 121, height: 121 }, [
  part('app/components/extend/ItemIcon', 'icon'),
]);

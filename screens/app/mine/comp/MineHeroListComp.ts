import { item, part, row } from '../../../kit';
import { MINE } from '../../../kit/mine';

export default item(`${MINE}comp/MineHeroListComp`, { width: 604, height: 116 }, [
  row(
    'box_slots',
    Array.from({ length: 6 }, () => part(`${MINE}comp/MineHeroIcon`)),
  ),
]);

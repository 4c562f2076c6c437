import { item } from '../../../../kit';
import { MINE } from '../../../../kit/mine';

export default item(`${MINE}comp/team/MineBarrageComp`, { width: 750, height: 220, mouseEnabled: false }, []);

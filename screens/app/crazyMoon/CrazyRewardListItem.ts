import { smallIconCell } from '../../kit/carnival';

export default smallIconCell('CrazyRewardListItem');

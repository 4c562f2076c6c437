import { smallIconCell } from '../../kit/carnival';

export default smallIconCell('CrazyMoonGetRewItem', { mouseEnabled: false });

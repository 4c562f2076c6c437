import { files } from '../files';
import { battle, idleFight, worldBoss } from '../scenes';

export default files('a__scene/', '.ls', {
  'battle/battle': battle,
  'battle/guaji': idleFight,
  'battle/boss': worldBoss,
});

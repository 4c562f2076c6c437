import { BATTLEFIELDS, sceneOfMap } from '#formats/battlefields';
import { BIOMES } from '../field/biomes';
import { files } from '../files';
import { battle, idleFight, worldBoss } from '../scenes';

export default files('a__scene/', '.ls', {
  ...Object.fromEntries(BATTLEFIELDS.map(name => [sceneOfMap(`${name}.jpg`), () => battle(BIOMES[name])])),
  'battle/guaji': idleFight,
  'battle/boss': worldBoss,
});

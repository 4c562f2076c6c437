import { BATTLEFIELDS, sceneOfMap, VENUES } from '#formats/battlefields';
import { BIOMES } from '../field/biomes';
import { VENUE_LOOKS } from '../field/venues';
import { modelFiles } from '../modelFiles';
import { battle, idleFight, venue, worldBoss } from '../scenes';

export default modelFiles('a__scene/', '.ls', {
  ...Object.fromEntries(BATTLEFIELDS.map(name => [sceneOfMap(`${name}.jpg`), () => battle(BIOMES[name])])),
  ...Object.fromEntries(VENUES.map(name => [sceneOfMap(`${name}.jpg`), () => venue(VENUE_LOOKS[name])])),
  'battle/guaji': idleFight,
  'battle/boss': worldBoss,
});

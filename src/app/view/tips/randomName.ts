import { SRandom } from '#app/utils/SRandom';
import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { settingMap } from '#core/config/setting';
import { ATools } from '#core/utils/ATools';
import { Setting } from '#enums/settings';

const WHOLE_NAME = 0;
const PARTS = [1, 2, 3];

/** A random name: a whole one, or one made of three parts. */
export function randomName(seed = ATools.getTimer()): string {
  const random = new SRandom(seed);
  const draw = (type: number): string => {
    const ids = ConfigUtils.getPkeyList('PlayerNameCfg', type);
    return C.PlayerNameCfg[ids[Math.floor(random.next() * ids.length)]]?.con ?? '';
  };
  const share = (settingMap(Setting.WholeNameRate)[1] ?? 0) / 100;
  return random.random(100) < share ? draw(WHOLE_NAME) : PARTS.map(draw).join('');
}

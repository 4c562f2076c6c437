import { ROSTER } from '../../heroes/roster';
import { SKINS } from '../../heroes/skins';
import { EXTRAS } from '../hero/extras';
import { hero } from '../hero/hero';
import { modelFiles } from '../modelFiles';

const skins = Object.fromEntries(
  SKINS.map(({ hero: place, look }, i) => {
    const own = ROSTER[place - 1];
    return [
      `skin${i + 1}`,
      () => hero({ ...own, look: { ...own.look, ...look } }, EXTRAS[`h${String(place).padStart(2, '0')}`]),
    ];
  }),
);

export default modelFiles('hero/', '.lh', skins);

import { SKINS } from '../../heroes/guises';
import { ROSTER } from '../../heroes/roster';
import { files } from '../files';
import { EXTRAS } from '../hero/extras';
import { hero } from '../hero/hero';

const skins = Object.fromEntries(
  SKINS.map(({ hero: place, look }, i) => {
    const own = ROSTER[place - 1];
    const extras = { ...EXTRAS[`h${String(place).padStart(2, '0')}`], cloth: look.colour };
    return [`skin${i + 1}`, () => hero({ ...own, look: { ...own.look, ...look } }, extras)];
  }),
);

export default files('hero/', '.lh', skins);

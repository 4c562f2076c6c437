import { APPRENTICES } from '../../heroes/apprentices';
import { ROSTER } from '../../heroes/roster';
import { EXTRAS } from '../hero/extras';
import { hero } from '../hero/hero';
import { modelFiles } from '../modelFiles';

const heroes = Object.fromEntries(
  ROSTER.map((row, i) => {
    const id = `h${String(i + 1).padStart(2, '0')}`;
    return [id, () => hero(row, EXTRAS[id])];
  }),
);

const apprentices = Object.fromEntries(APPRENTICES.map(row => [`apprentice${row.camp}`, () => hero(row)]));

export default modelFiles('hero/', '.lh', { ...heroes, ...apprentices });

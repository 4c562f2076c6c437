import { BOSSES } from '../beasts/bosses';
import { modelFiles } from '../modelFiles';

export default modelFiles('hero/', '.lh', BOSSES);

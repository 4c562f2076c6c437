import { BEASTS } from '../beasts/beasts';
import { modelFiles } from '../modelFiles';

export default modelFiles('hero/', '.lh', BEASTS);

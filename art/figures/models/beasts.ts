import { BEASTS } from '../beasts/beasts';
import { files } from '../files';

export default files('hero/', '.lh', BEASTS);

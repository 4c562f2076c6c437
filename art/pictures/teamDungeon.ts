import { sheet } from '../draw/svg';
import { CRYPT, crypt } from '../teamDungeon/crypt';
import type { Picture } from './pictures';

export default (): Picture[] => [
  { address: 'res/assets/aimages/bg/teamCopy_bg.jpg', svg: sheet(CRYPT.width, CRYPT.height, crypt()), scale: 1 },
];

import { sheet } from '../draw/svg';
import { writingDesk } from '../mail/letters';
import type { Picture } from './pictures';

export default (): Picture[] => [
  { address: 'res/assets/aimages/mail/desk.png', svg: sheet(658, 430, writingDesk()), scale: 1.25 },
];

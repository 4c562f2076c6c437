import { FIRESIDE, fireside } from '../chat/fireside';
import { type Picture, picture } from './pictures';

export default (): Picture[] => [picture('aimages/chat/fireside.png', FIRESIDE, fireside(), 1.25)];

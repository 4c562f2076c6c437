import { CRYPT, crypt } from '../teamDungeon/crypt';
import { SPOILS, spoils } from '../teamDungeon/spoils';
import { type Picture, picture, pictureWithMargin } from './pictures';

export default (): Picture[] => [
  picture('aimages/bg/teamCopy_bg.jpg', CRYPT, crypt()),
  pictureWithMargin('aimages/bg/teamCopy_spoils.png', SPOILS, spoils()),
];

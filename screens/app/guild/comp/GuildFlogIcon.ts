import { flagScene } from '../../../kit';

export default flagScene('GuildFlogIcon', 72, 84);

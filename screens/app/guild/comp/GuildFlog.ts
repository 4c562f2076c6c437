import { flagScene } from '../../../kit';

export default flagScene('GuildFlog', 120, 140);

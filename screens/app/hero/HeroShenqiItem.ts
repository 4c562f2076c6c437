import { gearSlot } from '../../kit/gear';

export default gearSlot('HeroShenqiItem');

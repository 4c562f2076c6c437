import { BOSS_CARD, bossCard, colossusRising, crater, DIFFICULTIES, STAGE } from '../worldBoss/scenery';
import { type Picture, picture } from './pictures';

export default (): Picture[] => [
  picture('aimages/bg/worldBoss_bg.jpg', STAGE, colossusRising()),
  picture('aimages/battle/crossboss_3d_1.jpg', STAGE, crater()),
  ...DIFFICULTIES.map(({ name, colour }) => picture(`worldBoss/card_${name}.png`, BOSS_CARD, bossCard(colour))),
];

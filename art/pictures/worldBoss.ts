import { sheet } from '../draw/svg';
import { BOSS_CARD, bossCard, colossusRising, crater, DIFFICULTIES, STAGE } from '../worldBoss/scenery';
import type { Picture } from './pictures';

export default (): Picture[] => [
  {
    address: 'res/assets/aimages/bg/worldBoss_bg.jpg',
    svg: sheet(STAGE.width, STAGE.height, colossusRising()),
    scale: 1,
  },
  {
    address: 'res/assets/aimages/battle/crossboss_3d_1.jpg',
    svg: sheet(STAGE.width, STAGE.height, crater()),
    scale: 1,
  },
  ...DIFFICULTIES.map(({ name, colour }) => ({
    address: `res/assets/worldBoss/card_${name}.png`,
    svg: sheet(BOSS_CARD.width, BOSS_CARD.height, bossCard(colour)),
    scale: 1,
  })),
];

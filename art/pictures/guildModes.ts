import { type Svg, sheet } from '../draw/svg';
import * as scenes from '../guild/modeScenes';
import type { Picture } from './pictures';

const backdrop = (file: string, art: Svg): Picture => ({
  address: `res/assets/${file}.jpg`,
  svg: sheet(scenes.WIDTH, scenes.HEIGHT, art),
  scale: 1,
});

const header = (name: string, width: number, height: number, draw: (w: number, h: number) => Svg): Picture => ({
  address: `res/assets/aimages/guild/${name}.png`,
  svg: sheet(width, height, scenes.header(width, height, draw(width, height))),
  scale: 1,
});

export default (): Picture[] => [
  backdrop('aimages/bg/guild_risk_bg', scenes.adventureRoad()),
  backdrop('aimages/bg/guild_battle_bg', scenes.battlefield()),
  backdrop('aimages/bg/guild_honour_bg', scenes.honourHall()),
  backdrop('aimages/bg/guild_task_bg', scenes.missionRing()),
  header('risk_header', 644, 190, scenes.adventureHeader),
  header('war_header', 624, 380, scenes.warHeader),
  header('explore_ground', 664, 846, scenes.huntGround),
  header('explore_sea', 664, 650, scenes.openSea),
];

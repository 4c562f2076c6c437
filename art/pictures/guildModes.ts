import type { Svg } from '../draw/svg';
import * as scenes from '../guild/modeScenes';
import { type Picture, picture } from './pictures';

const backdrop = (name: string, art: Svg): Picture =>
  picture(`aimages/bg/${name}.jpg`, { width: scenes.WIDTH, height: scenes.HEIGHT }, art);

const header = (name: string, width: number, height: number, draw: (w: number, h: number) => Svg): Picture =>
  picture(`aimages/guild/${name}.png`, { width, height }, scenes.header(width, height, draw(width, height)));

export default (): Picture[] => [
  backdrop('guild_risk_bg', scenes.adventureRoad()),
  backdrop('guild_battle_bg', scenes.battlefield()),
  backdrop('guild_honour_bg', scenes.honourHall()),
  backdrop('guild_task_bg', scenes.missionRing()),
  header('risk_header', 644, 190, scenes.adventureHeader),
  header('war_header', 624, 380, scenes.warHeader),
  header('war_truce', 600, 270, scenes.truce),
  header('explore_ground', 664, 846, scenes.huntGround),
  header('explore_sea', 664, 650, scenes.openSea),
];

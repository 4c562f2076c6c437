import { image, type Sample, sampleStandings, standingCell } from '../../../kit';

export default standingCell('battle/GuildMatchRankItem', [image('img_rise', { x: 424, y: 72, visible: false })]);

export const sample: Sample = {
  ...sampleStandings()[0],
  img_rise: { src: 'pack/guild/battle/battle_uplvflog1.png', visible: true },
};

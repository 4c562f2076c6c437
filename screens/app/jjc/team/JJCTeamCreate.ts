import { comButton, heading, input, popup } from '../../../kit';
import { TEAM } from '../../../kit/teamArena';

const FIELD = { x: 60, width: 440, height: 56 };

export default popup(`${TEAM}JJCTeamCreate`, { title: 1140005, width: 560, height: 450 }, [
  heading({ text: '队伍名称', x: 62, y: 66 }),
  input('input_name', { maxChars: 8, ...FIELD, y: 106 }),
  heading({ text: '要求的战斗力', x: 62, y: 186 }),
  input('input_power', { prompt: '0', digitsOnly: true, maxChars: 7, ...FIELD, y: 226 }),
  comButton('btn_create', { kind: 'ComBigButton', text: 5000040, state: 'yellow', centerX: 0, bottom: 44 }),
]);

import { comButton, popup } from '../../kit';

const CHANNEL = { kind: 'ComBigButton', state: 'blue', width: 280, centerX: 0 } as const;

export default popup('app/view/videoStudio/VideoStudioShareView', { title: 1400020, width: 440, height: 310 }, [
  comButton('btn_world', { text: 1400009, ...CHANNEL, y: 80 }),
  comButton('btn_guild', { text: 1400010, ...CHANNEL, y: 180 }),
]);

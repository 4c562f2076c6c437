import { item, rich } from '../../../kit';

export { sample } from './WarSpiritPrayLogItem';

export default item('app/view/warSpirit/pray/WarSpiritPrayRecord', { width: 560, height: 32, ground: 'paper' }, [
  rich('lbl_text', { fontSize: 22, color: 'text', y: 2, width: 560 }),
]);

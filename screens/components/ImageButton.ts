import { jewel, type Sample } from '../kit';

export default jewel('ImageButton', { ground: 'yellow', line: '#5d3600', cost: true });

export const sample: Sample = { text: '召唤一次' };

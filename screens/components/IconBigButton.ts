import { jewel, type Sample } from '../kit';

export default jewel('IconBigButton', { ground: 'yellowBig', line: '#5d3600', cost: true, big: true });

export const sample: Sample = { text: '召唤一次' };

import { jewel, type Sample } from '../kit';

export default jewel('ComButton', { ground: 'blue', line: '#052a61' });

export const sample: Sample = { text: '召唤一次' };

import { jewel, type Sample } from '../kit';

export default jewel('ComBigButton', { ground: 'blueBig', line: '#052a61', big: true });

export const sample: Sample = { text: '召唤一次' };

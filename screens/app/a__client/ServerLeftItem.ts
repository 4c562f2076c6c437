import { item, type Sample, tab } from '../../kit';

const faces = tab('nav', { on: 'img_sel', text: 'lbl_name' });

export default item('client/loading/view/ServerLeftItem', { width: 162, height: 75 }, faces);

export const sample: Sample = { lbl_name: '1021-1040服' };

import { frame, item, type Sample, titlePlate } from '../../kit';

export default item('app/components/pop/TipPopUpComp', { width: 600, height: 400, ground: 'paper' }, [
  frame('paper', { mouseEnabled: true }),
  titlePlate('m_LabelTitle', ''),
]);

export const sample: Sample = { title: '购买次数' };

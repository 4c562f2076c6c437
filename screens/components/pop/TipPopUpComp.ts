import { frame, image, item, label, type Sample } from '../../kit';

export default item('app/components/pop/TipPopUpComp', { width: 600, height: 400, ground: 'paper' }, [
  frame('paper', { mouseEnabled: true }),
  label('m_LabelTitle', { fontSize: 30, centerX: 0, top: 28 }),
  image({ src: 'pack/a__com_main/com_line.png', left: 40, right: 40, top: 74, height: 4 }),
]);

export const sample: Sample = { title: '购买次数' };

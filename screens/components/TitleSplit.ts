import { image, item, label, type Sample } from '../kit';

const line = { src: 'pack/a__com_main/com_line16.png', width: 124, height: 16, centerY: 0 };

export default item('app/components/pop/TitleSplit', { width: 560, height: 44 }, [
  image('img_lineL', { ...line, centerX: -100 }),
  image('img_lineR', { ...line, centerX: 100 }),
  label('lbl_title', { fontSize: 32, color: '#533926', centerX: 0, centerY: 0, visible: false }),
]);

export const sample: Sample = { setTextCon: '奖励预览' };

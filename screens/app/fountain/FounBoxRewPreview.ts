import { image, label, note, popup, type Sample } from '../../kit';

export default popup('app/view/fountain/FounBoxRewPreview', { title: '幸运宝箱', width: 560, height: 400 }, [
  image({ src: 'pack/fountain/box.png', width: 170, height: 170, centerX: 0, y: 66 }),
  label('lbl_tips', { fontSize: 26, centerX: 0, y: 254 }),
  note({ text: '每次普通许愿都会增加进度，箱中有高级幸运币和钻石', centerX: 0, y: 306 }),
]);

export const sample: Sample = { lbl_tips: '宝箱进度达到100后可以打开' };

import { frame, image, item, label, type Sample, script } from '../kit';

export default item('app/components/extend/ItemCost', { width: 150, height: 44 }, [
  frame('counter', 'm_pBg'),
  image('m_pIcon', { x: 10, width: 40, height: 40, centerY: 0, scripts: [script('core/script/SItemIconTips')] }),
  label('m_pNum', { x: 56, color: 'gold', centerY: 0 }),
]);

export const sample: Sample = { setItemJSON: { attr: 6, id: 0, num: 150000 } };

import { item, label, sprite } from '../../kit';

export default item('app/view/hero/preview/HeroAttrItem', { width: 400, height: 30 }, [
  label('lbl_title', { fontSize: 25, color: '#ffffff', centerY: 0 }),
  label('lbl_value', { fontSize: 25, color: '#5dd035', right: 0, centerY: 0 }),
  sprite('black', { left: 0, right: 0, y: 34, height: 2, alpha: 0.5 }),
]);

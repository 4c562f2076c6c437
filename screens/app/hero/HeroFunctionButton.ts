import { column, item, sprite } from '../../kit';

export default item('app/view/hero/HeroFunctionButtonView', { width: 80, height: 400 }, [
  sprite('help', 'btn_help', { centerX: 0 }),
  column('box_btn', { centerX: 0, y: 60 }),
]);

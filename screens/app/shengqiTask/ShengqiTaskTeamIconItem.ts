import { image, item, type Sample } from '../../kit';

export default item('app/view/shengqiTask/ShengqiTaskTeamIconItem', { width: 60, height: 60, mouseEnabled: true }, [
  image('img_selected', { src: 'pack/superTask/chosen.png', width: 60, height: 60, visible: false }),
  image('img_icon', { src: 'pack/heroType/type_all.png', width: 48, height: 48, x: 6, y: 6 }),
]);

export const sample: Sample = { img_selected: { visible: true } };

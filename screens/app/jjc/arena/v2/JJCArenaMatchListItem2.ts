import { arenaPlayer, arenaPoints, comButton, frame, item, type Sample } from '../../../../kit';

export default item('app/view/jjc/arena/JJCArenaMatchListItemView2', { width: 630, height: 104, ground: 'paper' }, [
  frame('row'),
  ...arenaPlayer(18),
  arenaPoints({ right: 216 }),
  comButton('btn_fight', {
    kind: 'IconButton',
    text: 1100016,
    state: 'yellow_small',
    width: 180,
    right: 16,
    centerY: 0,
  }),
]);

export const sample: Sample = { lbl_name: '芝士就是力量', lbl_power: '386.24万', lbl_point: '1986' };

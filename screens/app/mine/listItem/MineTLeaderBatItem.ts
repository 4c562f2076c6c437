import { frame, item, label, list, row } from '../../../kit';
import { MINE, minePicture } from '../../../kit/mine';
import { headOf } from '../../../kit/teamCopy';

const SCALE = 0.82;

export default item(`${MINE}listItem/MineTLeaderBatItem`, { width: 666, height: 160, ground: 'paper' }, [
  frame('row'),
  headOf('com_head', 40, { x: 18, y: 7 }),
  row({ x: 66, y: 10 }, [
    label('lbl_name', { fontSize: 22 }),
    minePicture('team_mark_2', 'img_mark', { width: 64, height: 30 }),
  ]),
  list('list_heroes', {
    cell: `${MINE}listItem/MineTLeaderHeroItem`,
    direction: 'horizontal',
    rows: 1,
    gapX: 9,
    x: 17,
    y: 50,
    width: 772,
    height: 121,
    scaleX: SCALE,
    scaleY: SCALE,
    headroom: 6,
  }),
]);

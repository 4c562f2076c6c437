import { frame, group, image, item, itemRed, label, part, row, type Sample, swords } from '../../../kit';
import { ATHLETE, CROSS, PICTURES } from '../../../kit/crossArena';

export default item(`${CROSS}JJCCrossPlayerView`, { width: 216, height: 88, ground: 'night' }, [
  frame('rowNight'),
  image('img_empty', { src: `${PICTURES}vacant.png`, width: 60, height: 60, centerX: 0, centerY: 0, visible: false }),
  group('box_player', { width: 216, height: 88 }, [
    part('app/components/extend/HeadComp', 'head', { x: 8, y: 12, scaleX: 0.52, scaleY: 0.52 }),
    label('lbl_name', { fontSize: 20, x: 78, y: 7 }),
    label('lbl_server', { fontSize: 18, color: '#9fd0ff', x: 78, y: 33 }),
    row({ gap: 2, x: 76, y: 56 }, [swords(22), label('lbl_power', { fontSize: 19, color: 'gold' })]),
    itemRed({ right: -4, top: -6 }),
  ]),
]);

export const sample: Sample = ATHLETE;

import { label, list, popup, type Sample } from '../../kit';
import { sample as entry } from './VideoStudioListItem';

export default popup('app/view/videoStudio/VideoStudioMyVideoView', { title: 1400007, width: 700, height: 1130 }, [
  list('list', {
    cell: 'app/view/videoStudio/VideoStudioListItemView',
    emptyText: '什么都没有',
    emptyKind: 'records',
    gapY: 6,
    x: 30,
    width: 640,
    top: 56,
    bottom: 84,
  }),
  label('lbl_note', { fontSize: 22, x: 44, bottom: 38 }),
  label('lbl_likes', { fontSize: 22, right: 44, bottom: 38 }),
]);

export const sample: Sample = { lbl_note: '最近的战斗录像最多保留7天', lbl_likes: '今日可点赞：3/3', list: [entry] };

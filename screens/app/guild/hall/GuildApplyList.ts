import { list, popup } from '../../../kit';

export default popup('app/view/guild/hall/GuildApplyList', { title: '公会申请', width: 690, height: 720 }, [
  list('list', {
    cell: 'app/view/guild/hall/GuildApplyItem',
    centerX: 0,
    top: 60,
    bottom: 32,
    width: 630,
    gapY: 6,
    emptyText: '暂时没有人申请，去发一条招募吧',
    emptyKind: 'people',
  }),
]);

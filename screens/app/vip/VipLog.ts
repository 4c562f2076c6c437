import { frame, label, list, popup, type Sample } from '../../kit';
import { COLUMNS, sample as entry } from './VipLogItem';

const head = (text: string, centerX: number) => label({ text, fontSize: 22, color: 'gold', centerX, centerY: 0 });

export default popup('app/view/vip/VipLog', { title: 'VIP经验记录', width: 670, height: 700 }, [
  frame('insetPaper', { width: 610, height: 44, centerX: 0, top: 56 }, [
    head('时间', COLUMNS.time),
    head('变化', COLUMNS.change),
    head('变化后', COLUMNS.after),
    head('来源', COLUMNS.source),
  ]),
  list('list_log', {
    cell: 'app/view/vip/VipLogItem',
    gapY: 16,
    width: 600,
    centerX: 0,
    top: 116,
    bottom: 40,
    emptyText: '还没有记录',
    emptyKind: 'records',
  }),
]);

export const sample: Sample = { list_log: [entry, entry] };

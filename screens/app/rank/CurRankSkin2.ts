import { frame, image, item, label, list, type Sample } from '../../kit';
import { sample as team } from './CurRankItem2';

const title = (text: string, x: number) =>
  label({ text, fontSize: 22, color: '#fff0cf', align: 'center', width: 100, x: x - 50, centerY: 0 });
const OWN = { fontSize: 25, centerY: 0 } as const;

export default item('app/view/rank/TeamCopyRankView', { width: 630, height: 872, ground: 'paper' }, [
  image({ src: 'pack/a__com_ui/table_head.png', slice: '12,12,12,12', left: 0, right: 0, height: 40 }, [
    title('排名', 56),
    title('队伍', 316),
    title('关卡', 572),
  ]),
  list('list', {
    cell: 'app/view/rank/TeamCopyRankItem',
    gapY: 6,
    emptyText: 1140051,
    emptyKind: 'ranks',
    left: 0,
    right: 0,
    top: 48,
    bottom: 56,
  }),
  frame('insetPaper', { left: 0, right: 0, bottom: 0, height: 50 }, [
    label('lbl_own', { ...OWN, left: 40 }),
    label('lbl_copy', { ...OWN, right: 40 }),
  ]),
]);

export const sample: Sample = { list: [team], lbl_own: '我的排名：12', lbl_copy: '最高关卡：20' };

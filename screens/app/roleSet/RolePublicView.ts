import { frame, item, rich, type Sample, scroll } from '../../kit';

const text = { width: 580, fontSize: 24, color: 'note', leading: 12 } as const;

export default item('app/view/roleSet/RolePublicView', { width: 690, height: 700, ground: 'paper' }, [
  frame('paper', { mouseEnabled: true }),
  scroll('panel', { left: 52, right: 44, top: 52, bottom: 40 }, [rich('lbl_text', text)]),
]);

export const sample: Sample = { lbl_text: '<color=6c3a2a>亲爱的旅人：</color>\n　　欢迎来到羽沼！沼地的灯又亮了。' };

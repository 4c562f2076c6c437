import { FILL, frame, group, item, part, rich, type Sample, scroll } from '../kit';

const text = { color: '#5da2f5', width: 545, fontSize: 22, lineHeight: 25, leading: 16 } as const;

export default item('app/components/pop/GameRulesView', { width: 640, height: 700, ground: 'paper' }, [
  group('box_main', { width: 640, height: 700 }, [
    part('app/components/pop/TipPopUpComp', 'm_tipcom', FILL),
    frame('inset', { left: 26, right: 26, top: 44, bottom: 26 }),
    scroll('m_panel', { left: 48, right: 40, top: 60, bottom: 38 }, [rich('lbl_rules', text)]),
  ]),
]);

export const sample: Sample = { viewInfo: { data: { title: 1850002, content: 1850003 } } };

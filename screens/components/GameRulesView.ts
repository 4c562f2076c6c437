import { FILL, group, item, part, rich, type Sample, scroll } from '../kit';

const text = { width: 545, fontSize: 22, lineHeight: 25, leading: 16 };

export default item('app/components/pop/GameRulesView', { width: 640, height: 700, ground: 'paper' }, [
  group('box_main', { width: 640, height: 700 }, [
    part('app/components/pop/TipPopUpComp', 'm_tipcom', FILL),
    scroll('m_panel', { left: 48, right: 40, top: 56, bottom: 36 }, [rich('lbl_rules', text)]),
  ]),
]);

export const sample: Sample = { viewInfo: { data: { title: 1850002, content: 1850003 } } };

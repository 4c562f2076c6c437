import { column, image, item, label, note, part, type Sample } from '../../kit';

// Attributions that the licences require.
const ICONS = 'Icons by Lorc, Delapouite and contributors, https://game-icons.net, CC BY 3.0, recoloured and shaded.';
const LETTERING = 'Lettering: Noto Sans CJK and Noto Serif CJK, SIL Open Font License 1.1.';

const thanks = (text: string) => label({ text, fontSize: 24, wrap: true, width: 520, align: 'center', leading: 10 });

export default item('app/view/roleSet/RoleCreditsView', { width: 640, height: 470, ground: 'paper' }, [
  part('app/components/pop/PopUpComp', 'popUp', { left: 0, right: 0, top: 0, bottom: 0 }),
  column({ centerX: 0, y: 70, gap: 26, align: 'center' }, [
    note({ text: '感谢他们，让羽沼有了模样', fontSize: 24 }),
    thanks(ICONS),
    image({ src: 'pack/a__com_main/com_line16.png', width: 124, height: 16 }),
    thanks(LETTERING),
  ]),
]);

export const sample: Sample = { popUp: { title: '制作鸣谢', showClose: null } };

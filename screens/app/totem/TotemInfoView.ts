import { caption, column, frame, heading, image, label, part, popup, rich, row } from '../../kit';

const WIDTH = 540;

export default popup('app/view/totem/TotemInfoView', { title: '图腾详情', width: 620, height: 700 }, [
  column('box_content', { x: 40, y: 66, gap: 14, align: 'start' }, [
    row({ gap: 20 }, [part('app/components/extend/TotemIcon', 'icon'), caption('lbl_name', { fontSize: 32 })]),
    heading({ text: 3000406, color: 'orange' }),
    row({ gap: 16, align: 'start' }, [
      image('img_skill', { width: 90, height: 90 }),
      column({ gap: 6, align: 'start' }, [label('lbl_skill'), rich('lbl_des', { width: WIDTH - 106, fontSize: 22 })]),
    ]),
    heading({ text: 3000407, color: 'orange' }),
    frame('inset', { width: WIDTH, height: 170 }, [
      column(
        'box_passives',
        { x: 16, centerY: 0, gap: 10, align: 'start' },
        [1, 2, 3, 4].map(() => label({ fontSize: 21, maxWidth: WIDTH - 32 })),
      ),
    ]),
  ]),
]);

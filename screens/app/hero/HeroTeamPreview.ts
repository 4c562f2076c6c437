import { column, image, label, type Part, popup, row } from '../../kit';

const entry = (_: unknown, i: number): Part =>
  column({ align: 'center' }, [
    image({ src: `pack/heroType/heroType_${i + 1}.png`, width: 72, height: 72 }),
    label({ text: 6007012 + i }),
  ]);

export default popup('app/view/hero/preview/HeroTeamPreview', { title: 2000010, height: 240 }, [
  row({ gap: 24, centerX: 0, y: 76 }, Array.from({ length: 6 }, entry)),
]);

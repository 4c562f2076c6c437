import { group, row } from './boxes';
import { type Part, type Place, part } from './node';
import { image } from './pictures';

/** The four stars that show a totem's stage. */
export const stageStars = (name: string, place: Place = {}): Part =>
  row(
    name,
    { gap: 2, ...place },
    [1, 2, 3, 4].map(() => image({ src: 'pack/totem/totem_q1.png', width: 40, height: 40 })),
  );

export const totemCost = (place: Place): Part => part('app/view/totem/TotemCost', 'com_cost', place);

export const previewButton = (): Part =>
  group('btn_preview', { width: 60, height: 64, right: 28, y: 22, mouseEnabled: true, pressed: true }, [
    image({ src: 'pack/hero/hero_look.png', width: 60, height: 64 }),
  ]);

import { group } from './boxes';
import { bar } from './controls';
import type { Part, Place } from './node';

/** Small health and energy bars, for a hero who does not start at full strength. */
export const strengthBars = (place: Place): Part =>
  group('box_bars', { width: 116, height: 24, visible: false, ...place }, [
    bar('bar_hp', { fill: 'img_hp', color: 'green', width: 116, y: 0, scaleY: 0.5 }),
    bar('bar_energy', { fill: 'img_energy', color: 'blue', width: 116, y: 12, scaleY: 0.5 }),
  ]);

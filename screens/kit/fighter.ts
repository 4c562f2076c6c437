import { group } from './boxes';
import type { Part, Place } from './node';
import { frame } from './pictures';
import { goldCaption } from './texts';

const thinBar = (name: string, fill: string, kind: 'barGreen' | 'barBlue', y: number): Part =>
  frame('thinBar', name, { width: 116, height: 12, y }, [frame(kind, fill, { x: 2, y: 2, width: 112, height: 8 })]);

/** On a hero that a friend has lent. */
export const assistMark = (): Part =>
  goldCaption('lbl_help', { text: '援助', fontSize: 20, x: 6, y: 66, visible: false });

/** Small health and energy bars, for a hero who does not start at full strength. */
export const strengthBars = (place: Place): Part =>
  group('box_bars', { width: 116, height: 24, visible: false, ...place }, [
    thinBar('bar_hp', 'img_hp', 'barGreen', 0),
    thinBar('bar_energy', 'img_energy', 'barBlue', 12),
  ]);

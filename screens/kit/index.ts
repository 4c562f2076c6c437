export { type BoxOptions, column, group, type ListOptions, list, panel, row, scroll, spacer } from './boxes';
export {
  type ButtonOptions,
  bar,
  button,
  checkBox,
  type InputOptions,
  input,
  stepper,
  tab,
  toggle,
} from './controls';
export { type Part, part, script } from './node';
export { frame, image, mask, type PictureOptions, sprite } from './pictures';
export type { Sample } from './sample';
export { caption, heading, label, note, rich, type TextOptions } from './texts';
export { item, type PopupOptions, page, popup, titlePlate, view } from './windows';

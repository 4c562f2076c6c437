import { PopEnum } from '#enums/view';
import type { AView } from '../base/AView';

/** Modes that fill the screen and hide the main menu. */
export const isFull = (mode: PopEnum): boolean => mode === PopEnum.Full || mode === PopEnum.FullNoTop;
/** Modes that leave the view beneath them visible. */
export const isLight = (mode: PopEnum): boolean =>
  mode === PopEnum.Small || mode === PopEnum.Tips || mode === PopEnum.FullTips;
export const modeOf = (view: AView): PopEnum => view.viewInfo?.popType ?? PopEnum.Comm;
/** Whether a view of this mode hides the one right beneath it. */
export const hides = (mode: PopEnum, below: AView): boolean =>
  modeOf(below) === PopEnum.Full ? mode === PopEnum.Full : !isLight(mode);
export const insists = (view: AView): boolean => view.viewInfo?.insists ?? false;

export * from './activity';
export * from './activityKinds';
export * from './arena';
export {
  type BoxOptions,
  column,
  emptyNotice,
  group,
  type ListOptions,
  list,
  panel,
  row,
  scroll,
  spacer,
} from './boxes';
export * from './companions';
export { type ComButtonOptions, comButton, jewel } from './components';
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
export { countDialog, countDialogWithoutIcon } from './count';
export { infoDialog } from './dialog';
export * from './draws';
export * from './fountain';
export * from './friends';
export * from './guild';
export * from './guildModes';
export { itemCell, itemRed, redDot, redPoint, starRow } from './items';
export { FILL, type Part, type Parts, type Place, part, script } from './node';
export { offerButton, offerPage, strikeThrough } from './offers';
export { backdrop, COVERS, extendedHeader, frame, image, mask, type PictureOptions, SCENERY, sprite } from './pictures';
export * from './playerCard';
export * from './rankings';
export { rewardWindow, ribbonGround } from './reward';
export { SAMPLE_REWARDS, type Sample } from './sample';
export { claimButton, countdown, paperFilter, rankingList, rewardRow, rewardTierList } from './shared';
export { foot, hint, pages, popupTabs, tabList } from './tabs';
export * from './tasks';
export * from './temple';
export {
  CLOSE_HINT,
  caption,
  type DigitsOptions,
  digits,
  goldCaption,
  heading,
  label,
  note,
  rich,
  type TextOptions,
  twoLines,
} from './texts';
export { type TipsCardOptions, tipsCard } from './tips';
export * from './towers';
export * from './trials';
export {
  belowTabs,
  closeHint,
  fixedPage,
  item,
  type PopupOptions,
  page,
  popup,
  startPopup,
  titlePlate,
  view,
} from './windows';

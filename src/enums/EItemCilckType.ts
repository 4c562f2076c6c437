/** What a tap on an item icon does. */
export enum EItemCilckType {
  None = 0,
  /** Opens the item's tips. */
  Click = 1,
}

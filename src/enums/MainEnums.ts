/** The buttons of the main menu. */
export enum MainBtnType {
  City = 0,
  Hero = 1,
  Battle = 2,
  Bag = 3,
  Faction = 4,
}

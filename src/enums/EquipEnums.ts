/** Where the tips of a piece of equipment were opened: it decides their buttons. */
export enum EClkSource {
  Common = 0,
  Bag = 1,
  Hero = 2,
  HeroEquipSelect = 3,
  Fountain = 4,
  Shop = 5,
  DungeoShop = 6,
  Lottery = 7,
  Act6210 = 8,
  Act6018 = 9,
  WarSpirit = 10,
}

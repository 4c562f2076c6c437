/** Where the tips of an artifact were opened: it decides their buttons. */
export enum SClkSource {
  Common = 0,
  Bag = 1,
  Hero = 2,
  ShenqiSelect = 3,
  ShenqiUpgrade = 4,
  Fountain = 5,
  Shop = 6,
  DungeoShop = 7,
  Lottery = 8,
  Act6210 = 9,
  Act6018 = 10,
  WarSpirit = 11,
}

/** Where the tips of a prop were opened: it decides their buttons. */
export enum PClkSource {
  Common = 0,
  Bag = 1,
  Fountain = 2,
  Shop = 3,
  /** A prop that another player sent. */
  GetProp = 4,
  SendView = 5,
  XuanShang = 6,
  DungeoShop = 7,
  QiriTarget = 8,
  Lottery = 9,
  Act6210 = 10,
  Act6018 = 11,
  WarSpirit = 12,
}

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

/** What a prop is for. */
export enum PropType {
  Normal = 1,
  CommonGift = 2,
  AutoOpenGift = 3,
  /** The player chooses one of its contents. */
  SelectGift = 4,
  PayGift = 5,
  Coupon = 6,
  RechargeCard = 8,
  TotemPreview = 9,
  HeroPiece = 10,
  HeroPieceGift = 11,
  SkinPiece = 12,
  SkinPieceGift = 13,
  ShenqiPiece = 14,
  ShenqiPieceGift = 15,
  RiskItem = 20,
  SpIconItem = 21,
  SkinPieceAll = 22,
  HeadFrame = 23,
  GuaJi = 24,
}

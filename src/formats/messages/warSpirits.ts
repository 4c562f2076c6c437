/** War spirit pieces, their exchange shop, the trial and the prayer. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { Data, RoleBase } from './shared';

export const WarSpiritInfo = record('WarSpiritInfo', {
  id: [1, 'int64'],
  /** Its row in the table. */
  tid: [2, 'int32'],
  baptize: [3, 'int32'],
  /** A hero wears it. */
  use: [4, 'bool'],
  extraAttr: [5, Data, 'list'],
  restitution: [6, 'int32'],
});
export type WarSpiritInfo = Shape<typeof WarSpiritInfo>;

/** A random attribute to keep: the material piece, and the attribute's row. */
export const Data11 = record('Data11', { id: [1, 'int64'], value: [2, 'int32'] });
export type Data11 = Shape<typeof Data11>;

export const MsgExchangeGoods = record('MsgExchangeGoods', { id: [1, 'int32'], surBuyNum: [2, 'int32'] });
export type MsgExchangeGoods = Shape<typeof MsgExchangeGoods>;

/** `star` lists the star conditions that were met. */
export const MsgSpiritPagodaLevelStar = record('MsgSpiritPagodaLevelStar', {
  level: [1, 'int32'],
  star: [2, 'int32', 'list'],
});
export type MsgSpiritPagodaLevelStar = Shape<typeof MsgSpiritPagodaLevelStar>;

const MsgSpiritPagodaRank = record('MsgSpiritPagodaRank', {
  ranking: [1, 'int32'],
  level: [2, 'int32'],
  roleBase: [3, RoleBase],
});

export const MsgWinningRecord = record('MsgWinningRecord', { name: [1, 'string'], rewId: [2, 'int32'] });
export type MsgWinningRecord = Shape<typeof MsgWinningRecord>;

const PIECE = { id: [1, 'int64'] } as const;
const BAPTISM = { ...PIECE, lockAttrId: [2, 'int32', 'list'] } as const;
const UNSAVED_ROLL = { ...PIECE, extraAttr: [5, Data, 'list'] } as const;

const warSpirits = messages({
  [ProtoDef.onWarSpiritPackageReq_1362001]: {
    request: {},
    response: { warSpirit: [1, WarSpiritInfo, 'list'], isEnd: [2, 'bool'] },
  },
  [ProtoDef.onUpdateWarSpiritResp_1362004]: { response: { warSpirit: [1, WarSpiritInfo, 'list'] } },
  [ProtoDef.onGetWarSpiritResp_1362005]: { response: { warSpirit: [1, WarSpiritInfo, 'list'] } },
  [ProtoDef.onCostWarSpiritResp_1362006]: { response: { warSpirit: [1, WarSpiritInfo, 'list'] } },
  [ProtoDef.onWarSpiritBaptizeReq_1362007]: { request: BAPTISM, response: UNSAVED_ROLL },
  [ProtoDef.onWarSpiritComposeReq_1362008]: {
    request: { tid: [1, 'int32'], costIds: [2, 'int64', 'list'], selects: [3, Data11, 'list'] },
    response: {},
  },
  [ProtoDef.onWarSpiritResolveReq_1362009]: { request: { costIds: [1, 'int64', 'list'] }, response: {} },
  [ProtoDef.onWarSpiritBaptizeUpdReq_1362010]: { request: BAPTISM, response: {} },
  [ProtoDef.onWarSpiritUseReq_1362011]: {
    request: { ...PIECE, heroid: [2, 'int64'], isUse: [3, 'bool'] },
    response: { isUse: [3, 'bool'] },
  },
  [ProtoDef.onWarSpiritUseAllReq_1362012]: {
    request: { id: [1, 'int64', 'list'], heroid: [2, 'int64'] },
    response: {},
  },
  [ProtoDef.onWarSpiritDisboardAllReq_1362013]: { request: {}, response: {} },
  [ProtoDef.onWarSpiritBaptizeQueryReq_1362014]: { request: PIECE, response: UNSAVED_ROLL },
  [ProtoDef.onWarSpiritBaptizeSaveReq_1362015]: { request: PIECE, response: PIECE },

  [ProtoDef.onExchangeDataReq_1334000]: {
    request: { tab: [1, 'int32'] },
    response: { tab: [1, 'int32'], msgExchangeGoods: [2, MsgExchangeGoods, 'list'] },
  },
  [ProtoDef.onExchangeGoodsReq_1334001]: {
    request: { id: [1, 'int32'], num: [2, 'int32'] },
    response: { msgExchangeGoods: [1, MsgExchangeGoods, 'optional'] },
  },

  [ProtoDef.onWarSpiritRiskData]: {
    request: {},
    response: {
      level: [1, 'int32'],
      surplusBattleNum: [2, 'int32'],
      buyNum: [3, 'int32'],
      msgSpiritPagodaLevelStar: [4, MsgSpiritPagodaLevelStar, 'list'],
      starRew: [5, 'int32', 'list'],
    },
  },
  [ProtoDef.onWarSpiritRiskFight]: {
    request: { level: [1, 'int32'] },
    response: {
      level: [1, 'int32'],
      surplusBattleNum: [2, 'int32'],
      msgSpiritPagodaLevelStar: [3, MsgSpiritPagodaLevelStar],
    },
  },
  [ProtoDef.onWarSpiritRiskSweep]: { request: { level: [1, 'int32'] }, response: { surplusBattleNum: [1, 'int32'] } },
  [ProtoDef.onWarSpiritRiskBuy]: { request: {}, response: { surplusBattleNum: [1, 'int32'], buyNum: [2, 'int32'] } },
  [ProtoDef.onWarSpiritRiskStarRew]: { request: { id: [1, 'int32'] }, response: { id: [1, 'int32'] } },
  [ProtoDef.onWarSpiritRiskRank]: { request: {}, response: { msgSpiritPagodaRank: [1, MsgSpiritPagodaRank, 'list'] } },

  [ProtoDef.onWarSpiritPrayData]: {
    request: {},
    response: {
      totalLuckNum: [1, 'int32'],
      surplusLuckNum: [2, 'int32'],
      recJewelBox: [3, 'int32', 'list'],
      msgWinningRecord: [4, MsgWinningRecord, 'list'],
      floorsNum: [5, 'int32'],
      luckDrawList: [6, 'int32', 'list'],
    },
  },
  [ProtoDef.onWarSpiritPray]: {
    request: { type: [1, 'int32'] },
    response: {
      totalLuckNum: [1, 'int32'],
      surplusLuckNum: [2, 'int32'],
      floorsNum: [3, 'int32'],
      luckDrawList: [4, 'int32', 'list'],
    },
  },
  [ProtoDef.onWarSpiritPrayBox]: {
    request: { temId: [1, 'int32'] },
    response: { surplusLuckNum: [1, 'int32'], recJewelBox: [2, 'int32', 'list'] },
  },
  [ProtoDef.onWarSpiritPrayLogUpdate]: { response: { msgWinningRecord: [1, MsgWinningRecord, 'list'] } },
});
export default warSpirits;

declare module '../messages' {
  interface Messages extends Described<typeof warSpirits> {}
}

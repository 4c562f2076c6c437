import { ActivityRedPoint } from '#app/data/ActivityRedPoint';
import type { Openings } from '.';

const page = (activityId: number) => () => ({ activityId, activityNum: 1, funcType: 0, popPanel: false });

/** A pop-up of a row opens on the page of its activity. */
const row = (activityId: number, id: number) => () => {
  ActivityRedPoint.addKnownState(activityId);
  return id;
};

export default {
  ActivityShopView: page(6011001),
  ActivityView6011_2: page(6011002),
  ExchangeActivityView: page(6010001),
  Act6018: page(6018001),
  GrayDwarfView: page(6202001),
  SanctuaryMainView: page(6012001),
  ActView6210: page(6210001),
  Act6222: page(6222001),
  Act6223: page(6223001),
  LotteryView: page(6209001),
  ActShop6018: () => ({ actId: 6018001 }),
  ActShop6210: () => ({ actId: 6210001 }),
  ActRewardPreview6210: () => ({ actId: 6210001 }),
  ActMission6222: () => ({ actId: 6222001 }),
  ActMission6223: () => ({ actId: 6223001 }),
  ActSelect6223: () => ({ actId: 6223001, turn: 1 }),
  GrayDwarfSelectSuit: row(6202001, 103),
  SanctuaryExchange: row(6012001, 101),
  SanctuarySelectHero: () => ({ needInfo: { team: 1, job: 0, star: 5, num: 2 }, index: 0, selectIds: [] }),
} satisfies Openings;

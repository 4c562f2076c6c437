import { FountainData } from '#app/data/FountainData';
import { AModel } from '#core/base/Model';
import type { MessageNote } from '#core/net/ServiceBuilder';
import type { Observing } from '#core/observer/Observer';
import { R } from '#core/R';
import { SoundUtils } from '#core/utils/SoundUtils';
import type { LuckType, PoolType } from '#enums/fountain';
import { ProtoDef } from '#enums/ProtoDef';
import { SoundIds } from '#enums/sound';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies {
    [FountainModel.UpdatePoolData]: undefined;
    [FountainModel.UpdateLog]: undefined;
    [FountainModel.FounUpdateBox]: undefined;
    [FountainModel.FountainItemRef]: undefined;
    [FountainModel.ComFountainTurn]: number;
    [FountainModel.RareFountainTurn]: number;
  }
}

const GUARDED = [
  ProtoDef.onFountainTurn,
  ProtoDef.onItemBuy,
  ProtoDef.onFountainUpdateFree,
  ProtoDef.onFountainUpdatePay,
  ProtoDef.onFountainGetRew,
] as const;

/** Messages of the wishing pool. */
export class FountainModel extends AModel {
  static readonly UpdatePoolData = 'FM.UpdatePoolData' as const;
  static readonly UpdateLog = 'FM.UpdateLog' as const;
  static readonly FounUpdateBox = 'FM.FounUpdateBox' as const;
  static readonly FountainItemRef = 'FM.FountainItemRef' as const;
  // The result window posts these with a count, to draw again.
  static readonly ComFountainTurn = 'FM.ComFountainTurn' as const;
  static readonly RareFountainTurn = 'FM.RareFountainTurn' as const;

  static register(): void {
    FountainModel.addProto(
      ...GUARDED,
      ProtoDef.onGetFountainData,
      ProtoDef.onFountainLog,
      ProtoDef.onFountainTimesAdd,
      ProtoDef.onFountainRefresh,
    );
    for (const id of GUARDED) FountainModel.addGuard(id);
  }

  static getFountainData(): void {
    FountainModel.sendMsg(ProtoDef.onGetFountainData);
  }

  static fountainTurn(
    type: PoolType,
    luckType: LuckType,
    target: Observing,
    callback: (note: MessageNote<ProtoDef.onFountainTurn>) => void,
  ): void {
    FountainModel.sendMsg(ProtoDef.onFountainTurn, { type, luckType }, { callback, target });
  }

  static itemBuy(buyNum: number): void {
    FountainModel.sendMsg(ProtoDef.onItemBuy, { buyNum });
  }

  static fountainUpdateFree(type: PoolType): void {
    FountainModel.sendMsg(ProtoDef.onFountainUpdateFree, { type });
  }

  static fountainUpdatePay(type: PoolType): void {
    FountainModel.sendMsg(ProtoDef.onFountainUpdatePay, { type });
  }

  static addFreeRefTime(type: PoolType, target: Observing, callback: () => void): void {
    FountainModel.sendMsg(ProtoDef.onFountainTimesAdd, { type }, { callback, target });
  }

  static getBoxReward(): void {
    FountainModel.sendMsg(ProtoDef.onFountainGetRew);
  }

  static onGetFountainData(body: Reply<ProtoDef.onGetFountainData>): void {
    FountainData.setData(body);
    R.notifyView(FountainModel.UpdatePoolData);
  }

  static onFountainRefresh({ msgVowPool }: Reply<ProtoDef.onFountainRefresh>): void {
    FountainModel.onGetFountainData({ msgVowPool, msgLuckLog: [] });
  }

  static onFountainTurn(body: Reply<ProtoDef.onFountainTurn>): void {
    SoundUtils.play(SoundIds.Sound_1011);
    FountainData.updatePoolGoods(body);
  }

  static onItemBuy(): void {
    R.notifyView(FountainModel.FountainItemRef);
  }

  static onFountainUpdateFree({ msgVowPool }: Reply<ProtoDef.onFountainUpdateFree>): void {
    FountainData.updatePoolData(msgVowPool);
    SoundUtils.play(SoundIds.Sound_1010);
    R.notifyView(FountainModel.UpdatePoolData);
  }

  static onFountainUpdatePay(body: Reply<ProtoDef.onFountainUpdatePay>): void {
    FountainModel.onFountainUpdateFree(body);
  }

  static onFountainLog({ msgLuckLog }: Reply<ProtoDef.onFountainLog>): void {
    FountainData.updateLog(msgLuckLog);
    R.notifyView(FountainModel.UpdateLog);
  }

  static onFountainTimesAdd({ msgVowPool }: Reply<ProtoDef.onFountainTimesAdd>): void {
    FountainData.updateRefTimes(msgVowPool);
  }

  static onFountainGetRew({ boxSch }: Reply<ProtoDef.onFountainGetRew>): void {
    FountainData.updateBoxRew(boxSch);
    R.notifyView(FountainModel.FounUpdateBox);
  }
}

import { FetterData } from '#app/data/FetterData';
import { AModel } from '#core/base/Model';
import type { Relayed } from '#core/notifications';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof FetterModel> {
    [EEvent.Fetter_1321050]: Reply<ProtoDef.onFettersRedResp_1321050>;
  }
}

const checkBuilding = (): void => R.notifyView(EEvent.RedCheck, { key: EFuncType.FZ_HeCheng });

/** Lends heroes, and places them in bonds. */
export class FetterModel extends AModel {
  static override readonly relays = {
    [ProtoDef.onGetHelpHeroReq_1321000]: EEvent.Fetter_1321000,
    [ProtoDef.onFitHelpHeroReq_1321001]: EEvent.Fetter_1321001,
    [ProtoDef.onRemoveHelpHeroReq_1321002]: EEvent.Fetter_1321002,
    [ProtoDef.onGetUseHelpHeroReq_1321021]: EEvent.Fetter_1321021,
    [ProtoDef.onFettersDataReq_1321022]: EEvent.Fetter_1321022,
  } as const;

  /** The kind of the hero that is being placed. */
  private static heroId_22 = 0;

  static register(): void {
    FetterModel.addProto(
      ProtoDef.onGetHelpHeroReq_1321000,
      ProtoDef.onGetFettersReq_1321020,
      ProtoDef.onFettersDataReq_1321022,
      ProtoDef.onFettersRedResp_1321050,
    );
    FetterModel.addRelays();
    for (const id of [ProtoDef.onFitHelpHeroReq_1321001, ProtoDef.onRemoveHelpHeroReq_1321002])
      FetterModel.addGuard(id, { reply: ProtoDef.onGetHelpHeroReq_1321000 });
    FetterModel.addGuard(ProtoDef.onFettersDataReq_1321022);
    FetterData.init();
  }

  static GetHelpHeroReq_1321000(): void {
    FetterModel.sendMsg(ProtoDef.onGetHelpHeroReq_1321000);
  }
  static FitHelpHeroReq_1321001(heroId: readonly number[]): void {
    FetterModel.sendMsg(ProtoDef.onFitHelpHeroReq_1321001, { heroId });
  }
  static RemoveHelpHeroReq_1321002(oldHeroId: number, newHeroId: number): void {
    FetterModel.sendMsg(ProtoDef.onRemoveHelpHeroReq_1321002, { oldHeroId, newHeroId });
  }
  static GetUseHelpHeroReq_1321021(kind: number): void {
    FetterModel.sendMsg(ProtoDef.onGetUseHelpHeroReq_1321021, { heroId: kind });
  }
  static FettersDataReq_1321022(heroId: number, type: number, fid: number, kind = 0): void {
    const isSent = FetterModel.sendMsg(ProtoDef.onFettersDataReq_1321022, { heroId, type, fid });
    if (isSent) FetterModel.heroId_22 = kind;
  }

  static onGetHelpHeroReq_1321000(reply: Reply<ProtoDef.onGetHelpHeroReq_1321000>): void {
    FetterData.updateMyAid(reply);
  }
  static onGetFettersReq_1321020(reply: Reply<ProtoDef.onGetFettersReq_1321020>): void {
    FetterData.updateAllFetter(reply);
    R.notifyView(EEvent.Fetter_1321020);
  }
  static onFettersDataReq_1321022(reply: Reply<ProtoDef.onFettersDataReq_1321022>): void {
    FetterData.updateAllFetter(reply);
    const marked = FetterData.arrServerPushHeroId;
    if (marked.includes(FetterModel.heroId_22)) {
      FetterData.arrServerPushHeroId = marked.filter(kind => kind !== FetterModel.heroId_22);
      checkBuilding();
    }
    FetterModel.heroId_22 = 0;
  }
  static onFettersRedResp_1321050(push: Reply<ProtoDef.onFettersRedResp_1321050>): void {
    FetterData.arrServerPushHeroId = push.heroId;
    R.notifyView(EEvent.Fetter_1321050, push);
    checkBuilding();
  }
}

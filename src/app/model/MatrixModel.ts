import { HeroData } from '#app/data/HeroData';
import { MatrixData } from '#app/data/MatrixData';
import { MsgPushData } from '#app/data/MsgPushData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { AModel } from '#core/base/Model';
import type { MessageNote } from '#core/net/ServiceBuilder';
import type { Relayed } from '#core/notifications';
import type { Observing } from '#core/observer/Observer';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import { SummonHeroTimes, SummonHeroType, SummonPool } from '#enums/summon';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof MatrixModel> {}
}

export const SUMMON_REQUESTS = [ProtoDef.SummonNormalHero, ProtoDef.SummonHighHero, ProtoDef.SummonLoveHero] as const;

/** Messages of the summon, the bad-luck ranking and the void array. Drawn heroes arrive as a reward, not in a reply. */
export class MatrixModel extends AModel {
  static override readonly relays = {
    [ProtoDef.SummonHeroGetInfo]: EEvent.MatrixGetInfo,
    [ProtoDef.SummonNormalHero]: EEvent.MatrixCSUM,
    [ProtoDef.SummonHighHero]: EEvent.MatrixHSUM,
    [ProtoDef.SummonLoveHero]: EEvent.MatrixLSUM,
    [ProtoDef.SummonGetRecord]: EEvent.MatrixGetRecord,
  } as const;

  /** Of the last request for heroes: its reply doesn't repeat it. */
  private static drawCount = 0;

  static register(): void {
    MatrixModel.addProto(
      ProtoDef.SummonHeroGetInfo,
      ProtoDef.SummonNormalHero,
      ProtoDef.SummonHighHero,
      ProtoDef.SummonDirHero,
      ProtoDef.SummonXKInfo,
      ProtoDef.SummonReplaceSave,
      ProtoDef.SummonHeroBadLuckRankResp,
    );
    MatrixModel.addRelays();
    MatrixModel.addProtoWithoutHandler(ProtoDef.SummonHeroReplace, ProtoDef.HeroGetReplaceHeroResp);
    const others = [ProtoDef.SummonDirHero, ProtoDef.SummonHeroReplace, ProtoDef.SummonReplaceSave] as const;
    for (const id of [...SUMMON_REQUESTS, ...others]) MatrixModel.addGuard(id);
    MatrixModel.addGuard(ProtoDef.HeroGetReplaceHeroResp, { isQuery: true });
    MatrixData.init();
  }

  // --- The summon --------------------------------------------------------------------------

  static SummonHeroGetInfoReq(): void {
    MatrixModel.sendMsg(ProtoDef.SummonHeroGetInfo);
  }

  static onSummonHero(kind: SummonHeroType, count: number): void {
    HeroData.isCalling = true;
    MatrixModel.drawCount = count;
    if (kind === SummonHeroType.COMMON) MatrixModel.sendMsg(ProtoDef.SummonNormalHero, { count });
    else if (kind === SummonHeroType.HIGH || kind === SummonHeroType.DIAMOND)
      MatrixModel.sendMsg(ProtoDef.SummonHighHero, { count });
    else if (kind === SummonHeroType.LOVE) MatrixModel.sendMsg(ProtoDef.SummonLoveHero, { count });
  }

  static onSummonGetRecord(kind: SummonHeroType): void {
    const paid = kind === SummonHeroType.LOVE ? SummonPool.Love : SummonPool.High;
    MatrixModel.sendMsg(ProtoDef.SummonGetRecord, { type: kind === SummonHeroType.COMMON ? SummonPool.Normal : paid });
  }

  static SummonHeroBadLuckRankReq(): void {
    MatrixModel.sendMsg(ProtoDef.SummonHeroBadLuckRankResp);
  }

  static SummonHeroGetInfo(info: Reply<ProtoDef.SummonHeroGetInfo>): void {
    MatrixData.setData(info);
    MsgPushData.checkMatrix();
    RedPointMgr.updateRedPoint(EFuncType.FZ_ZhaoHuan);
  }

  static SummonNormalHero(): void {
    if (MatrixModel.drawCount === SummonHeroTimes.ONCE && MatrixData.nFreeCount > 0) MatrixData.nFreeCount--;
  }

  static SummonHighHero(): void {
    if (MatrixModel.drawCount === SummonHeroTimes.ONCE && MatrixData.hFreeCount > 0) MatrixData.hFreeCount--;
  }

  static SummonHeroBadLuckRankResp({ ranks, value }: Reply<ProtoDef.SummonHeroBadLuckRankResp>): void {
    MatrixData.unfortunateRankData = ranks;
    MatrixData.unfortunateRankTimes = value;
    R.notifyView(EEvent.MatrixUnfortunateRankBack);
  }

  // --- The void array ----------------------------------------------------------------------

  static getXkSummonInfo(): void {
    MatrixModel.sendMsg(ProtoDef.SummonXKInfo);
  }

  static xukongDirSummon(count: number, dirType: number): void {
    MatrixModel.sendMsg(ProtoDef.SummonDirHero, { count, dirType });
  }

  static xukongChangeData(
    target: Observing,
    callback: (note: MessageNote<ProtoDef.HeroGetReplaceHeroResp>) => void,
  ): void {
    MatrixModel.sendMsg(ProtoDef.HeroGetReplaceHeroResp, {}, { callback, target });
  }

  static xukongChangeHero(
    heroId: number,
    target: Observing,
    callback: (note: MessageNote<ProtoDef.SummonHeroReplace>) => void,
  ): void {
    MatrixModel.sendMsg(ProtoDef.SummonHeroReplace, { oldHeroId: heroId }, { callback, target });
  }

  static xukongChangeSave(): void {
    MatrixModel.sendMsg(ProtoDef.SummonReplaceSave);
  }

  static HeroCancelReplaceReq(): void {
    MatrixModel.sendMsg(ProtoDef.HeroCancelReplaceReq);
  }

  static SummonXKInfo({ dirCount }: Reply<ProtoDef.SummonXKInfo>): void {
    MatrixData.dCount = dirCount;
    R.notifyView(EEvent.XKFZCountUpdate);
  }

  static SummonDirHero(body: Reply<ProtoDef.SummonDirHero>): void {
    MatrixModel.SummonXKInfo(body);
  }

  static SummonReplaceSave(): void {
    R.notifyView(EEvent.HeroChangeSave);
    R.notifyView(HeroNav.onHeroComposeBuildShowRed);
  }
}

import { MsgTips } from '#app/components/pop/MsgTips';
import { ItemData } from '#app/data/ItemData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { ResolveData } from '#formats/messages/gear';
import { Pages } from './Pages';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Ming_1320003]: Reply<ProtoDef.onEpigraphSellReq_1320003>;
    [EEvent.MingComposeUpdate]: number[];
  }
}

/** The inscription bag, and wearing, raising, resolving and composing inscriptions. */
export class MingModel extends AModel {
  private static readonly pages = new Pages(() => {
    ItemData.mingData = {};
  });

  static register(): void {
    MingModel.addProto(ProtoDef.onEpigraphPackReq_1320000, ProtoDef.onEpigraphUpdateResp_1320050);
    const wearing = [ProtoDef.onEpigraphWearReq_1320001, ProtoDef.onEpigraphOffReq_1320002] as const;
    const paying = [
      ProtoDef.onEpigraphSellReq_1320003,
      ProtoDef.onEpigraphResolveReq_1320004,
      ProtoDef.MingCompose,
    ] as const;
    MingModel.addProto(...wearing, ...paying);
    for (const id of wearing) MingModel.addGuard(id, { about: 'heroId' });
    for (const id of paying) MingModel.addGuard(id);
  }

  static EpigraphPackReq_1320000(): void {
    MingModel.sendMsg(ProtoDef.onEpigraphPackReq_1320000);
  }
  static onEpigraphPackReq_1320000({ epigraphData, isEnd }: Reply<ProtoDef.onEpigraphPackReq_1320000>): void {
    MingModel.pages.turn(isEnd);
    ItemData.initMingList(epigraphData);
    if (isEnd) R.notifyView(EEvent.Ming_1320050);
  }
  static onEpigraphUpdateResp_1320050({ epigraphData }: Reply<ProtoDef.onEpigraphUpdateResp_1320050>): void {
    ItemData.updateMingList(epigraphData);
    R.notifyView(EEvent.Ming_1320050);
  }

  /** `ALL_SLOTS` makes the server fill every slot. */
  static EpigraphWearReq_1320001(heroId: number, temId: number): void {
    MingModel.sendMsg(ProtoDef.onEpigraphWearReq_1320001, { heroId, temId });
  }
  static onEpigraphWearReq_1320001(): void {
    R.notifyView(EEvent.Ming_1320001);
  }

  static EpigraphOffReq_1320002(heroId: number, temId: number): void {
    MingModel.sendMsg(ProtoDef.onEpigraphOffReq_1320002, { heroId, temId });
  }
  static onEpigraphOffReq_1320002(): void {
    R.notifyView(EEvent.Ming_1320002);
  }

  /** Only the hero updates answer it. */
  static AllEpigraphOffReq_1320005(heroId: readonly number[]): void {
    MingModel.sendMsg(ProtoDef.onAllEpigraphOffReq_1320005, { heroId });
  }

  /** The upgrade, despite its name. Hero id 0 raises an inscription in the bag. */
  static EpigraphSellReq_1320003(heroId: number, temId: number): void {
    MingModel.sendMsg(ProtoDef.onEpigraphSellReq_1320003, { heroId, temId });
  }
  static onEpigraphSellReq_1320003(reply: Reply<ProtoDef.onEpigraphSellReq_1320003>): void {
    R.notifyView(EEvent.Ming_1320003, reply);
    MsgTips.tipsInfo('铭文升级成功');
  }

  static EpigraphResolveReq_1320004(resolveData: readonly ResolveData[]): void {
    MingModel.sendMsg(ProtoDef.onEpigraphResolveReq_1320004, { resolveData });
  }
  static onEpigraphResolveReq_1320004(): void {
    R.notifyView(EEvent.Ming_1320004);
  }

  static mingCompose(recipeId: number, resolveData: readonly ResolveData[]): void {
    MingModel.sendMsg(ProtoDef.MingCompose, { temId: recipeId, resolveData });
  }
  static MingCompose(): void {
    R.notifyView(EEvent.MingComposeUpdate, []);
  }
}

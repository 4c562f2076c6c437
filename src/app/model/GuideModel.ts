import { GuideData } from '#app/data/GuideData';
import { GuildData } from '#app/data/GuildData';
import { getComposeNum } from '#app/data/item/pieces';
import type { EGuideDotType } from '#client/net/DotPlatformUtils';
import { AModel } from '#core/base/Model';
import { type MessageNote, ServiceBuilder } from '#core/net/ServiceBuilder';
import { ports } from '#core/ports';
import { nextId } from '#engine';
import { GuideId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { MessageId, Reply } from '#formats/messages';

/** A player who has done this alone needs no lesson about it. It would also find nothing left to claim. */
const LESSONS: [MessageId, GuideId][] = [
  [ProtoDef.SummonHighHero, GuideId.SummonHero],
  [ProtoDef.ThresholdRewRecResp, GuideId.PassGift],
  [ProtoDef.AdventureBuyResp, GuideId.FastExp],
  [ProtoDef.OnlineRewardReq, GuideId.OnlineGift],
  [ProtoDef.DrawVipTaskRew, GuideId.Vip],
  [ProtoDef.SignInResp, GuideId.Sign],
  [ProtoDef.onHeroWear, GuideId.HeroHandle],
];

/** Asks for the progress of the guides, and reports it. */
export class GuideModel extends AModel {
  static readonly hashCode = nextId();
  /** The progress was requested and has not come. */
  private static isAwaited = false;

  static register(): void {
    GuideModel.addProto(ProtoDef.onGuideStep);
    GuideModel.addProtoWithoutHandler(ProtoDef.GuideUploadStep);
    ServiceBuilder.registerProxy(ProtoDef.onTryLine, GuideModel.onReconnect, GuideModel);
    for (const [id, lesson] of LESSONS)
      ServiceBuilder.registerProxy(id, () => GuideModel.onLearned(lesson), GuideModel);
    ServiceBuilder.registerProxy(ProtoDef.onHeroUpgrade, GuideModel.onHeroRaised, GuideModel);
    ServiceBuilder.registerProxy(ProtoDef.onUseProp, GuideModel.onPropUsed, GuideModel);
    ServiceBuilder.registerProxy(ProtoDef.onAwardShowResp, GuideModel.onAward, GuideModel);
  }

  static clear(): void {
    GuideModel.isAwaited = false;
  }

  static doReqGuideData(): void {
    GuideModel.isAwaited = true;
    GuideModel.sendMsg(ProtoDef.onGuideStep);
  }

  /** Repeats the request that the broken connection lost. */
  private static onReconnect(): void {
    if (GuideModel.isAwaited) GuideModel.doReqGuideData();
  }

  private static onLearned(lesson: GuideId): void {
    if (ports.guide.isForceGuide || GuideData.isGuideIdFinsh(lesson)) return;
    GuideModel.doSkipGuide(lesson);
  }
  private static onHeroRaised(note: MessageNote<ProtoDef.onHeroUpgrade>): void {
    if (note.getBody().heroLv >= GuideData.guidedHeroLevel) GuideModel.onLearned(GuideId.HeroLvUp);
  }
  private static onPropUsed(note: MessageNote<ProtoDef.onUseProp>): void {
    if (getComposeNum(note.getBody().configId)) GuideModel.onLearned(GuideId.Template);
  }
  private static onAward(note: MessageNote<ProtoDef.onAwardShowResp>): void {
    if (note.getBody().type === RewardType.THRESHOLD) GuideModel.onLearned(GuideId.HangUpGift);
  }

  static onGuideStep({ largeGuide, smallGuide }: Reply<ProtoDef.onGuideStep>): void {
    GuideModel.isAwaited = false;
    GuideData.initData(largeGuide, smallGuide);
    // There are many ways into a guild, and others may open them.
    if (GuildData.hasGuild()) GuideModel.onLearned(GuideId.Guild);
    ports.guide.limitHandle(false);
    ports.guide.showGuide();
  }

  /** A step counts as finished from its beginning. */
  static doGuideUploadStep(smallGuide: number, type: EGuideDotType): void {
    GuideModel.sendMsg(ProtoDef.GuideUploadStep, { smallGuide, type });
    GuideData.fnisStepIds(smallGuide);
  }

  static doSkipGuide(largeGuide: number): void {
    GuideModel.sendMsg(ProtoDef.SkipLargeGuide, { largeGuide });
    GuideData.fnisGuideId(largeGuide);
  }
}

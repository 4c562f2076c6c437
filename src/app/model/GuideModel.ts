import { GuideData } from '#app/data/GuideData';
import { GuideControll } from '#app/view/guide/GuideControll';
import type { EGuideDotType } from '#client/net/DotPlatformUtils';
import { AModel } from '#core/base/Model';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { nextId } from '#engine';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

/** Asks for the progress of the guides, and reports it. */
export class GuideModel extends AModel {
  static readonly hashCode = nextId();
  /** The progress was requested and has not come. */
  private static isAwaited = false;

  static register(): void {
    GuideModel.addProto(ProtoDef.onGuideStep);
    GuideModel.addProtoWithoutHandler(ProtoDef.GuideUploadStep);
    ServiceBuilder.registerProxy(ProtoDef.onTryLine, GuideModel.onReconnect, GuideModel);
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

  static onGuideStep({ largeGuide, smallGuide }: Reply<ProtoDef.onGuideStep>): void {
    GuideModel.isAwaited = false;
    GuideData.initData(largeGuide, smallGuide);
    GuideControll.limitHandle(false);
    GuideControll.showGuide();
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

import { SDKUtils } from '#client/native/SDKUtils';
import { ports } from '#core/ports';
import { SoundUtils } from '#core/utils/SoundUtils';
import { TimeUtils } from '#core/utils/TimeUtils';
import { pictures, type Resource, resources, stage } from '#engine';
import { isIdle, MQueue } from './MQueue';

const MEGABYTE = 2 ** 20;
const SECONDS_BETWEEN_RELEASES = 60;
const SECONDS_BETWEEN_WARNINGS = 300;

/** Releases unused interface pictures and models. */
export class MemoryMgr {
  /** Pictures are released only above this much graphics memory, in bytes. */
  static gpuLimit = 130 * MEGABYTE;
  /** The addresses of the interface's pictures that were loaded. */
  static readonly loadedImages = new Set<string>();
  static clearUiTime = 0;
  static clearTime = 0;

  static pushImages(address: string): void {
    if (!address.includes('__')) MemoryMgr.loadedImages.add(address);
  }

  /** Whenever the last window has closed. A picture of an atlas goes with its whole atlas. */
  static destroyUi(): void {
    const now = TimeUtils.getServerTime();
    if (resources.graphics < MemoryMgr.gpuLimit || now - MemoryMgr.clearUiTime < SECONDS_BETWEEN_RELEASES) return;
    MemoryMgr.clearUiTime = now;
    for (const address of MemoryMgr.loadedImages) {
      const sheet = pictures.get(address)?.sheet;
      if (sheet && isIdle(sheet) && resources.release(address)) MemoryMgr.loadedImages.delete(address);
    }
  }

  /** Handles the device's memory warning, except during a battle. */
  static onMemoryWarning(): void {
    const now = TimeUtils.getServerTime();
    if (ports.battle.isInBattle || now - MemoryMgr.clearTime <= SECONDS_BETWEEN_WARNINGS) return;
    MemoryMgr.clearTime = now;
    SoundUtils.soundSwitch = false;
    MemoryMgr.destroyUnusedModel3d();
    MemoryMgr.destroyUi();
  }

  static destroyUnusedModel3d(): void {
    MQueue.start(addresses(), 'model3d');
    SDKUtils.CallPlatformFun('gc');
  }
}

const addresses = (): string[] => resources.all.map(({ address }: Resource) => address);

ports.memory = MemoryMgr;
pictures.loaded = ({ address }) => MemoryMgr.pushImages(address);
stage.on('crowded', MemoryMgr, MemoryMgr.onMemoryWarning);

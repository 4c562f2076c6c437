import { SDKUtils } from '#client/native/SDKUtils';
import { ports } from '#core/ports';
import { SoundUtils } from '#core/utils/SoundUtils';
import { TimeUtils } from '#core/utils/TimeUtils';
import { pictures, type Resource, resources, stage } from '#engine';
import { isIdle, MQueue } from './MQueue';

const MEGABYTE = 2 ** 20;
const SECONDS_BETWEEN_RELEASES = 60;
const SECONDS_BETWEEN_WARNINGS = 300;

interface Seen {
  type: 'atlas' | 'image';
  /** How often it was loaded. */
  val: number;
}

/** Releases unused interface pictures and models. */
export class MemoryMgr {
  /** Pictures are released only above this much graphics memory, in bytes. */
  static gpuLimit = 130 * MEGABYTE;
  /** The interface's pictures that were loaded, by their addresses. */
  static readonly pathMap = new Map<string, Seen>();
  static clearUiTime = 0;
  static clearTime = 0;

  static pushImages(address: string, type: Seen['type']): void {
    if (!address.includes('__'))
      MemoryMgr.pathMap.set(address, { type, val: (MemoryMgr.pathMap.get(address)?.val ?? 0) + 1 });
  }

  /** Whenever the last window has closed. A picture of an atlas goes with its whole atlas. */
  static destroyUi(): void {
    const now = TimeUtils.getServerTime();
    if (resources.graphics < MemoryMgr.gpuLimit || now - MemoryMgr.clearUiTime < SECONDS_BETWEEN_RELEASES) return;
    MemoryMgr.clearUiTime = now;
    for (const address of MemoryMgr.pathMap.keys()) {
      const sheet = pictures.get(address)?.sheet;
      if (sheet && isIdle(sheet) && resources.release(address)) MemoryMgr.pathMap.delete(address);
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

  /** Releases at once all unused resources whose address contains the text. */
  static destroyUnusedResources(part = ''): void {
    for (const resource of resources.all) {
      if (resource.address.includes(part) && isIdle(resource)) resources.release(resource.address);
    }
  }

  /** Releases models that a screen no longer needs. */
  static destriyModel(list: readonly string[]): void {
    for (const address of list) resources.release(address);
  }

  // --- For the console ---------------------------------------------------------------------

  /** In megabytes. */
  static get GPUMemory(): number {
    return resources.graphics / MEGABYTE;
  }
  static get CPUMemory(): number {
    return resources.memory / MEGABYTE;
  }

  /** How many nodes show each resource. */
  static lookReferenceCount(part = ''): Record<string, number> {
    const found = resources.all.filter(({ address }) => address.includes(part));
    return Object.fromEntries(found.map(({ address, count }) => [address, count]));
  }
  static lookModelCount(): Record<string, number> {
    return MemoryMgr.lookReferenceCount('model3d');
  }
  /** The same for the interface's pictures; -999 for one that is gone. */
  static pathMapRes(): Record<string, number> {
    const count = (address: string) => resources.find(address)?.count ?? -999;
    return Object.fromEntries([...MemoryMgr.pathMap.keys()].map(address => [address, count(address)]));
  }
}

const addresses = (): string[] => resources.all.map(({ address }: Resource) => address);

ports.memory = MemoryMgr;
pictures.loaded = ({ address }, packed) => MemoryMgr.pushImages(address, packed ? 'atlas' : 'image');
stage.on('crowded', MemoryMgr, MemoryMgr.onMemoryWarning);

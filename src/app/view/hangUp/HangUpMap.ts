import type { TabInfo } from '#app/components/base/TabInfo';
import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { HangUpData } from '#app/data/HangUpData';
import { RoleData } from '#app/data/RoleData';
import { HangUpModel } from '#app/model/HangUpModel';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { LocalData } from '#core/utils/LocalData';
import { PathMgr } from '#core/utils/PathMgr';
import { easing, type Image, type Label, loadGroup, type Node, resources, Skeleton, timers, tweens } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { WORLD } from '#formats/chapter';
import { CHAPTERS, LEVELS, levelOf, placeOf, stageId } from '#formats/stage';
import type { Nodes } from '#generated/nodes';
import { HangMapCloudSp } from './HangMapCloudSp';
import { MapFriend } from './MapFriend';

export interface HangUpMap extends Nodes<'a__hangUp/HangUpMap'> {}

type MapTab = TabInfo & { level: number };

const TEXT_MOVE = 3000046;
const TEXT_SHUT = '请通过上一个章节';
/** The chapter whose opening a player has seen last. */
const seenKey = (): string => `hangUpMap${RoleData.rid}`;

/** The clouds part, then the map draws near. */
const PART_MS = 500;
const PART_DISTANCE = 130;
const ZOOM_MS = 500;
const UNLOCK_DELAY_MS = 1100;
const SHAKE_STEP_MS = 35;
/** The finger's tip in its picture, as large as it is shown. */
const TIP = { x: 38, y: 8 };

/** The map of ten chapters. A tap on an isle goes there. */
export class HangUpMap extends AView<{ hangUp: boolean }> {
  override $viewName = 'HangUpMap';
  private marker: MapFriend | null = null;
  private lock: Skeleton | null = null;

  protected override onCreate(): void {
    for (const cloud of this.clouds) cloud.visible = false;
    for (let place = 1; place <= CHAPTERS; place++) this.listenTo(place);
    this.onResize();
    this.world.visible = false;
    for (const [i, cloud] of this.banks.entries()) cloud.src = PathMgr.getAImages(`mine/mine_flog${i + 1}.png`);
    const sky = this.MapBg.children as Image[];
    loadGroup(
      [...sky, ...this.banks].map(({ src }) => src),
      this,
      { done: () => this.partClouds() },
    );
  }

  protected override doDestroy(): void {
    resources.withdraw(this);
  }

  override onResize(): void {
    const { width, height } = R.app.stage;
    this.resize(width, height);
    this.pan_main.bottom = GameConst.isTall ? 0 : -100;
    Object.assign(this.world, { height, pivotY: height / 2, y: height / 2 });
  }

  /** They hide the map until it is there. */
  private get banks(): readonly [left: Image, right: Image] {
    return [this.m_imgLCloud, this.m_imgRCloud];
  }
  private get clouds(): Image[] {
    return [this.m_imgCloud1, this.m_imgCloud2, this.m_imgCloud3, this.m_imgCloud4];
  }
  private part<T extends Node>(kind: string, place: number): T {
    return (this as unknown as Record<string, T>)[`${kind}_${place}`];
  }
  private blockOf(chapter: number): Image {
    return this.part('block', placeOf(chapter));
  }

  /** The chapter that a player's heroes are in, and the one that opened last. */
  private get idle(): number {
    return HangUpData.curMainLine.chap;
  }
  private get newest(): number {
    return HangUpData.maxMainLine.chap;
  }

  // --- Opening -----------------------------------------------------------------------------

  private partClouds(): void {
    const { width, height } = R.app.stage;
    this.world.visible = true;
    for (const [i, cloud] of this.banks.entries()) {
      cloud.moveTo(width * [0.28, 0.72][i], height / 2).setScale(height / cloud.height);
      tweens.to(cloud, { x: cloud.x + [-PART_DISTANCE, PART_DISTANCE][i], alpha: 0 }, PART_MS, { delay: 100 });
    }
    const done = () => {
      for (const [i, cloud] of this.clouds.entries()) {
        cloud.visible = true;
        cloud.addScript(HangMapCloudSp).setType(i + 1);
      }
      this.scrollToTarget();
    };
    tweens.to(this.world, { zoom: WORLD.zoom }, ZOOM_MS, {
      delay: PART_MS,
      ease: easing.quad.out,
      update: () => this.scrollToTarget(),
      done,
    });
  }

  /** Brings the newest chapter into the middle, or the one where the heroes are. */
  private scrollToTarget(): void {
    const chapter = this.chapters.includes(this.newest) ? this.newest : this.idle;
    const shown = this.chapters.includes(chapter) ? chapter : (this.chapters.at(-1) ?? 1);
    const { x } = this.blockOf(shown);
    this.pan_main.scrollBar.value = x * this.world.scaleX - R.app.stage.width / 2;
  }

  // --- Drawing -----------------------------------------------------------------------------

  override onTabSelect(): void {
    this.stopUnlocking();
    this.refreshMap();
    this.scrollToTarget();
  }

  /** The chapters of the chosen map, in their order. */
  private get chapters(): number[] {
    const { level = 1 } = (this.viewInfo ?? {}) as Partial<MapTab>;
    return Object.keys(ConfigUtils.mainLine[level] ?? {}).map(Number);
  }

  refreshMap(): void {
    this.finger.visible = false;
    const { chapters } = this;
    for (let place = 1; place <= CHAPTERS; place++) {
      const chapter = chapters.find(one => placeOf(one) === place);
      this.showPlace(place, chapter !== undefined);
      if (chapter) this.showChapter(chapter);
    }
    this.showMarker();
    if (chapters.includes(this.newest) && this.newest !== this.idle) this.showNewest();
  }

  /** An isle without a chapter is grey. */
  private showPlace(place: number, hasChapter: boolean): void {
    this.part<Image>('block', place).gray = !hasChapter;
    this.part('name', place).parent!.visible = hasChapter;
    this.part('line', place).visible = this.part('clickBox', place).visible = hasChapter;
  }

  private showChapter(chapter: number): void {
    const place = placeOf(chapter);
    const { chapName } = HangUpData.getMainLine(stageId(chapter, 1)) ?? {};
    const block = this.blockOf(chapter);
    const { res } = C.MainLineCharCfg[chapter] ?? {};
    if (res) block.src = PathMgr.getUnRes(`hangUp/MapBlock/${res}`);
    this.part<Label>('name', place).text = chapName ? L.getLan(chapName) : '';
    block.gray = chapter > this.newest;
    const lit = chapter < this.newest ? LEVELS : chapter === this.newest ? levelOf(HangUpData.maxId) : 0;
    for (const [i, dot] of this.part('line', place).children.entries()) dot.gray = i >= lit;
  }

  private showMarker(): void {
    this.marker?.destroy();
    this.marker = null;
    if (!this.chapters.includes(this.idle)) return;
    const line = this.part('line', placeOf(this.idle));
    const dot = line.children[levelOf(HangUpData.curId) - 1];
    this.marker = this.MapBlock.addChild(new MapFriend());
    const { x, y } = this.MapBlock.fromStage(dot.toStage(8, 6).x, dot.toStage(8, 6).y);
    this.marker.mouseEnabled = false;
    this.marker.moveTo(x - 30, y - 84);
  }

  // --- A chapter that has just opened ------------------------------------------------------

  private showNewest(): void {
    const block = this.blockOf(this.newest);
    this.finger.moveTo(block.x - TIP.x, block.y - TIP.y);
    if (LocalData.getData(seenKey()) === String(this.newest)) {
      this.finger.visible = true;
      return;
    }
    block.gray = true;
    if (block.isLoaded) this.unlock();
    else block.once('loaded', this, this.unlock);
  }

  private unlock(): void {
    LocalData.setData(seenKey(), this.newest);
    const block = this.blockOf(this.newest);
    this.lock ??= this.MapBlock.addChild(new Skeleton(PathMgr.getDragonbone('JieSuoDiTu')));
    this.lock.moveTo(block.x, block.y);
    this.lock.showFrame(0);
    this.lock.visible = true;
    timers.once(UNLOCK_DELAY_MS, this, this.burst);
  }

  private burst(): void {
    const block = this.blockOf(this.newest);
    const { x } = block;
    this.lock!.play(0);
    for (const [i, aside] of [-5, 5, -5, 5, -5, 5, -5, 0].entries())
      tweens.to(block, { x: x + aside }, SHAKE_STEP_MS, {
        delay: i * SHAKE_STEP_MS,
        done: aside ? null : () => this.opened(),
      });
  }

  private opened(): void {
    this.blockOf(this.newest).gray = false;
    this.finger.visible = true;
  }

  private stopUnlocking(): void {
    const block = this.blockOf(this.newest);
    // On another map the same isle shows another chapter.
    block.off('loaded', this, this.unlock);
    timers.clear(this, this.burst);
    if (this.lock) this.lock.visible = false;
    tweens.clearAll(block);
  }

  // --- Choosing ----------------------------------------------------------------------------

  private listenTo(place: number): void {
    const block = this.part('block', place);
    const press = (zoom: number) => () => tweens.to(block, { zoom }, 100);
    for (const area of this.part('clickBox', place).children) {
      area.on('down', this, press(0.9));
      area.on('up', this, press(1));
      area.on('out', this, press(1));
      area.on('click', this, () => this.onChapter(place));
    }
  }

  private onChapter(place: number): void {
    const chapter = this.chapters.find(one => placeOf(one) === place)!;
    // The chapter after an unbeaten boss is locked.
    if (chapter > this.newest) {
      MsgTips.tipsError(TEXT_SHUT);
      return;
    }
    const isIdleHere = chapter === this.idle;
    const confirmHandler = () => this.choose(chapter, isIdleHere);
    if (isIdleHere) confirmHandler();
    else askToConfirm(TEXT_MOVE, confirmHandler, { hideTitle: true });
  }

  private choose(chapter: number, isIdleHere: boolean): void {
    const { curId, maxId } = HangUpData;
    const last = stageId(chapter, LEVELS);
    HangUpData.selectId = maxId >= last ? last : isIdleHere ? curId : maxId;
    if (this.viewInfo?.data?.hangUp) HangUpModel.doHangUp(HangUpData.selectId);
    R.notifyView(EEvent.refreshHu);
    this.close();
  }
}

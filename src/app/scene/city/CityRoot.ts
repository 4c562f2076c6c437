import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { clamp, files, type Image, type Label, Node, resources, timers } from '#engine';
import { SkinEnum } from '#enums/SkinEnum';
import { CityConf } from '#formats/city';
import type { SceneNode } from '#formats/scene';
import { BuildMgr } from './BuildMgr';
import { CityBuilding } from './CityBuilding';
import { CityImageLayer } from './CityImageLayer';
import { CityTopLayer } from './CityTopLayer';
import { FarNames } from './FarNames';

/** The child of the city's scene that holds the buildings. */
const BUILDINGS_CHILD = 4;
/** Buildings within this distance of the screen are shown. */
const MARGIN = 200;
/** At the left stand the main screen's own buttons: a name that slides under them fades from here to there. */
const FADE = { from: 84, to: 44 };

/** Everything that scrolls: the landscape, the buildings on it, their names, and the foreground. */
export class CityRoot extends Node {
  readonly imageLayerNode = this.addChild(new CityImageLayer());
  readonly buildLayerNode = this.addChild(new Node());
  readonly farNames = this.addChild(new FarNames());
  private readonly labelBgLayer = this.addChild(new Node());
  private readonly labelLayer = this.addChild(new Node());
  readonly topLayer = this.addChild(new CityTopLayer());
  /** Counts the steps of the scroll bar. */
  private updataRate = 0;
  /** The scroll value at the last look. */
  private seenAt = 0;

  constructor(loaded: () => void, receiver: unknown) {
    super();
    BuildMgr.init(this);
    const { width, height } = CityConf;
    for (const node of [this, ...this.children]) node.resize(width, height);
    for (const node of [this, this.buildLayerNode, this.farNames, this.labelBgLayer]) node.mouseThrough = true;
    this.labelLayer.mouseEnabled = false;
    files.loadScene(PathMgr.getAppSkin(SkinEnum.MainCity), this, scene => {
      for (const one of scene?.children?.[BUILDINGS_CHILD]?.children ?? []) {
        if (one.name?.includes('build')) BuildMgr.createBuild(one);
      }
      loaded.call(receiver);
    });
  }

  addBuilding(data: SceneNode): CityBuilding {
    const building = new CityBuilding();
    building.init(data, this);
    if (building.layerType < 0) this.buildLayerNode.addChild(building);
    else this.imageLayerNode.addNode(building, building.layerType);
    return building;
  }

  /** Moves a name plate to the layer above all buildings. It takes taps itself, as it may lie over another one. */
  carryName(building: CityBuilding, plate: Image, name: Label): void {
    const { x, y, pivotX, pivotY } = building;
    plate.on('click', building, building.open);
    for (const [node, layer] of [
      [plate, this.labelBgLayer],
      [name, this.labelLayer],
    ] as const) {
      node.moveTo(node.x + x - pivotX, node.y + y - pivotY);
      layer.addChild(node);
    }
  }

  /** Low stages see the city smaller, and the sky larger in it. */
  override setScale(factor: number): void {
    super.setScale(factor);
    this.imageLayerNode.setBehindScale(factor < 1 ? 1 / factor + 0.2 : 1);
  }

  // --- Scrolling ---------------------------------------------------------------------------

  /** The values are those of the screen; the layers move by units of the city. */
  onChange(value: number, change: number): void {
    const own = change / this.scaleX;
    this.imageLayerNode.onChange(value, own);
    this.topLayer.onChange(value, own);
    this.farNames.follow();
    this.fadeNames();
    this.updataRate++;
    if (this.updataRate % 10 === 0 || Math.abs(value - this.seenAt) > MARGIN / 2) this.look(value);
  }

  /** Checks in the next frame which buildings are near the screen. */
  look(value: number): void {
    this.updataRate = 0;
    this.seenAt = value;
    timers.frameOnce(1, this, this.showBuild);
  }

  showBuild(): void {
    const left = this.fromStage(0, 0).x;
    const right = left + R.app.stage.width / this.scaleX;
    for (const building of BuildMgr.buildMaps.values()) {
      const isNear = building.x > left - MARGIN && building.x < right + MARGIN;
      building.show(building.layerType >= 0 || isNear);
    }
    this.fadeNames();
  }

  private fadeNames(): void {
    for (const [i, plate] of this.labelBgLayer.children.entries()) {
      const alpha = (plate.toStage().x - FADE.to) / (FADE.from - FADE.to);
      plate.alpha = this.labelLayer.childAt(i)!.alpha = clamp(0, 1, alpha);
    }
  }

  protected override onDestroy(): void {
    resources.withdraw(this);
    BuildMgr.leave(this);
  }
}

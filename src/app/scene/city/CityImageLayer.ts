import { TileScrew } from '#app/utils/ArrayScrew';
import { R } from '#core/R';
import { SCloudMove } from '#core/script/SCloudMove';
import { SCloudMoveLR } from '#core/script/SCloudMoveLR';
import { PathMgr } from '#core/utils/PathMgr';
import {
  downloads,
  Image,
  type LoadedPicture,
  Node,
  PictureCanvas,
  pictures,
  resources,
  Skeleton,
  timers,
} from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { CityConf, type CityLayer, CLayerType, tileAddress } from '#formats/city';

/** Parallax: the share of the scroll distance by which each far layer moves with the screen. */
const AHEAD = { behind: 0.95, mid: 0.75, midTop: 0.67 };
/** The number of tiles per layer that load with priority. */
const URGENT_TILES = 9;
const LOOK_MS = 50;
/** The far layers begin a little beyond their place, for when the city is pulled past its left end. */
const SPARE = { behind: 10, mid: 176 };

const cloud = (name: string): Image => new Image(PathMgr.getRes(`a__scene/${name}.png`));

/** The landscape: three layers of tiles, near ones first, and what moves in it. */
export class CityImageLayer extends Node {
  readonly sp_behind = this.addChild(new PictureCanvas());
  readonly sp_mid = this.addChild(new PictureCanvas());
  readonly sp_midTop = this.addChild(new Node());
  readonly sp_front = this.addChild(new PictureCanvas());
  private readonly sp_cloud = this.sp_behind.addChild(new Node());
  private readonly sp_cloud2 = this.sp_mid.addChild(new Node());

  private tilesLeft = 0;

  constructor() {
    super();
    const { width, height, behind, mid, front } = CityConf;
    // With a size of their own, moving layers and clouds change nobody's layout.
    for (const node of [this, ...this.children, this.sp_cloud, this.sp_cloud2]) node.resize(width, height);
    this.sp_behind.moveTo(100, 0).setPivot(SPARE.behind, 0);
    this.sp_mid.moveTo(350, 546).setPivot(SPARE.mid, 0);
    this.sp_midTop.moveTo(350, 546);
    this.sp_front.moveTo(0, 526);
    for (const node of [this.sp_front, this.sp_cloud, this.sp_cloud2]) node.mouseEnabled = false;
    for (const node of [this, this.sp_behind, this.sp_mid, this.sp_midTop]) node.mouseThrough = true;
    for (const layer of [front, mid, behind]) this.loadRes(layer);
    this.awaitTiles();
  }

  get mid(): Node {
    return this.sp_mid;
  }
  get midTop(): Node {
    return this.sp_midTop;
  }

  getLayer(type: CLayerType): Node {
    if (type === CLayerType.Behind) return this.sp_behind;
    if (type === CLayerType.Mid) return this.sp_mid;
    return type === CLayerType.MidTop ? this.sp_midTop : this.sp_front;
  }

  addNode(node: Node, type: CLayerType): void {
    this.getLayer(type).addChild(node);
  }

  // --- Tiles -------------------------------------------------------------------------------

  /** Loads a layer's tiles from the middle outwards. */
  loadRes({ row, col, type }: CityLayer): void {
    this.tilesLeft += row * col;
    let asked = 0;
    for (const tile = new TileScrew(row, col); tile.isNext; tile.nextPos()) {
      const { x, y } = tile;
      if (!tile.isRange) continue;
      const arrived = (picture: LoadedPicture | null) => {
        if (this.destroyed) return;
        if (picture) (this.getLayer(type) as PictureCanvas).draw(picture, x * picture.width, y * picture.height);
        this.tilesLeft--;
      };
      pictures.load(tileAddress(type, y * row + x), this, arrived, asked++ < URGENT_TILES);
    }
  }

  /** The ornaments come after the tiles, but don't wait for one that hangs. */
  private awaitTiles(): void {
    if (this.tilesLeft && !downloads.isStalled) timers.once(LOOK_MS, this, this.awaitTiles);
    else this.addOrnaments();
  }

  // --- Ornaments ---------------------------------------------------------------------------

  private addOrnaments(): void {
    for (const [name, x, y, dir] of [
      ['cloud3', 262, 400, 1],
      ['cloud1', 1500, 270, 1],
      ['cloud2', 262, 380, 2],
    ] as const) {
      this.sp_cloud.addChild(cloud(name)).moveTo(x, y).addScript(SCloudMoveLR).dir = dir;
    }
    const haze = this.sp_cloud2.addChild(cloud('cloud3')).moveTo(-400, 110);
    haze.setScale(2);
    haze.alpha = 0.5;
    haze.addScript(SCloudMove);
    this.addSkeleton('fish', 1615, 1168);
    this.addSkeleton('wu', 700, 1168);
    timers.once(1000, this, () => R.notifyView(EEvent.CityImgLoad));
  }

  private addSkeleton(name: string, x: number, y: number): void {
    const skeleton = new Skeleton(PathMgr.getUnRes(`a__dragonbone/builds/${name}.sk`));
    this.addChild(skeleton.play(0, true)).moveTo(x, y);
  }

  protected override onDestroy(): void {
    resources.withdraw(this);
  }

  // --- Scrolling ---------------------------------------------------------------------------

  onChange(_value: number, change: number): void {
    this.sp_behind.x += AHEAD.behind * change;
    this.sp_mid.x += AHEAD.mid * change;
    this.sp_midTop.x += AHEAD.midTop * change;
  }

  /** How much slower than the near terraces a layer moves across the screen. */
  paceOf(type: CLayerType): number {
    if (type === CLayerType.Mid) return 1 - AHEAD.mid;
    return type === CLayerType.MidTop ? 1 - AHEAD.midTop : 1;
  }

  setBehindScale(factor: number): void {
    this.sp_behind.setScale(factor);
  }
}

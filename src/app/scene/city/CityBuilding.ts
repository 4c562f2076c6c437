import type { RedPoint } from '#app/components/redPoint/RedPoint';
import { FuncUtils } from '#app/utils/FuncUtils';
import { FunTipsItem } from '#app/view/funTips/FunTipsItem';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { ScaleClick } from '#core/script/ScaleClick';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import { buildNode, type Image, type Label, Node, Skeleton } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { SceneNode } from '#formats/scene';
import type { BuildBase } from './build/BuildBase';
import { makeController } from './build/controllers';
import type { CityRoot } from './CityRoot';
import { placeBubble } from './placeBubble';

enum EBuildShow {
  Image = 0,
  /** An animated building. */
  Dragonbone = 1,
}

/** The name stands in the middle of its plate. */
const NAME_Y = 19;
/** What the plate reaches beyond the name, both sides together. */
const PLATE_ENDS = 58;
/** Closed functions have smaller names. */
const CLOSED_SCALE = 0.8;
/** A press on the plate is meant for the building above it. */
const PLATE_HEIGHT = 28;

/** A building of the city. It creates its pictures when it first scrolls near the screen. */
export class CityBuilding extends Node {
  func = 0;
  showType = EBuildShow.Image;
  /** -1 is the building layer. */
  layerType = -1;
  root!: CityRoot;
  m_pData!: SceneNode;
  isCreated = false;
  ctrl: BuildBase | null = null;
  funTipsNode: FunTipsItem | null = null;
  private bearsTips = false;

  node_build!: Image | Skeleton;
  name_bg!: Image;
  lbl_name!: Label;
  red_point!: RedPoint;

  get buidingFunc(): number {
    return this.func;
  }

  /** Parses the node's name: "build_", the function, the display type, and the layer. */
  init(data: SceneNode, root: CityRoot): void {
    const [, func, show = EBuildShow.Image, layer = -1] = (data.name ?? '').split('_').map(Number);
    const { x, y, width, height } = data.props as Record<'x' | 'y' | 'width' | 'height', number>;
    Object.assign(this, { name: data.name, func, showType: show, layerType: layer, m_pData: data, root });
    this.resize(width, height).moveTo(x, y);
    this.setPivot(width / 2, height);
    this.hitArea = { x: 0, y: 0, width, height: height + PLATE_HEIGHT };
    this.addScript(ScaleClick);
    this.on('click', this, this.open);
    this.ctrl = makeController(this);
  }

  open(): void {
    R.notifyView(EEvent.BuildOpenView, this.func);
  }

  private get row() {
    return C.FunctionOpenCfg[this.func];
  }

  /** Off-screen buildings pause their animations. */
  show(on: boolean): void {
    const shown = on && Boolean(this.row?.defaultBtn);
    if (shown && !this.isCreated) this.create();
    this.visible = shown;
    if (this.isCreated) this.node_build.active = shown;
  }

  // --- Creation ----------------------------------------------------------------------------

  private create(): void {
    for (const part of this.m_pData.children ?? []) this.addChild(this.makePart(part));
    this.isCreated = true;
    this.lbl_name.text = L.getLan(this.row!.name);
    this.name_bg.width = this.lbl_name.textWidth + PLATE_ENDS;
    ATools.setAnchorHead(this.name_bg);
    this.red_point.setKey(this.func);
    if (this.layerType < 0) this.root.carryName(this, this.name_bg, this.lbl_name);
    else this.root.farNames.add(this);
    this.lbl_name.y = this.name_bg.y + NAME_Y;
    this.updateState();
    if (!this.ctrl?.isCreate) this.ctrl?.onCreate();
  }

  private makePart(data: SceneNode): Node {
    if (data.name !== 'node_build' || this.showType !== EBuildShow.Dragonbone) return buildNode(data, this);
    const picture = new Skeleton(PathMgr.getUnRes(`a__dragonbone/builds/build_${this.func}.sk`));
    this.node_build = picture.play(0, true);
    return picture.moveTo(this.width / 2, this.height / 2);
  }

  /** Adds a text that no building in front may cover. */
  addText(text: Label): Label {
    return this.layerType < 0 ? this.addChild(text) : this.root.farNames.addText(this, text);
  }

  // --- State -------------------------------------------------------------------------------

  /** Closed buildings are grey. */
  updateState(): void {
    if (!this.isCreated) return;
    const open = FuncUtils.FuncOpen(this.func);
    const { node_build, name_bg, lbl_name, ctrl } = this;
    node_build.gray = name_bg.gray = !open;
    name_bg.visible = lbl_name.visible = open || Boolean(this.row?.showBtn);
    const scale = open ? 1 : CLOSED_SCALE;
    for (const node of [name_bg, lbl_name]) node.setScale(scale);
    name_bg.y = lbl_name.y - NAME_Y * scale;
    if (open && ctrl && !ctrl.isCreate) ctrl.onCreate();
  }

  onRefresh(): void {
    if (this.isCreated) this.ctrl?.onRefresh();
  }

  protected override onDestroy(): void {
    this.ctrl?.onDestroy();
    this.ctrl = null;
  }

  // --- Bubble ------------------------------------------------------------------------------

  /** Shows or hides the tips bubble. */
  showFunTips(on = true): void {
    this.bearsTips = on;
    if (this.funTipsNode) this.funTipsNode.visible = on;
    else if (on) FunTipsItem.createItem(this, this.onBubble);
  }

  private onBubble(bubble: FunTipsItem): void {
    if (this.destroyed || this.funTipsNode) {
      bubble.destroy();
      return;
    }
    this.funTipsNode = bubble;
    // The bubble may have moved to another building while it loaded.
    bubble.visible = this.bearsTips;
    bubble.initView();
    placeBubble(bubble, this);
    this.root.buildLayerNode.addChild(bubble);
  }
}

import type { BaseList } from '#app/components/base/BaseList';
import type { ComButton } from '#app/components/extend/ComButton';
import { ItemIcon } from '#app/components/extend/ItemIcon';
import { ASkeleton } from '#app/components/model/ASkeleton';
import { AView } from '#core/base/AView';
import { SRotation } from '#core/script/SRotation';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import {
  clamp,
  easing,
  type Image,
  type Label,
  type Node,
  type Pointer,
  type RichText,
  type Timeline,
  timers,
  tweens,
} from '#engine';
import type { SoundIds } from '#enums/sound';

/** What the scene of every such window has. */
interface Scene {
  bgImg: Node;
  ani1: Timeline;
  img_light: Image;
  bonePos: Node;
  lbl_string: Label;
  list: BaseList;
  lbl_tips: RichText & { text: string | number };
  btn_sure: ComButton;
}

/** The items appear after the title. */
const ITEMS_DELAY_MS = 500;
/** Of a third row of named items only a part fits, which shows that the list scrolls. */
const ROOM = 400;
/** Above the items and below them. */
const HEAD_HEIGHT = 214;
const FOOT_HEIGHT = 150;
const TIP_HEIGHT = 40;

/** The base of reward windows: a title on a ribbon, then the items one by one. */
export abstract class RewardWindow<Data> extends AView<Data> {
  override readonly purpose = 'reward';
  protected columns = 4;
  protected cellWidth: number = ItemIcon.SizeWidth;
  protected cellHeight: number = ItemIcon.SizeHeight;

  protected abstract get items(): unknown[];
  /** Sounds as the items appear. */
  protected abstract get sound(): SoundIds | null;

  private get scene(): Scene {
    return this as unknown as Scene;
  }
  /** For the guide. */
  get sureBtn(): Node {
    return this.scene.btn_sure;
  }

  protected override onCreate(): void {
    const { bgImg, btn_sure, list, ani1 } = this.scene;
    this.fit();
    ani1.play();
    for (const node of [btn_sure, bgImg]) node.on('click', this, this.close);
    list.on('click', this, this.onListTap);
    timers.once(ITEMS_DELAY_MS, this, this.showItems);
  }

  /** A title of four characters; the default is the general reward title. */
  protected showTitle(words = ''): void {
    const title = new ASkeleton(PathMgr.getDragonbone('HuoDe'));
    for (const [i, letter] of [...words].entries()) title.setPicture(String(i + 1), `pack/a__shows/gold_${letter}.png`);
    this.scene.bonePos.addChild(title).play('1');
  }

  protected showText(text: string): void {
    this.scene.lbl_string.visible = true;
    this.scene.lbl_string.text = text;
  }

  /** A line below the items. */
  protected showTip(text: string): void {
    this.scene.lbl_tips.visible = true;
    this.scene.lbl_tips.text = text;
  }

  /** The window is as high as its items, and so stays in the middle. */
  private fit(): void {
    const { list, lbl_tips } = this.scene;
    const count = this.items.length;
    const inRow = clamp(1, this.columns, count);
    const rows = Math.ceil(count / this.columns);
    list.columns = inRow;
    list.width = inRow * (this.cellWidth + list.gapX) - list.gapX;
    list.height = Math.min(ROOM, rows * (this.cellHeight + list.gapY) - list.gapY);
    this.height = HEAD_HEIGHT + list.height + FOOT_HEIGHT + (lbl_tips.visible ? TIP_HEIGHT : 0);
  }

  private showItems(): void {
    const { list, img_light, btn_sure } = this.scene;
    list.array = this.items;
    for (const [i, cell] of list.cells.entries()) {
      cell.alpha = 0;
      const { y } = cell;
      cell.y = y + 30;
      tweens.to(cell, { alpha: 1, y }, 240, { delay: i * 60, ease: easing.back.out });
    }
    img_light.visible = true;
    img_light.addScript(SRotation);
    btn_sure.visible = true;
    btn_sure.playInTw();
    if (this.sound) SoundUtils.play(this.sound);
  }

  /** Icons show their tips. Whatever else the list covers is background to the player. */
  private onListTap({ target }: Pointer): void {
    for (let node: Node | null = target; node; node = node.parent) if (node instanceof ItemIcon) return;
    this.close();
  }
}

import { ItemData } from '#app/data/ItemData';
import { AUtils } from '#app/utils/AUtils';
import { SItemIconTips } from '#core/script/SItemIconTips';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import { type Handler, Image, type Label, type Method, type Skeleton } from '#engine';
import { EItemCilckType } from '#enums/EItemCilckType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { Icon } from '../icon/Icon';
import { anyHero, type ItemLook, lookOf, propOf } from '../icon/itemLook';
import { shine } from '../icon/lights';
import { showStars, starNumber } from '../icon/stars';

export interface ItemIcon extends Nodes<'components/ItemIcon'> {}

/** An entry as rewards, bags and costs hold it. */
export interface ItemEntry extends GItem {
  /** Of one held prop or piece of gear, where copies differ. */
  propCode?: number;
}

/** The amount's position when stars take its corner. */
const AT_FOOT = 5;
const ABOVE_STARS = 27;

const NOTHING: GItem = { attr: 0, id: 0, num: 0 };

/** The square icon of any item, currency or hero. A tap opens its tip. */
export class ItemIcon extends Icon {
  static readonly SizeWidth = 121;
  static readonly SizeHeight = 121;

  propCode = 0;
  /** Its own copy: entries may be rows of tables. */
  private m_pData: GItem;
  private isIconOnly = false;
  /** The light round the frame. */
  private ask: Skeleton | null = null;
  private propLater: Handler | null = null;
  /** Its first entry has not been drawn yet. */
  private isNew: boolean;

  /** An entry given here is only drawn. `setItem` also opens its tip at a tap. */
  constructor(entry?: GItem) {
    super();
    this.m_pData = { ...NOTHING, ...entry };
    this.isNew = entry !== undefined;
  }

  protected override onCreate(): void {
    this.clickScript();
    if (!this.isNew) return;
    // A drawing resets the light, which may have been switched on before this first one.
    const isLit = this.ask !== null;
    this.updateInfo();
    if (isLit) this.showAsk(true);
  }

  protected get texts(): Label[] {
    return [this.m_pNum, this.m_mingLv, starNumber(this.m_highStar)];
  }

  get data(): GItem {
    return this.m_pData;
  }

  getItemName(): string {
    return ItemData.getItemName(this.m_pData.attr, this.m_pData.id);
  }

  // --- What it shows -----------------------------------------------------------------------

  setItem(attr: number, id: number, num: number, propCode = 0): void {
    this.m_pData = { attr, id, num };
    this.propCode = propCode;
    this.clickScript().setData(attr, id, propCode);
    this.updateInfo();
  }

  /** Without an entry, the bare frame. */
  setItemJSON({ attr, id, num, propCode }: ItemEntry = NOTHING): void {
    this.setItem(attr, id, num, propCode);
  }

  updateInfo(): void {
    const { attr } = this.m_pData;
    const prop = propOf(attr);
    // A currency looks like the prop that stands for it.
    if (prop) this.m_pData.id = prop;
    this.show(lookOf(this.m_pData) ?? {});
    if (prop || attr === RoleAttrEnum.Prop || attr === RoleAttrEnum.DungeonBuff) this.propLater?.run();
  }

  /** The bare frame. */
  setEmpty(): void {
    this.show({});
  }

  /** A hero who is known by star and camp alone; 0 is any. */
  setSpecialHero(star: number, team: number): void {
    this.show(anyHero(star, team));
  }

  /** Resets all previous state, as cells are reused. */
  private show(look: ItemLook): void {
    const {
      quality,
      picture,
      isFace,
      shift = [],
      sign,
      amount,
      camp,
      job,
      stars = 0,
      badge,
      level,
      glow = false,
    } = look;
    this.isNew = false;
    this.showAllInfo();
    this.img_color.src = PathMgr.getItemFrame(quality ? `item_frame_${quality}` : 'item_frame');
    setPicture(this.img_icon, picture);
    if (isFace) this.img_icon.resize(ItemIcon.SizeWidth, ItemIcon.SizeHeight);
    else this.img_icon.resetSize();
    this.img_icon.centerX = shift[0] ?? 0;
    this.img_icon.centerY = shift[1] ?? 0;
    setSign(this.img_icon, sign);

    this.m_pNum.text = amount ? AUtils.numberFormat(amount) : '';
    this.m_pNum.visible = true;
    this.m_mingLv.text = level ? `Lv.${level}` : '';
    setPicture(this.img_hType, camp && PathMgr.getHeroTeamIcon(camp));
    setPicture(this.img_pType, job && PathMgr.getHeroJobIcon(job));
    setPicture(this.img_piece, badge?.src);
    this.img_piece.resize(badge?.size ?? 0, badge?.size ?? 0);
    setSign(this.img_piece, badge?.sign);

    this.box_star.visible = true;
    this.showStars(stars);
    this.m_pNum.bottom = stars ? ABOVE_STARS : AT_FOOT;
    this.showColumn(look.column);
    this.fitTexts();
    if (this.isIconOnly) this.iconStateOnly();
    else this.showAsk(glow);
  }

  showStars(count: number): void {
    const { box_star, m_highStar } = this;
    showStars(box_star, m_highStar, count);
  }

  private showColumn({ star, count }: NonNullable<ItemLook['column']> = { star: '', count: 0 }): void {
    const column = this.m_pVStars;
    while (column.numChildren < count) column.addChild(new Image());
    for (const [i, image] of (column.children as Image[]).entries()) setPicture(image, i < count && star);
  }

  /** Only the picture, as large as the icon. */
  iconStateOnly(): void {
    this.isIconOnly = true;
    this.img_color.visible = false;
    this.img_icon.resize(this.width, this.height);
    this.showAsk(false);
  }

  /** Light that runs round the frame. */
  showAsk(visible: boolean): void {
    this.ask = shine(this, 'item', this.ask, visible);
  }

  // --- Single parts ------------------------------------------------------------------------

  setGray(gray: boolean): void {
    for (const part of this.children) if (part !== this.ask && part !== this.box_flog) part.gray = gray;
  }
  setGrayIconOnly(gray: boolean): void {
    this.img_icon.gray = gray;
  }

  showNum(): void {
    this.m_pNum.visible = true;
  }
  hideNum(): void {
    this.m_pNum.visible = false;
  }
  setNumColor(color: string, strokeColor = '#1e2a31'): void {
    Object.assign(this.m_pNum, { color, strokeColor });
  }
  setNumSize(size: number): void {
    this.m_pNum.fontSize = size;
    this.fitTexts();
  }

  showJobIcon(): void {
    this.img_pType.visible = true;
  }
  hideJobIcon(): void {
    this.img_pType.visible = false;
  }
  showTeamIcon(): void {
    this.img_hType.visible = true;
  }
  hideTeamIcon(): void {
    this.img_hType.visible = false;
  }
  showStar(): void {
    this.box_star.visible = true;
  }

  /** Hides frame and picture; the marks stay. */
  showTopInfo(): void {
    const { img_color, img_icon } = this;
    img_color.visible = img_icon.visible = false;
  }
  showAllInfo(): void {
    const { img_color, img_icon } = this;
    img_color.visible = img_icon.visible = true;
  }

  /** Darkens the icon under a mark: done, chosen, locked. */
  showFlog(visible: boolean, mark = PathMgr.getRes('battleSet/bs_g.png')): void {
    this.box_flog.visible = visible;
    if (visible) this.img_flog.src = mark;
  }

  // --- Taps --------------------------------------------------------------------------------

  set clickType(type: EItemCilckType) {
    this.mouseEnabled = type === EItemCilckType.None ? false : null;
  }

  /** Replaces the tip that a tap opens. */
  addClickListener(owner: object, method: Method, param?: unknown): void {
    this.clickScript().customFun = ATools.handler2(owner, method, [param]);
  }

  private clickScript(): SItemIconTips {
    return this.getScript(SItemIconTips) ?? this.addScript(SItemIconTips);
  }

  /** Runs after each drawing of a prop, for callers that adjust it. */
  setPropLaterCallBack(method: Method, owner: object, param?: unknown): void {
    this.propLater = ATools.handler2(owner, method, [param]);
  }
  clearPropLaterCallBack(): void {
    this.propLater = null;
  }
}

function setPicture(image: Image, src: string | false | 0 | undefined): void {
  image.src = src || '';
  image.visible = Boolean(src);
}

/** Puts a picture upon another, whose only child it is. */
function setSign(on: Image, sign?: ItemLook['sign']): void {
  const image = (on.childAt(0) as Image | undefined) ?? (sign && on.addChild(new Image()));
  if (!image) return;
  setPicture(image, sign?.src);
  image.centerX = sign?.x ?? 0;
  image.centerY = sign?.y ?? 0;
  if (sign?.size) image.resize(sign.size, sign.size);
}

import { getSkinByGuiseTemId, getStarByCardId } from '#app/data/hero/cards';
import { PathMgr } from '#core/utils/PathMgr';
import { Label, type Skeleton } from '#engine';
import { EItemCilckType } from '#enums/EItemCilckType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import { Icon } from '../icon/Icon';
import { shine } from '../icon/lights';
import { starNumber } from '../icon/stars';

export interface HeroIcon extends Nodes<'components/HeroIcon'> {}

export interface HeroIconData {
  /** 0 for any hero of a star and a camp. */
  cardId?: number;
  level?: number;
  star?: number;
  team?: number;
  /** A skin, and whether it is worn. */
  guiseTemId?: number;
  guiseShow?: boolean;
}

/** The star from which heroes glow. */
const GLOWING = 10;

/** A hero as a square: in a roster, a formation, a reward. */
export class HeroIcon extends Icon {
  private ask: Skeleton | null = null;
  private count: Label | null = null;

  protected get texts(): Label[] {
    const { m_pLv, com_star, count } = this;
    return [m_pLv, starNumber(com_star.m_highStar), ...(count ? [count] : [])];
  }

  // --- What it shows -----------------------------------------------------------------------

  /** Resets all previous state, as cells are reused. */
  setData({ cardId = 0, level = 0, star = 0, team = 0, guiseTemId, guiseShow }: HeroIconData): void {
    const { itemIcon, img_empty, m_pLv, com_star } = this;
    if (cardId || !star) itemIcon.setItem(cardId && RoleAttrEnum.Hero, cardId, 0);
    else itemIcon.setSpecialHero(star, team);
    itemIcon.hideJobIcon();
    img_empty.visible = false;
    m_pLv.text = cardId || star ? level || '' : '';
    com_star.setData(star);
    this.showAsk(star >= GLOWING);
    if (guiseTemId && guiseShow) this.setGuiseTemId(guiseTemId);
  }

  setHeroCardId(cardId: number, level = 0): void {
    this.setData({ cardId, level, star: getStarByCardId(cardId) });
  }

  /** The bare frame. */
  setDefaultIcon(): void {
    this.setData({});
  }

  /** Shows an empty slot. */
  setEmpty(): void {
    this.setDefaultIcon();
    this.img_empty.visible = true;
  }

  /** Shows a plus on an empty slot. */
  showAdd(): void {
    this.img_empty.src = PathMgr.getComUiPath('com_add3');
  }

  /** Shows the hero in a skin. */
  setGuiseTemId(skinId: number): void {
    const picture = getSkinByGuiseTemId(skinId);
    if (picture) this.itemIcon.img_icon.src = picture;
  }

  /** Light round the frame. */
  showAsk(visible: boolean): void {
    this.ask = shine(this, 'hero', this.ask, visible);
  }

  /** Shows a count at the bottom; 0 hides it. */
  addNum(count: number): void {
    this.count?.destroy();
    this.count = null;
    if (!count) return;
    const label = new Label(count);
    this.count = this.addChild(Object.assign(label, COUNT));
    this.fitTexts();
  }

  // --- Single parts ------------------------------------------------------------------------

  setGray(gray: boolean): void {
    const { itemIcon, com_star } = this;
    itemIcon.setGray(gray);
    com_star.gray = gray;
  }
  setGrayIconOnly(gray: boolean): void {
    this.itemIcon.setGrayIconOnly(gray);
  }

  showJobIcon(job: number): void {
    const { itemIcon } = this;
    itemIcon.img_pType.src = PathMgr.getHeroJobIcon(job);
    itemIcon.showJobIcon();
  }
  hideJobIcon(): void {
    this.itemIcon.hideJobIcon();
  }
  showTeamIcon(team: number): void {
    const { itemIcon } = this;
    itemIcon.img_hType.src = PathMgr.getHeroTeamIcon(team);
    itemIcon.showTeamIcon();
  }

  /** Whether a tap opens the hero's tip. */
  showHeroTips(on: boolean): void {
    this.itemIcon.clickType = on ? EItemCilckType.Click : EItemCilckType.None;
  }
}

const COUNT = { right: 15, bottom: 15, fontSize: 22, color: '#FFFDF5', stroke: 3, strokeColor: '#101523' };

import { MsgTips } from '#app/components/pop/MsgTips';
import { HangUpData } from '#app/data/HangUpData';
import { getHeroIdByCardId, getNameByCardId } from '#app/data/hero/cards';
import { checkDiscussData, getDiscussData } from '#app/data/hero/comments';
import { TotemData } from '#app/data/TotemData';
import { HeroModel } from '#app/model/HeroModel';
import { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import type { Image } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { Setting } from '#enums/settings';
import type { DisscussionListInfo } from '#formats/messages/album';
import type { Nodes } from '#generated/nodes';
import { SkillRow } from '../skill/SkillRow';
import type { CommentEntry } from './HeroDiscussListItemView';
import { heatOf, showHeat } from './heat';

export interface HeroDiscussView extends Nodes<'hero/HeroDiscuss'> {}

interface DiscussData {
  /** Any card of a hero, or the id of a totem. */
  cardId: number;
  /** 0 for a hero, 1 for a totem. */
  type: number;
  /** Whether the screen may offer the input. */
  openDiscuss?: boolean;
}

const TOTEM = 1;
const TEXT_HERO_LIKED = 2060018;
const TEXT_TOTEM_LIKED = 1121014;
const MAX_LETTERS = 50;
const INPUT_HEIGHT = 70;
const TOTEM_HEAT = 10;
const TOTEM_SKILL_LEVELS = { active: 100, passive: 30 };

/** The comment board of a hero or a totem. */
export class HeroDiscussView extends AView<DiscussData> {
  override $viewName = 'HeroDiscussView';

  protected override reactions(): Reactions {
    return {
      [HeroNav.hero_263001]: ({ commontId }) => this.showBoard(commontId),
      [HeroNav.hero_263002]: () => this.showBoard(),
      [HeroNav.hero_263003]: heroId => heroId === this.heroId && this.showBoard(),
      [HeroNav.hero_263004]: () => this.showOwnComment(),
      [HeroNav.hero_263005]: () => {
        MsgTips.tipsInfo('举报成功');
        this.showBoard();
      },
      [HeroNav.onHeroMapInfoReq_1250001]: () => this.loadBoard(),
    };
  }

  private get isTotem(): boolean {
    return this.data.type === TOTEM;
  }
  /** The board's key: all stars of a hero share one. */
  private get heroId(): number {
    const { cardId } = this.data;
    return this.isTotem ? cardId : getHeroIdByCardId(cardId);
  }
  private get board(): DisscussionListInfo | undefined {
    return getDiscussData(this.heroId)?.info;
  }

  protected override onCreate(): void {
    const { cardId, openDiscuss = false } = this.data;
    this.box_totem.visible = this.isTotem;
    this.box_hero.visible = !this.isTotem;
    if (this.isTotem) this.showTotem(cardId);
    else this.showHero(cardId);
    this.setUpInput(openDiscuss);
    this.btn_like.on('click', this, this.onLike);
    this.loadBoard();
  }

  private showHero(cardId: number): void {
    this.lbl_name.text = getNameByCardId(cardId);
    this.icon_hero.setHeroCardId(cardId);
    new SkillRow(this.list_skill).showCard(cardId, Number.POSITIVE_INFINITY);
  }

  private showTotem(id: number): void {
    this.lbl_name.text = L.getLan(TotemData.getName(id) || 0);
    this.icon_totem.setData({ id, activeLv: 1, passives: [] });
    const passives = [1, 2, 3, 4].map(order => ({ order, level: TOTEM_SKILL_LEVELS.passive }));
    const totem = { id, activeLv: TOTEM_SKILL_LEVELS.active, passives };
    for (const [flag, image] of (this.box_totemSkills.children as Image[]).entries()) {
      const skill = flag
        ? TotemData.getSkillUpgradeConfig(id, flag, 1)
        : C.SkillCfg[TotemData.getUpgradeConfig(id, 1)?.skill ?? 0];
      image.visible = Boolean(skill?.icon);
      if (skill?.icon) image.src = PathMgr.getSkillIcon(skill.icon);
      image.on('click', this, () => R.notifyView(EEvent.TotemSkillTips, { flag, totem }));
    }
  }

  private setUpInput(isOffered: boolean): void {
    const isAllowed = HangUpData.curId >= setting(Setting.FirstCommentStage);
    const { com_input: input } = this;
    input.visible = isOffered && isAllowed;
    this.lbl_locked.visible = isOffered && !isAllowed;
    if (!isOffered) this.list.height += INPUT_HEIGHT;
    input.init({ cb: ({ text }) => text.trim() && HeroModel.DisscussionAddReq_263004(this.heroId, text) });
    input.setMaxChars(MAX_LETTERS);
    input.m_pInput.prompt = '请输入您的想法';
  }

  private loadBoard(): void {
    const isKnown = !checkDiscussData(this.heroId);
    OpeningRequests.askUnless(isKnown, () => HeroModel.DisscussionGetListReq_263003(this.heroId));
    if (isKnown) this.showBoard();
  }

  private showBoard(likedId = 0): void {
    const { board, heroId } = this;
    if (!board) {
      sayError('no comments of', heroId);
      return;
    }
    this.img_like.gray = board.islike;
    this.lbl_like.text = board.like;
    showHeat(this.box_fire, this.isTotem ? TOTEM_HEAT : heatOf(board.like));
    const comments = [...board.topLikes, ...board.topTimes];
    this.list.update(comments.map((info): CommentEntry => ({ info, heroId, isAddLike: info.id === likedId })));
  }

  private showOwnComment(): void {
    this.showBoard();
    this.list.scrollTo(this.board?.topLikes.length ?? 0);
  }

  private onLike(): void {
    const { board } = this;
    if (board?.islike) MsgTips.tipsError2Tag(this.isTotem ? TEXT_TOTEM_LIKED : TEXT_HERO_LIKED);
    else if (board) HeroModel.DisscussionLikeHeroReq_263002(this.heroId);
  }
}

import type { FilterChoice } from '#app/components/extend/TypeSelectList2';
import { MsgTips } from '#app/components/pop/MsgTips';
import { HeroData } from '#app/data/HeroData';
import {
  AlbumState,
  checkHeroTujianBagRed,
  getHeroTujianReward,
  getTuJainByTeam,
  getTuJianByJob,
} from '#app/data/hero/album';
import { getHeroJobByCardId, getHeroTeamByCardId } from '#app/data/hero/cards';
import { HeroModel } from '#app/model/HeroModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { HeroTujianPreview } from '../hero/preview/HeroTujianPreview';
import { type AlbumEntry, HeroTuJianItem } from './comp/HeroTuJianItem';
import { BagBaseView2 } from './verson2/BagBaseView2';
import { HeroBagItem } from './verson2/HeroBagItem';

const TEXT_NOTHING_TO_CLAIM = 2310005;
const TEXT_CLAIM_ALL = 2310006;
const COLUMNS = 4;

const isClaimable = (cardId: number): boolean => getHeroTujianReward(cardId) === AlbumState.Open;

/** The album tab: every card of one camp or job. */
export class HeroTujianBag extends BagBaseView2 {
  override readonly funType = EFuncType.HeroTuJian;
  override m_pSortType = TypeSort.Team;
  override m_pType = 1;
  override defaultType = 1;
  protected override readonly changes = [HeroNav.onHeroMapInfoReq_1250001, HeroNav.onHeroMapRewardReq_1250002];
  /** The first card with a reward to claim, to which the list has gone. */
  private claimable?: number;

  static checkRed(): boolean {
    return FuncUtils.FuncBtnShow(EFuncType.HeroTuJian) && checkHeroTujianBagRed();
  }

  private get cardIds(): number[] {
    return (this.m_pList.array as AlbumEntry[]).map(({ heroCfg }) => heroCfg.cardId);
  }

  protected override onCreate(): void {
    const { m_pList: list } = this;
    list.cell = HeroTuJianItem;
    list.columns = COLUMNS;
    list.gapY = 18;
    super.onCreate();
    list.gapX = Math.floor((list.width - HeroBagItem.SizeWidth * COLUMNS) / (COLUMNS - 1));
  }

  /** Asks at each showing until the album has come: a request may have been refused. */
  protected override onEnable(): void {
    const ask = () => HeroModel.HeroMapInfoReq_1250001();
    OpeningRequests.during(this, () => OpeningRequests.askUnless(HeroData.heroTujianRewardData, ask));
  }

  protected override reactions(): Reactions {
    return {
      ...super.reactions(),
      [HeroNav.onTujianOneKey]: () => this.claimAll(),
    };
  }

  override onSortTypeChange(choice: FilterChoice): void {
    const isSame = choice.sortType === this.m_pSortType && choice.type === this.m_pType;
    this.m_pSortType = choice.sortType;
    this.m_pType = choice.type;
    R.notifyView(EEvent.Bag_Type_Des, choice);
    // Back from the album page the list keeps its place.
    if (HeroTujianPreview.isClose && isSame && this.cardIds.length) {
      this.m_pList.redraw();
      this.showRedMarks();
      return;
    }
    if (!isSame) this.m_pList.scrollTo(0);
    // Two lists may have the same first card to claim.
    this.claimable = undefined;
    this.updateList();
  }

  override updateList(): void {
    if (!HeroData.heroTujianRewardData) return;
    const { m_pSortType: sortType, m_pType: type, m_pList: list } = this;
    const cards = sortType === TypeSort.Job ? getTuJianByJob(type) : getTuJainByTeam(type);
    this.fill(cards.map((heroCfg): AlbumEntry => ({ heroCfg, sortType })));
    const first = this.cardIds.findIndex(isClaimable);
    if (first >= 0 && this.cardIds[first] !== this.claimable) {
      list.stopDrag();
      list.scrollTo(first);
    }
    this.claimable = this.cardIds[first];
    this.showRedMarks();
  }

  private showRedMarks(): void {
    const groupOf = this.m_pSortType === TypeSort.Job ? getHeroJobByCardId : getHeroTeamByCardId;
    const cards = Object.keys(HeroData.heroTujianRewardData ?? {}).map(Number);
    R.notifyView(
      EEvent.Bag_CheckTeamRed,
      Object.fromEntries(cards.filter(isClaimable).map(card => [groupOf(card), 1])),
    );
  }

  override onItemSelect(index: number): void {
    const arrCardId = this.cardIds;
    R.notifyView(EEvent.HeroTujianPreview, { arrCardId, cardId: arrCardId[index] });
  }

  private claimAll(): void {
    if (!checkHeroTujianBagRed()) {
      MsgTips.tipsError2Tag(TEXT_NOTHING_TO_CLAIM);
      return;
    }
    const confirmHandler = () => HeroModel.HeroMapAllRewardResp_1250004();
    R.notifyView(EEvent.Tips2, { state: 'twoBtn', content: L.getLan(TEXT_CLAIM_ALL), confirmHandler });
  }
}

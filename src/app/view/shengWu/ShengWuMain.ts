import { whenGoodsChange } from '#app/components/base/whenGoodsChange';
import { ASkeleton } from '#app/components/model/ASkeleton';
import { ItemData } from '#app/data/ItemData';
import { mergeGains, ShengWuData } from '#app/data/ShengWuData';
import { HeroModel } from '#app/model/HeroModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { GameRulesConfig, GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { clamp } from '#engine';
import { TypeSort } from '#enums/ComEnums';
import { CAMPS } from '#enums/camps';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { RELIC_ANIMATIONS, RELIC_CLIP } from '#formats/campRelics';
import type { HalidomCamp } from '#formats/messages/relics';
import type { Gain } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { withoutValues } from './RelicAttributeRow';
import type { RelicTab } from './ShengWuMainTabItem';

export interface ShengWuMain extends Nodes<'shengWu/ShengWuMain'> {}

const TEXT_BENEFIT = 2200001;
const TEXT_LEVEL_TAB = 2200002;
const TEXT_GRADE_TAB = 2200003;
const LEVEL_TAB = 0;
const GRADE_TAB = 1;
const ATTRIBUTES_IN_A_LINE = 3;
/** What stands above and below a relic, its own height, and how far it may shrink and grow with the stage. */
const RELIC = { above: 108, below: 130, height: 236, least: 0.5, most: 2 };
const ARROW_BOTTOM = 290;
/** The width of the frame around the hall. */
const FRAME = 10;

/** The hero page's relic tab: one camp's relic, what it gives, and the panels that raise it. */
export class ShengWuMain extends AView {
  /** What the hero page reads of each tab. This one brings its own camp selector. */
  readonly funType = EFuncType.ShengWu;
  readonly m_pSortType = TypeSort.None;
  readonly m_pType = 0;
  readonly defaultType = 0;

  private camp = 1;
  private readonly animations = new Map<number, ASkeleton>();

  protected override onCreate(): void {
    this.left = this.right = this.top = this.bottom = 0;
    this.initRules();
    this.btn_left.on('click', this, () => this.selectCamp(this.camp - 1 || CAMPS.length));
    this.btn_right.on('click', this, () => this.selectCamp((this.camp % CAMPS.length) + 1));
    this.btn_preview.on('click', this, this.onPreview);
    this.list_tab.selectHandler = tab => this.showTab(tab);
    this.showRedPoints();
    this.box_relic.on('resize', this, this.fitRelic);
    this.fitRelic();
    this.list_tab.selectedIndex = LEVEL_TAB;
    this.campList.init(TypeSort.Team, this.camp, EFuncType.ShengWu);
    HeroModel.HalidomInfoReq_1359001();
  }

  protected override onEnable(): void {
    this.updateView();
  }

  protected override onDisable(): void {
    for (const animation of this.animations.values()) animation.stop();
  }

  protected override reactions(): Reactions {
    return {
      ...whenGoodsChange(() => this.showRedPoints()),
      [HeroNav.hero_1359001]: () => this.updateView(),
      [HeroNav.hero_1359002]: () => this.updateView(),
      [HeroNav.hero_1359005]: () => this.updateView(),
      [EEvent.Bag_ChangeType]: ({ funType, type }) => {
        if (funType !== EFuncType.ShengWu) return;
        this.camp = type;
        this.updateView();
      },
      [EEvent.ShengWu_220001]: body => {
        this.list_tab.selectedIndex = LEVEL_TAB;
        this.selectCamp(body?.camp || this.camp);
        this.updateView();
      },
      [EEvent.ShengWu_220002]: () => {
        this.list_tab.selectedIndex = GRADE_TAB;
        this.updateView();
      },
    };
  }

  /** Lets the relic fill the room between the texts. Of its hall, a low stage shows only the lower part. */
  private fitRelic(): void {
    const { width, height } = this.box_relic;
    this.box_hall.clipRect = { x: 0, y: FRAME, width, height: height - FRAME };
    const room = height - RELIC.above - RELIC.below;
    const scale = clamp(RELIC.least, RELIC.most, room / RELIC.height);
    this.point_relic.setScale(scale);
    const middle = RELIC.below + (RELIC.height * scale) / 2;
    this.point_relic.bottom = middle;
    for (const arrow of [this.btn_left, this.btn_right])
      arrow.bottom = Math.min(ARROW_BOTTOM, middle - arrow.height / 2);
  }

  private initRules(): void {
    const { desBar = 0, desCon = 0 } = C.FunctionOpenCfg[EFuncType.ShengWu] ?? {};
    this.btn_help.visible = Boolean(desBar && desCon);
    if (this.btn_help.visible) GameRulesConfig.addRulesConfig(GameRuleType.ShengWu, desBar, desCon);
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.ShengWu));
  }

  /** The selector announces the camp, and the view follows that. */
  private selectCamp(camp: number): void {
    this.campList.setType(camp);
  }

  private showTab(tab: number): void {
    this.levelPanel.visible = tab === LEVEL_TAB;
    this.gradePanel.visible = this.btn_preview.visible = tab === GRADE_TAB;
  }

  private onPreview(): void {
    R.notifyView(EEvent.ShengWuPreview, { camp: this.camp, grade: ShengWuData.getDataByCamp(this.camp)?.grade ?? 0 });
  }

  private updateView(): void {
    const relic = ShengWuData.getDataByCamp(this.camp);
    if (relic) {
      this.levelPanel.show(relic);
      this.gradePanel.show(relic);
      this.lbl_name.text = `${ShengWuData.getNameByCamp(relic.camp)} Lv.${relic.lv}`;
      this.lbl_benefit.text = L.getLanFM(TEXT_BENEFIT, ItemData.getTeamName(relic.camp));
      this.showTotal(relic);
      this.showAnimation();
    }
    this.showRedPoints();
  }

  private showTotal(relic: HalidomCamp): void {
    const isNew = !relic.lv && !relic.exp && !relic.grade;
    const gains = isNew ? firstGainsOf(relic.camp) : ShengWuData.getTotalAttr(relic.camp);
    gains.sort((a, b) => a.attr - b.attr || a.type - b.type);
    this.list_attr.array = gains;
    this.lbl_empty.visible = !gains.length;
    this.img_line2.visible = isNew || gains.length > ATTRIBUTES_IN_A_LINE;
  }

  private showAnimation(): void {
    const { camp } = this;
    for (const [other, animation] of this.animations) {
      animation.visible = other === camp;
      if (other !== camp) animation.stop();
    }
    const known = this.animations.get(camp);
    if (known) {
      if (known.isLoaded && this.isLive) known.play(RELIC_CLIP, true);
      return;
    }
    const animation = this.point_relic.addChild(new ASkeleton());
    this.animations.set(camp, animation);
    animation.load(PathMgr.getDragonbone(RELIC_ANIMATIONS[camp - 1], false), () => this.showAnimation());
  }

  private showRedPoints(): void {
    const tabs: RelicTab[] = [
      { text: L.getLan(TEXT_LEVEL_TAB), isRed: ShengWuData.checkLevelRed(this.camp) },
      { text: L.getLan(TEXT_GRADE_TAB), isRed: ShengWuData.checkGradeRed(this.camp) },
    ];
    this.list_tab.update(tabs);
    this.campList.showRed(Object.fromEntries(CAMPS.map(camp => [camp, Number(ShengWuData.checkCampRed(camp))])));
  }
}

/** What the first level and the first grade will strengthen. */
const firstGainsOf = (camp: number): Gain[] =>
  withoutValues(mergeGains(ShengWuData.getLevelUpConfig(camp, 1)?.attr, ShengWuData.getAdvanceConfig(camp, 1)?.attr));

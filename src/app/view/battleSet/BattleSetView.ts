import { PopUpComp } from '#app/components/pop/PopUpComp';
import { C } from '#app/config/C';
import { L } from '#app/config/L';
import { BattleSetData, type FormationReply } from '#app/data/BattleSetData';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { FormationModel } from '#app/model/FormationModel';
import { AUtils } from '#app/utils/AUtils';
import { GuideControll } from '#app/view/guide/GuideControll';
import { AView } from '#core/base/AView';
import { tellFeature } from '#core/features';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewMgr } from '#core/view/ViewMgr';
import { DESIGN, type Node, type Pointer } from '#engine';
import { TypeSort } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { FormationType as Type } from '#enums/formation';
import { GuideFinsType } from '#enums/guide';
import { FRAMES } from '#formats/kit';
import type { Nodes } from '../../../generated/nodes';
import type { BattleHeroItem } from './comp/BattleHeroItem';
import type { HeroEntry } from './comp/BattleSetItem';
import { lookAt } from './heroInfo';
import { type BattleSetMode, heroOf, modes, powerOf, type SweepMode, sweeps } from './modes';
import { PlaceDrag, type Places } from './PlaceDrag';
import { SBattleSetView } from './SBattleSetView';

export interface BattleSetView extends Nodes<'battleSet/BattleSetView'> {}

export interface BattleSetOptions {
  formationType: number;
  /** Runs when the formation is saved: the fight can begin. */
  cBack?: (() => void) | null;
  cBackObj?: unknown;
  /** For the feature whose formation it is. */
  extraParam?: unknown;
  sortType?: TypeSort;
  /** The arena's defence is set from somewhere else: the player is warned. */
  teamArena?: boolean;
}

const PLACES = 6;
const HEIGHT = 1150;
/** These formations only wait for others. */
const SAVED: readonly number[] = [Type.ARENA_DEF, Type.MINE_TEAM_WAR_DEF, Type.MINE_WAR_SAVE, Type.ARENA_TEAM];
const DEFENCES: readonly number[] = SAVED.filter(type => type !== Type.ARENA_TEAM);
/** The player may have come by an invitation, which a tap beside the window declines. */
const INVITED: Partial<Record<number, string>> = {
  [Type.ARENA_TEAM]: 'JJCTeamData.recruitTeamId',
  [Type.MINE_TEAM_WAR_ATK]: 'MineTeamData.recruitTeamId',
  [Type.MINE_WAR_SAVE]: 'MineTeamData.recruitTeamId',
};
const WARNING = '在此处修改阵容会导致竞技防守阵容同步修改，确定要继续吗？';

/** Here the player says who fights: six heroes in their places, and a totem. */
export class BattleSetView extends AView<BattleSetOptions> implements Places {
  override $viewName = 'BattleSetView';
  /** Heroes by their place, 0 where nobody stands. Nothing else changes before it is saved. */
  tempBattleSet: number[] = [];
  m_pTypeSort = TypeSort.Team;
  /** The camp or the job that the list shows, 0 for all. */
  m_pType = 0;
  private script!: BattleSetMode;
  private sweepScript?: SweepMode;
  private drag!: PlaceDrag;

  private get options(): BattleSetOptions {
    return this.viewInfo!.data!;
  }
  get formationType(): number {
    return this.options.formationType;
  }
  get extraParam(): unknown {
    return this.options.extraParam;
  }

  // --- Opening -----------------------------------------------------------------------------

  protected override onCreate(): void {
    const { formationType, options } = this;
    this.m_pTypeSort = options.sortType ?? TypeSort.Team;
    this.com_skip.setBattleType(formationType);
    this.script = new (modes.get(formationType) ?? SBattleSetView)(this);
    const Sweep = sweeps.get(formationType);
    this.sweepScript = Sweep && new Sweep(this);
    this.drag = new PlaceDrag(this, this.box_team, this);
    for (const [slot, place] of this.places.entries()) {
      place.formationType = formationType;
      place.setPos(slot + 1);
      const lens = this.lensOf(slot);
      lens.visible = false;
      lens.on('down', this, this.onLensDown);
      lens.on('click', this, this.onLook, [slot]);
    }
    Object.assign(this.m_pSort.build().img_ground, { src: PathMgr.getCommon(FRAMES.insetPaper.file), alpha: 1 });
    this.list_item.on('tap', this, this.onHeroTap);
    this.initButton();
    this.onRefresh();
    const isKnown = BattleSetData.getBattleTeamData(formationType).team.length > 0;
    if (isKnown || formationType === Type.ARENA_TEAM) this.initView();
    else FormationModel.getFormation(formationType);
  }

  /** Taller screens show more heroes. */
  override onResize(): void {
    this.height = HEIGHT + Math.max(0, R.app.stage.height - DESIGN.height);
  }

  /** Also when a window above it has closed. */
  override onRefresh(): void {
    const invitation = INVITED[this.formationType];
    if (!invitation) return;
    const decline = (): void => {
      tellFeature(invitation, 0);
      ViewMgr.history(this);
    };
    ViewMgr.setCallback(decline, this);
  }

  private initButton(): void {
    const { formationType } = this;
    const text = SAVED.includes(formationType) ? '保存' : '挑战';
    PopUpComp.setTitle(this, DEFENCES.includes(formationType) ? '英雄防守' : '英雄出战');
    this.btnFight.text = this.btnFight2.text = text;
    this.boxSweep.visible = this.sweepScript !== undefined;
    this.btnFight.visible = !this.boxSweep.visible;
    if (formationType === Type.ARENA_TEAM) this.com_skip.visible = false;
    for (const button of [this.btnFight, this.btnFight2]) button.on('click', this, this.onFight);
    this.btnSweep.on('click', this, this.onSweep);
  }

  private initView(): void {
    const { formationType } = this;
    this.script.getTeamData();
    if (this.checkEmptyFormation()) this.begin();
    this.tempBattleSet = this.tempBattleSet.map(id => (heroOf(formationType, id) ? id : 0));
    this.script.updateHero();
    const [isSwitched, isByJob] = C.FormationCfg[formationType]?.switch ?? [];
    if (isSwitched !== undefined) this.m_pTypeSort = isByJob ? TypeSort.Job : TypeSort.Team;
    // The bar tells at once how it begins, and the list follows.
    this.m_pSort.init(this.m_pTypeSort, this.onFilter, isSwitched !== undefined, this.onKind);
    this.checkAdmission();
    this.onHeroSet();
    this.updatePower();
  }

  /** An attack that was never set begins like the defence, and the other way round. */
  private begin(): void {
    if (this.formationType === Type.ARENA_ATK)
      this.tempBattleSet = [...BattleSetData.getBattleTeamData(Type.ARENA_DEF).team];
    if (this.formationType !== Type.MINE_TEAM_WAR_DEF) return;
    const { team, craftId } = BattleSetData.getBattleTeamData(Type.MINE_TEAM_WAR_ATK);
    this.tempBattleSet = [...team];
    this.com_totem.setCardId(craftId, this.formationType);
  }

  private readonly onKind = (kind: TypeSort): void => {
    this.m_pTypeSort = kind;
  };
  private readonly onFilter = (value: number): void => {
    this.m_pType = value;
    this.script.updateList();
  };

  override getObservers(): string[] {
    return [FormationModel.SaveSucc, FormationModel.SetUpdate, EEvent.jjc_1171026];
  }
  override handleMessage(name: string, body: unknown): void {
    if (name === FormationModel.SetUpdate) {
      if ((body as FormationReply).formationId === this.formationType) this.initView();
      else this.checkAdmission();
    } else if (name === FormationModel.SaveSucc) this.onSaved((body as { result?: number }).result);
    else if (this.formationType === Type.ARENA_TEAM) ViewMgr.history(this);
  }

  override toDestroy(): void {
    this.drag?.end();
    ViewMgr.removeCallback();
    R.notifyView(EEvent.SuperCloseGuard);
  }

  // --- Who stands where --------------------------------------------------------------------

  get places(): readonly BattleHeroItem[] {
    return [this.hero1, this.hero2, this.hero3, this.hero4, this.hero5, this.hero6];
  }
  private lensOf(slot: number): Node {
    return this[`img_see_${slot as 0}`];
  }

  heroAt(slot: number): HeroInfo | undefined {
    return heroOf(this.formationType, this.tempBattleSet[slot] ?? 0);
  }
  /** The place of a hero from 0, or -1. */
  getHeroUp(id: number): number {
    return this.tempBattleSet.indexOf(id);
  }
  checkEmptyFormation(): boolean {
    return !this.tempBattleSet.some(id => id > 0);
  }

  private put(slot: number, id: number): void {
    this.tempBattleSet[slot] = id;
    this.places[slot].setData(id);
    this.lensOf(slot).visible = id > 0;
  }

  private upHero(entry: HeroEntry): void {
    const slot = Array.from({ length: PLACES }, (_, i) => this.tempBattleSet[i] ?? 0).indexOf(0);
    if (slot < 0 || this.script.checkDead(entry.data)) return;
    while (this.tempBattleSet.length < PLACES) this.tempBattleSet.push(0);
    this.put(slot, entry.data.id);
    this.onChanged();
  }

  downHero(id: number): void {
    const slot = this.getHeroUp(id);
    if (id && slot >= 0) this.onTapped(slot);
  }

  /** A tap takes a hero out. */
  onTapped(slot: number): void {
    this.put(slot, 0);
    this.onChanged();
  }

  onMoved(from: number, to: number): void {
    const [carried, other] = [this.tempBattleSet[from], this.tempBattleSet[to] ?? 0];
    this.put(from, other);
    this.put(to, carried);
    this.onChanged();
    this.tellGuide(GuideFinsType.BattleSetMove);
  }

  isMoveWanted(): boolean {
    return GuideControll.isGMoveBatSet();
  }

  private onChanged(): void {
    for (const entry of this.entries) {
      const slot = this.getHeroUp(entry.data.id);
      Object.assign(entry, { select: slot >= 0, pos: slot + 1 });
    }
    this.list_item.redraw();
    this.onHeroSet();
    this.updatePower();
  }

  private onHeroSet(): void {
    const slots = Array.from({ length: PLACES }, (_, slot) => slot);
    for (const slot of slots) this.lensOf(slot).visible = this.heroAt(slot) !== undefined;
    this.com_halo.setHalos(slots.map(slot => this.heroAt(slot)?.cardId ?? 0));
  }

  private updatePower(): void {
    const heroes = this.tempBattleSet.flatMap((_, slot) => this.heroAt(slot) ?? []);
    this.com_power.text = heroes.reduce((sum, hero) => sum + powerOf(hero), 0);
  }

  private checkAdmission(): void {
    const row = C.FormationCfg[this.formationType];
    for (const id of [...this.tempBattleSet]) {
      const hero = HeroData.getHeroById(id);
      if (row && hero && !BattleSetData.checkHeroCon(hero, row)) this.downHero(id);
    }
  }

  // --- The list ----------------------------------------------------------------------------

  private get entries(): HeroEntry[] {
    return this.list_item.array as HeroEntry[];
  }

  /** The heroes who may be placed, of the camp or job that is chosen. */
  getHeroList(): HeroInfo[] {
    const list = this.m_pTypeSort === TypeSort.Job ? HeroData.getHeros2Job : HeroData.getHeroByTeam;
    const heroes = BattleSetData.checkHerosCon(this.formationType, list(this.m_pType, true));
    return heroes.filter(({ cardId }) => !HeroData.checkPup(cardId));
  }

  showHeroes(entries: HeroEntry[]): void {
    const text = C.FormationCfg[this.formationType]?.des;
    if (text) this.com_empty.setTips(L.getLan(text));
    this.com_empty.visible = !entries.length;
    this.list_item.visible = entries.length > 0;
    this.list_item.array = entries;
  }

  private onHeroTap(index: number): void {
    const entry = this.entries[index];
    if (entry.select) this.downHero(entry.data.id);
    else this.upHero(entry);
    this.tellGuide(GuideFinsType.BattleSetSelect);
  }

  private tellGuide(what: GuideFinsType): void {
    if (GuideControll.isGBattleSet()) this.doGuideStep('next');
    GuideControll.doFinishGuide(what);
  }

  // --- Looking at heroes -------------------------------------------------------------------

  /** It lies over a place, and is no way to carry the hero. */
  private onLensDown(pointer: Pointer): void {
    pointer.stopPropagation();
  }
  private onLook(slot: number): void {
    const hero = HeroData.getHeroById(this.tempBattleSet[slot]);
    if (!hero) return;
    ViewMgr.removeCallback();
    R.notifyView(EEvent.HeroInfoView, lookAt(hero));
  }

  // --- Saving ------------------------------------------------------------------------------

  private onSweep(): void {
    if (this.sweepScript?.check(true)) this.sweepScript.onSweep();
  }

  private onFight(): void {
    const go = (): void => this.fight();
    if (this.formationType === Type.ARENA_TEAM) go();
    else if (AUtils.checkFightCondi(this.formationType, go)) this.warn(go);
  }

  private warn(go: () => void): void {
    if (!this.options.teamArena) go();
    else R.notifyView(EEvent.Tips, { state: 'twoBtn', content: WARNING, confirmHandler: go });
  }

  private fight(): void {
    this.com_skip.saveSkip();
    this.script.onFight();
    GuideControll.doFinishGuide(GuideFinsType.BattleSetFight);
  }

  private onSaved(result = 0): void {
    if (result) {
      ports.toasts.tipsError('布阵失败');
      return;
    }
    const { cBack, cBackObj } = this.options;
    cBack?.call(cBackObj);
    ViewMgr.history(this);
  }

  // --- What the guide points at ------------------------------------------------------------

  get heroList(): Node {
    return this.list_item;
  }
  get fightBtn(): Node {
    return this.btnFight;
  }
  get unSelectNode(): Node | null {
    return this.list_item.getCell(this.entries.findIndex(({ select }) => !select)) ?? null;
  }
  get hero1Node(): Node | null {
    return this.places.find((_, slot) => this.heroAt(slot)) ?? null;
  }
  get hero2Node(): Node | null {
    return this.places.findLast((_, slot) => this.heroAt(slot)) ?? null;
  }
  checkNoHeroSel(): boolean {
    return this.entries.every(({ select }) => select);
  }
}

import { MsgTips } from '#app/components/pop/MsgTips';
import type { HeroInfo } from '#app/data/hero/HeroInfo';
import { getHeroByTeam } from '#app/data/hero/lists';
import { durationOf, XSTaskData } from '#app/data/XSTaskData';
import { XuanShangModel } from '#app/model/XuanShangModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import { TypeSort } from '#enums/ComEnums';
import { ALL_CAMPS } from '#enums/camps';
import { ProtoDef } from '#enums/ProtoDef';
import { type BountyCondition, meetAll, meets } from '#formats/bounty';
import type { MsgPubTask } from '#formats/messages/bounty';
import type { Nodes } from '#generated/nodes';
import { checkCanLock } from './actions';
import { autoFill } from './autoFill';
import { XSHeroCon } from './XSHeroCon';
import { XSTaskCondiItem } from './XSTaskCondiItem';
import type { BountyHero } from './XSTaskHeroItem';

export interface XSTaskInfoView extends Nodes<'xuanshang/XSTaskInfoView'> {}

const TITLE_SIZE = 27;
/** Without the hero list and the buttons. */
const STARTED_HEIGHT = 450;

const freeHeroes = (camp: number): HeroInfo[] => getHeroByTeam(camp).filter(({ id }) => !XSTaskData.checkHeroUp(id));

const listOrder = (a: BountyHero, b: BountyHero): number =>
  Number(b.con) - Number(a.con) ||
  b.data.star - a.data.star ||
  a.data.level - b.data.level ||
  b.data.team - a.data.team;

/** One bounty task, by its id: the heroes to send on it, or those who are on it. */
export class XSTaskInfoView extends AView<number> {
  override $viewName = 'XSTaskInfoView';

  private tInfo!: MsgPubTask;
  private conditions: readonly BountyCondition[] = [];
  /** The chosen heroes, in the order of choice. */
  private sHeros: HeroInfo[] = [];
  /** The hero in each slot. A removal leaves a gap, which the next choice fills. */
  private slotted: (HeroInfo | undefined)[] = [];
  private m_pTeam = ALL_CAMPS;
  private slots: XSHeroCon[] = [];
  private conditionIcons: XSTaskCondiItem[] = [];

  protected override onCreate(): void {
    const task = XSTaskData.getTaskInfo(this.data);
    const row = task && C.BouMisCfg[task.taskId];
    if (!row) return;
    this.tInfo = task;
    this.conditions = row.con;
    this.popUp.title = L.getLan(row.name);
    this.popUp.m_pTitle.fontSize = TITLE_SIZE;
    this.icon.setItemJSON(row.reward);
    this.slots = row.con.map(() => this.box_slots.addChild(new XSHeroCon()));
    this.conditionIcons = row.con.map(() => this.box_conditions.addChild(new XSTaskCondiItem()));
    this.fillSlots([]);
    if (task.endTime) this.showStarted();
    else this.offerChoice();
  }

  private showStarted(): void {
    this.box_choice.visible = false;
    this.height = STARTED_HEIGHT;
    this.lbl_timeTitle.text = '剩余时间';
    this.lbl_time.start(this.tInfo.endTime, { format: TimeUtils.format });
    for (const [i, { cardId, lv }] of this.tInfo.msgPartakeHero.entries())
      this.slots[i]?.show({ cardId, level: lv, star: C.HeroCfg[cardId]?.star });
  }

  private offerChoice(): void {
    this.lbl_time.text = TimeUtils.format(durationOf(this.tInfo));
    for (const [i, slot] of this.slots.entries()) slot.on('click', this, () => this.toggle(this.slotted[i]));
    this.list.on('tap', this, (index: number) => this.toggle(this.list.getItem<BountyHero>(index)?.data));
    this.filter.init(TypeSort.Team, camp => {
      this.m_pTeam = camp;
      this.listHeroes();
    });
    this.btn_auto.on('click', this, this.onAutoFill);
    this.btn_start.on('click', this, this.onStart);
    this.dimWhileWaiting(this.btn_start, ProtoDef.onXSAccept);
    this.whenDone(ProtoDef.onXSAccept, () => this.onAccepted());
    this.listHeroes();
  }

  /** A start that was sent before this window opened: of this task, or of another one with some of the same heroes. */
  private onAccepted(): void {
    if (XSTaskData.getTaskInfo(this.data)?.endTime === 0) this.onRefresh();
    else this.close();
  }

  /** A hero who was spent in another window can't be sent any more. */
  override onRefresh(): void {
    if (!this.tInfo || this.tInfo.endTime) return;
    const free = freeHeroes(ALL_CAMPS);
    this.sHeros = this.sHeros.filter(hero => free.includes(hero));
    this.slotted = this.slotted.map(hero => hero && (free.includes(hero) ? hero : undefined));
    this.showChoice();
    this.list.update(this.choices());
  }

  private listHeroes(): void {
    this.list.array = this.choices();
  }

  private choices(): BountyHero[] {
    const { conditions, sHeros } = this;
    const fits = (hero: HeroInfo) => !conditions.length || conditions.some(condition => meets(hero, condition));
    const entries = freeHeroes(this.m_pTeam).map(data => ({ data, select: sHeros.includes(data), con: fits(data) }));
    return entries.sort(listOrder);
  }

  private toggle(hero: HeroInfo | undefined): void {
    if (!hero) return;
    const isChosen = this.sHeros.includes(hero);
    const slot = this.slotted.indexOf(isChosen ? hero : undefined);
    if (slot < 0) return;
    this.slotted[slot] = isChosen ? undefined : hero;
    this.sHeros = isChosen ? this.sHeros.filter(each => each !== hero) : [...this.sHeros, hero];
    for (const entry of this.list.array as BountyHero[]) entry.select = this.sHeros.includes(entry.data);
    this.list.redraw();
    this.showChoice();
  }

  private fillSlots(heroes: HeroInfo[]): void {
    this.sHeros = heroes;
    this.slotted = this.conditions.map((_, i) => heroes[i]);
    this.showChoice();
  }

  private showChoice(): void {
    for (const [i, condition] of this.conditions.entries()) {
      this.slots[i].show(this.slotted[i]);
      this.conditionIcons[i].show(condition, meetAll(this.sHeros, [condition]));
    }
  }

  private onAutoFill(): void {
    this.fillSlots(autoFill(freeHeroes(ALL_CAMPS), this.conditions));
    this.listHeroes();
  }

  private onStart(): void {
    const { tInfo, sHeros, conditions } = this;
    if (!checkCanLock(tInfo)) return;
    if (sHeros.length < conditions.length || !meetAll(sHeros, conditions)) {
      MsgTips.tipsError('条件不满足');
      return;
    }
    const heroIds = sHeros.map(({ id }) => id);
    XuanShangModel.taskAccept(tInfo.id, heroIds);
    this.close();
  }
}

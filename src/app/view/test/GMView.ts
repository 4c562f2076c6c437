import type { ComCombo } from '#app/components/extend/ComCombo';
import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleData } from '#app/data/BattleData';
import { BattleModel } from '#app/model/BattleModel';
import { StatPanel } from '#client/StatPanel';
import { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { BattleView } from '../battle/BattleView';
import { HeroTujianPreview } from '../hero/preview/HeroTujianPreview';
import { command, grant, KINDS } from './commands';

export interface GMView extends Nodes<'test/GMView'> {}

/** The phases of the cross-server arena; the number before each is sent to the server. */
const PHASES = [
  ...['重置数据 *', '报名 开始 *', '报名 结束 *', '乱斗 开始 *', '乱斗 结束 *'],
  ...[
    '钻石8进4 开始 *',
    '钻石8进4     结束',
    '钻石4进2 开始 *',
    '钻石4进2     结束',
    '钻石2进1 开始 *',
    '钻石2进1    结束',
  ],
  ...[
    '王者8进4 开始 *',
    '王者8进4     结束',
    '王者4进2 开始 *',
    '王者4进2     结束',
    '王者2进1 开始 *',
    '王者2进1     结束',
  ],
].map((phase, i) => `${i}-${phase}`);

/** Props that testers need in bulk, by button caption. */
const GIFTS = { 绿魂: 11007, 紫魂: 11008, 兽血结晶: 11011, 龙血结晶: 11012, 水晶粉末: 11010, 铭魂: 11047 };
const PLENTY = 100_000_000;

const isNumber = (text: string): boolean => /^\d+$/.test(text);

/** The testers' console: it grants goods, moves the server's clocks, and switches what only testers see. */
export class GMView extends AView {
  override $viewName = 'GMView';
  private readonly chosen = new Map<ComCombo, number>();

  protected override onCreate(): void {
    this.choose(this.com_kind1, Object.keys(KINDS[0]));
    this.choose(this.com_kind2, Object.keys(KINDS[1]));
    this.choose(this.com_jjc, PHASES);
    this.txt_level.prompt = '100';
    this.txt_heroAttr.prompt = '输入英雄唯一ID';
    this.txt_switch.text = '1';
    for (const [name, prop] of Object.entries(GIFTS)) {
      this[`btn_${name as keyof typeof GIFTS}`].on('click', this, this.onAddProp, [prop]);
    }
    this.btn_add1.on('click', this, () => this.onItemAdd(1));
    this.btn_add2.on('click', this, () => this.onItemAdd(2));
    this.btn_jjc.on('click', this, this.onJJC);
    this.btn_battle.on('click', this, this.onPlayBattle);
    this.btn_level.on('click', this, this.onLevelAdd);
    this.btn_lucky.on('click', this, this.onLucky);
    this.btn_answer.on('click', this, this.onAnswer);
    this.btn_heroAttr.on('click', this, this.onHeroAttr);
    this.btn_signUp.on('click', this, this.onJJcSignUpNum);
    this.btn_hangUp.on('click', this, this.onHangupnum);
    this.btn_vipTask.on('click', this, this.onVipTask);
    this.btn_stat.on('click', this, this.onStat);
    this.btn_guide.on('click', this, this.onGuide);
    this.btn_tujian.on('click', this, this.onTujian);
    this.btn_funOpen.on('click', this, this.onFunOpen);
    this.btn_close.on('click', this, this.close);
  }

  private choose(combo: ComCombo, arr: string[]): void {
    this.chosen.set(combo, 0);
    combo.setData({ arr, index: 0, handle: index => void this.chosen.set(combo, index) }, this);
  }

  onItemAdd(line: 1 | 2): void {
    const kind = Object.values(KINDS[line - 1])[this.chosen.get(this[`com_kind${line}`]) ?? 0];
    if (kind === undefined) MsgTips.tipsError('不存在的类型');
    else grant(kind, this[`txt_id${line}`].text.trim(), this[`txt_num${line}`].text);
  }

  private onAddProp(prop: number): void {
    command(`@addItem 2 ${prop} ${PLENTY}`);
  }

  // --- Commands with the text of a field ---------------------------------------------------

  private onLevelAdd(): void {
    const level = this.txt_level.text || '100';
    if (isNumber(level)) command(`@lv ${level}`);
  }
  private onLucky(): void {
    const { text } = this.txt_lucky;
    if (text === '1' || text === '2') command(`@opentopic ${text}`);
  }
  private onAnswer(): void {
    const { text } = this.txt_answer;
    if (text === '0' || text === '1') command(`@answer ${text}`);
  }
  private onHeroAttr(): void {
    command(`@HeroAttr ${this.txt_heroAttr.text}`);
  }
  private onJJcSignUpNum(): void {
    command(`@arenarole ${this.txt_signUp.text || 64}`);
  }
  private onHangupnum(): void {
    command(`@thReward ${this.txt_hangUp.text || 64}`);
  }
  private onVipTask(): void {
    command(`@jumpVipTaskGroup ${this.txt_vipTask.text || 1}`);
  }

  // --- The arena between servers -----------------------------------------------------------

  private onJJC(): void {
    const phase = this.chosen.get(this.com_jjc);
    command(phase ? `@arenaState1 ${phase}` : '@arenaResetData1');
    this.img_state.src = PathMgr.getComUiPath('com_close');
    this.btn_jjc.currentState = ButtonState.GraySmall;
  }

  override getObservers(): NotificationName[] {
    return [EEvent.jjc_cross_gm];
  }
  override handleMessage(): void {
    this.img_state.src = PathMgr.getComMainPath('com_gou');
    this.btn_jjc.currentState = ButtonState.YellowSmall;
  }

  // --- Only here ---------------------------------------------------------------------------

  /** Plays a report that somebody sent in, or asks the server for a battle. */
  private onPlayBattle(): void {
    BattleView.GMSceneMapId = Number(this.txt_scene.text) || 0;
    const { text } = this.txt_battle;
    if (!text) {
      BattleModel.testBattle();
      return;
    }
    try {
      BattleData.createBattle(JSON.parse(text));
    } catch {
      MsgTips.tipsError('战报无法读取');
      return;
    }
    R.notifyView(EEvent.Battle_BattleView);
  }

  private onStat(): void {
    StatPanel.show(this.txt_stat.text !== '0');
  }

  private onGuide(): void {
    R.notifyView(EEvent.Demo_TweenView);
  }

  private onTujian(): void {
    const { text } = this.txt_tujian;
    if (text !== '0' && text !== '1') return;
    HeroTujianPreview.GM_SHOW_HEAD_ICON = text === '1';
    MsgTips.tipsInfo(HeroTujianPreview.GM_SHOW_HEAD_ICON ? '开启 图鉴显示头像' : '关闭 图鉴显示头像');
  }

  /** Holds until the tables come anew. */
  private onFunOpen(): void {
    const id = isNumber(this.txt_func.text) ? Number(this.txt_func.text) : 0;
    const row = C.FunctionOpenCfg[id];
    if (!id) return;
    if (!row) {
      sayError('功能id不存在', id);
      return;
    }
    row.defaultBtn = Number(this.txt_switch.text) || 0;
    MsgTips.tipsInfo(`${L.getLan(row.name)} ${row.defaultBtn ? '开启' : '关闭'}`);
  }
}

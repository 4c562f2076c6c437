import { JJCTeamData } from '#app/data/JJCTeamData';
import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { AUtils } from '#app/utils/AUtils';
import { AView } from '#core/base/AView';
import { FORMATION_SIZE, FormationType } from '#enums/formation';
import { TEAM_SIZE } from '#enums/teamArena';
import type { GArenaTeam, GArenaTeamFormation, GArenaTeamMember } from '#formats/messages/teamArena';
import type { Nodes } from '#generated/nodes';
import { showLineUp } from '../team/showTeam';
import { TeamSwap } from './TeamSwap';

export interface JJCTeamBattleSetView extends Nodes<'jjc/formation/JJCTeamBattleSetView'> {}

const POSITIONS = [0, 1, 2] as const;
const FULL_HEIGHT = 1334;
const SHORT_SCALE = 0.9;

/** The captain sets the order in which the members meet the opposing team, and starts the series. */
export class JJCTeamBattleSetView extends AView<{ team: GArenaTeam; formations: GArenaTeamFormation[] }> {
  /** The members by position. */
  private arrTeamData: (GArenaTeamMember | undefined)[] = [];

  protected override onCreate(): void {
    const { team, formations } = this.data;
    this.showBack();
    // Above the bar that comes with the back button.
    this.addChild(this.box_foot);
    this.lbl_enemy.text = team.nick;
    showLineUp(this.box_enemy_0, formations[0]?.heros);
    showLineUp(this.box_enemy_1, formations[1]?.heros);
    this.com_power.text = JJCTeamData.myTeamPower;
    this.com_skip.setBattleType(FormationType.ARENA_TEAM);
    this.box_skip.visible = this.com_skip.visible;
    this.btn_fight.on('click', this, this.onFight);

    const members = JJCTeamData.myTeamInfo?.team.members.slice(0, TEAM_SIZE) ?? [];
    const ordered = POSITIONS.map(i => members.find(({ order }) => order === i));
    // The others take the places that are left: a server may leave out the 0, or give all members the same order.
    const others = members.filter(member => !ordered.includes(member));
    this.arrTeamData = ordered.map(member => member ?? others.shift());
    const buttons = POSITIONS.map(i => this[`btn_team_${i}`]);
    const masks = POSITIONS.map(i => this[`img_mask_${i}`]);
    new TeamSwap(buttons, masks, (a, b) => this.swap(a, b));
    this.showMembers();
  }

  override onResize(): void {
    this.box_content.setScale(this.height < FULL_HEIGHT ? SHORT_SCALE : 1);
  }

  private swap(a: number, b: number): void {
    const { arrTeamData: members } = this;
    [members[a], members[b]] = [members[b], members[a]];
    this.showMembers();
  }

  /** A member whose line-up is unknown stands there with empty cells. */
  private showMembers(): void {
    for (const i of POSITIONS) {
      const member = this.arrTeamData[i];
      const { heros = [], totem } = JJCTeamData.myTeamFormation.find(({ rid }) => rid === member?.rid) ?? {};
      const cards = Array.from(
        { length: FORMATION_SIZE },
        (_, place) => heros.find(({ pos }) => pos === place)?.cardId ?? 0,
      );
      showLineUp(this[`box_heroes_${i}`], heros);
      this[`lbl_name_${i}`].text = member?.nick ?? '';
      this[`lbl_power_${i}`].text = AUtils.numberFormat(member?.power ?? 0);
      this[`halo_${i}`].setHalos(cards);
      this[`halo_${i}`].showTeam(i + 1);
      this[`totem_${i}`].setTotemId(totem);
      this[`totem_${i}`].setTeam(i + 1);
    }
  }

  private onFight(): void {
    this.com_skip.saveSkip();
    const order = POSITIONS.map(i => this.arrTeamData[i]?.rid ?? 0);
    JJCTeamModel.ArenaTeamFightReq_1171032(this.data.team.teamId, order);
    this.close();
  }
}

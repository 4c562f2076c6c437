import { ProtoDef } from '#enums/ProtoDef';
import { Setting } from '#enums/settings';
import { Refusal } from '../../tables/errors';
import { diamonds, prop } from '../../tables/give';
import { NICK_LENGTH } from '../../tables/rules';
import type { Feature } from '../feature';
import { canPay, pay } from '../goods';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { listRole, roleOf } from '../role';
import { setting } from '../setting';
import { bindIfValid } from './invitations';

/** Ideographs, and ASCII letters, digits and underscores. */
const LETTERS = /^[\u4e00-\ufa29\w]+$/;

/** A name costs a card, or diamonds without one. */
function payName(player: Player): void {
  const card = [prop(setting(Setting.RenameCard))];
  pay(player, canPay(player, card) ? card : [diamonds(setting(Setting.RenamePrice))]);
}

const naming: Feature = {
  answers: {
    [ProtoDef.RoleRenameResp]: (player, { nick, inviteCode }) => {
      const role = roleOf(player);
      if (nick.length > NICK_LENGTH || !LETTERS.test(nick)) refuse(Refusal.BadName);
      const neighbours = player.game.everybody(player.record.serverId);
      if (neighbours.some(other => roleOf(other).nick === nick)) refuse(Refusal.NameTaken);
      if (role.isNamed) payName(player);
      else bindIfValid(player, inviteCode);
      role.nick = nick;
      role.isNamed = true;
      listRole(player);
      return { nick };
    },
  },
};

export default naming;

import { BattleAttrType as Key } from '#enums/battle';
import type { ReportUnit } from '#formats/messages/fights';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Talent, talentValue } from '../../tables/battle/totems';
import { FULL, properties } from './Fighter';

export interface TotemSeat {
  id: number;
  activeLv: number;
  passives: readonly { order: number; level: number }[];
}

/** A totem in a fight. It can't be targeted, and attacks whenever its energy is full. */
export class FightingTotem {
  /** It has no formation slot; targeting treats it as standing in the middle. */
  readonly slot = 1;
  readonly skill?: Cfg<'SkillCfg'>;
  readonly attack: number;
  energy = 0;

  constructor(
    readonly id: number,
    readonly side: 0 | 1,
    private readonly totem: TotemSeat,
    /** Derived from its camp's attack. */
    attack: number,
  ) {
    this.attack = attack * (1 + this.talent(Talent.Attack) / 100);
    const row = [...tables.TotemUpCfg.values()].find(
      ({ totem: id, level }) => id === totem.id && level === totem.activeLv,
    );
    this.skill = tables.SkillCfg.get(row?.skill ?? 0);
  }

  /** The value of a talent, 0 for one that is not open. */
  talent(order: Talent): number {
    const level = this.totem.passives.find(passive => passive.order === order)?.level;
    return level ? talentValue(order, level) : 0;
  }

  /** A totem has no critical chance, armour break or the like of its own. */
  rate(_key: Key): number {
    return 0;
  }

  report(): ReportUnit {
    const { id, activeLv, passives } = this.totem;
    const talents = passives.map(({ order, level }) => [Key.TotemPasv1 + order - 1, level]);
    const values = { [Key.BatPreEnergy]: this.energy, [Key.MaxEnergy]: FULL, ...Object.fromEntries(talents) };
    return { i: this.id, t: id, l: activeLv, p: properties(values) };
  }
}

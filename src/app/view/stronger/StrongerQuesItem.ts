import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { AnswerRow } from './AnswerRow';

export interface StrongerQuesItem extends Nodes<'stronger/StrongerQuesItem'> {}

export class StrongerQuesItem extends AnswerRow<Cfg<'StrengthqaCfg'>> {}

import { ItemBox } from '#core/component/ItemBox';

export class JJCCrossGuestListItemView extends ItemBox {}

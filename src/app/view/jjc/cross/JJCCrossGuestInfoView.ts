import { AView } from '#core/base/AView';

/** The three stakes of a guess. It is a layout only: nothing opens it. */
export class JJCCrossGuestInfoView extends AView {}

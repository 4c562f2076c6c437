import { AView } from '#core/base/AView';

/** Guessing the king. It is a layout only: nothing opens it. */
export class JJCCrossGuestView extends AView {}

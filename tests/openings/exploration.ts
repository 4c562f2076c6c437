import { FIRST_STAGE } from '#formats/stage';
import type { Openings } from '.';

export default { HangUpLook: () => ({ id: FIRST_STAGE }) } satisfies Openings;

/** What points the player at something to do: the server's red points, and the reward for reading tips. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

export const RedDotInfo = record('RedDotInfo', {
  /** The function. */
  type: [1, 'int32'],
  hasRedPoint: [2, 'bool'],
});
export type RedDotInfo = Shape<typeof RedDotInfo>;

const hints = messages({
  [ProtoDef.onPromptAwardReq]: { request: {}, response: {} },
  [ProtoDef.onLoadRedDotReq]: { request: {}, response: { infos: [1, RedDotInfo, 'list'] } },
  [ProtoDef.onUpdateRedDotSystemResp]: { response: { infos: [1, RedDotInfo, 'list'] } },
});
export default hints;

declare module '../messages' {
  interface Messages extends Described<typeof hints> {}
}

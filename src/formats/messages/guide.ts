/** The progress of the guides: `largeGuide` are guides, `smallGuide` their steps. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages } from './describe';

/**
 * Each field pairs its number with its type. The reply to `SkipLargeGuide` marks its list as
 * optional, unlike the lists of `onGuideStep`.
 */
const guide = messages({
  [ProtoDef.GuideUploadStep]: {
    request: {
      smallGuide: [1, 'int32'],
      /** An `EGuideDotType`. */
      type: [2, 'int32'],
    },
    response: {},
  },
  [ProtoDef.onGuideStep]: {
    request: {},
    response: { largeGuide: [1, 'int32', 'list'], smallGuide: [2, 'int32', 'list'] },
  },
  [ProtoDef.SkipLargeGuide]: {
    request: { largeGuide: [1, 'int32'] },
    response: { largeGuide: [1, 'int32', 'optional list'] },
  },
});
export default guide;

declare module '../messages' {
  // Merges into the `Messages` interface of `../messages`, with types derived from the table
  // above, so an edit there changes them too.
  interface Messages extends Described<typeof guide> {}
}

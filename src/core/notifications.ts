import type { ViewInfo } from './view/ViewInfo';

/**
 * The body of each notification that opens a screen. A feature adds its own beside the controller that routes them:
 *
 *     declare module '#core/notifications' {
 *       interface Bodies {
 *         [EEvent.HeroMainView]: ViewData<HeroMainView>;
 *       }
 *     }
 *
 * Add `| undefined` where the body may be left out. A name without an entry takes any body.
 */
// biome-ignore lint/suspicious/noEmptyInterface: features merge their entries into it
export interface Bodies {}

/** The data that a view class opens with: the `Data` of its `AView<Data>`. */
export type ViewData<View extends { viewInfo: ViewInfo | null }> = NonNullable<NonNullable<View['viewInfo']>['data']>;

/** The arguments that follow a notification's name. A name that is only known at run time takes any body. */
export type BodyArguments<Name> = [Name] extends [keyof Bodies]
  ? undefined extends Bodies[Name]
    ? [body?: Bodies[Name]]
    : [body: Bodies[Name]]
  : [body?: unknown];

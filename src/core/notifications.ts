import type { EEvent } from '#enums/event/EEvent';
import type { HeroNav } from '#enums/event/HeroNav';
import type { MessageId, Reply } from '#formats/messages';
import type { ViewInfo } from './view/ViewInfo';

/**
 * The body of each notification that carries one. A feature adds its own beside the controller that opens a screen on
 * it, or else beside the code that posts it:
 *
 *     declare module '#core/notifications' {
 *       interface Bodies {
 *         [EEvent.HeroMainView]: ViewData<HeroMainView>;
 *       }
 *     }
 *
 * Add `| undefined` where the body may be left out. A name without an entry has none.
 */
// biome-ignore lint/suspicious/noEmptyInterface: features merge their entries into it
export interface Bodies {}

/** The data that a view class opens with: the `Data` of its `AView<Data>`. */
export type ViewData<View extends { viewInfo: ViewInfo | null }> = NonNullable<NonNullable<View['viewInfo']>['data']>;

export type NotificationName = EEvent | HeroNav | keyof Bodies;

/** The arguments that follow a notification's name. A name that is only known at run time takes any body. */
export type BodyArguments<Name extends NotificationName> = [EEvent] extends [Name]
  ? [body?: unknown]
  : [HeroNav] extends [Name]
    ? [body?: unknown]
    : Name extends keyof Bodies
      ? undefined extends Bodies[Name]
        ? [body?: Bodies[Name]]
        : [body: Bodies[Name]]
      : [];

type BodyOf<Name extends NotificationName> = Name extends keyof Bodies ? Bodies[Name] : undefined;

/** Handlers by notification name. */
export type Reactions = { readonly [Name in NotificationName]?: (body: BodyOf<Name>) => void };

/** The bodies of the notifications in a model's `relays`. */
export type Relayed<Model extends { relays: object }> = {
  [Id in keyof Model['relays'] as Model['relays'][Id] & string]: Id extends MessageId ? Reply<Id> : never;
};

import { _ATools } from '#client/tools/_ATools';
import { resources } from '#engine';

/** Shortcuts to the engine. */
export const ATools = {
  ..._ATools,

  /** For the console: the addresses of loaded resources that contain a text, or without one all resources. */
  debugRes: (part?: string) =>
    part ? resources.all.map(({ address }) => address).filter(address => address.includes(part)) : resources.all,
};

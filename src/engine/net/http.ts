import { fromUtf8 } from '../base/Bytes';
import { log } from '../base/log';
import { Call } from './Call';
import type { HttpRequest } from './transports';

const TIMEOUT_MS = 5000;
const FORM = { 'Content-Type': 'application/x-www-form-urlencoded' };

/** Single requests to a server. Each answers exactly once, with null after any failure; none is repeated. */
export const http = {
  text(request: HttpRequest, done: (reply: string | null) => void): void {
    const headers = request.headers ?? (request.body === undefined ? {} : FORM);
    new Call({ ...request, headers, cache: 'no-store' }, { limit: TIMEOUT_MS }, (reply, reason) => {
      if (!reply) log.error('a request failed', withoutQuery(request.url), reason);
      done(reply && fromUtf8(reply));
    });
  },

  /** A reply that is no JSON is a failure too. */
  json<T>(request: HttpRequest, done: (reply: T | null) => void): void {
    http.text(request, text => done(text === null ? null : parse(text, request.url)));
  },
};

function parse<T>(text: string, url: string): T | null {
  try {
    return JSON.parse(text);
  } catch (reason) {
    log.error('a reply can not be read', withoutQuery(url), reason);
    return null;
  }
}

/** Queries hold accounts and signatures, which are never logged. */
const withoutQuery = (url: string): string => url.split('?')[0];

import { call, http, type Method } from '#engine';

export type Params = Record<string, unknown> | string;
export type ReplyForm = 'JSON' | 'TEXT';
/** Called exactly once: with the reply and false, or with an empty record and true. */
export type Answer<T> = (reply: T, failed: boolean) => void;

/** One request to the platform server or the report host. */
export class HttpClient {
  /** Where the next request goes. Senders share it, so each sets it in the same step as it sends. */
  static serverUrl = '';

  static get<T>(callback: Answer<T> | null, target: unknown, params: Params, form: ReplyForm = 'JSON'): HttpClient {
    return new HttpClient().send('GET', callback, target, params, form);
  }

  static post<T>(
    callback: Answer<T> | null,
    target: unknown,
    params: Params,
    form: ReplyForm = 'JSON',
    headers: string[] = [],
  ): HttpClient {
    return new HttpClient().send('POST', callback, target, params, form, headers);
  }

  /** `headers` is a flat list of names and values. */
  send<T>(
    method: 'GET' | 'POST',
    callback: Answer<T> | null,
    target: unknown,
    params: Params,
    form: ReplyForm = 'TEXT',
    headers: string[] = [],
  ): this {
    const text = toQuery(params);
    const query = method === 'GET' && text ? `?${text}` : '';
    const request = {
      url: HttpClient.serverUrl + query,
      method,
      headers: pairs(headers),
      body: method === 'POST' ? text : undefined,
    };
    const answer = (reply: unknown, failed: boolean) => {
      if (callback) call(callback as Method, target, [reply, failed]);
    };
    if (form === 'TEXT') http.text(request, reply => (reply === null ? answer({}, true) : answer(reply, false)));
    // Callers read fields, so a reply that is not an object counts as a failure.
    else http.json(request, reply => (isRecord(reply) ? answer(reply, false) : answer({}, true)));
    return this;
  }
}

const isRecord = (reply: unknown): reply is object => typeof reply === 'object' && reply !== null;

/** Names and values as a query. What is absent is sent empty. */
function toQuery(params: Params): string {
  if (typeof params === 'string') return params;
  const pair = ([name, value]: [string, unknown]) => `${encodeURIComponent(name)}=${encodeURIComponent(toText(value))}`;
  return Object.entries(params).map(pair).join('&');
}

const toText = (value: unknown): string => (isRecord(value) ? JSON.stringify(value) : String(value ?? ''));

function pairs(list: string[]): Record<string, string> {
  const headers: Record<string, string> = {};
  for (let i = 0; i + 1 < list.length; i += 2) headers[list[i]] = list[i + 1];
  return headers;
}

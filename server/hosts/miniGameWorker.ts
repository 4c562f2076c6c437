import type { MiniGame } from '#adapter/miniGame';
import type { Published } from '#client/main';
import type { FieldEvent, WindowListener } from '#engine/host/GameWindow';
import { HOSTS } from '../../page/conf/settings';
import { takeAwayGlobals } from './bareGlobals';
import type { Start, ToGame, ToPage, Window } from './miniGameMessages';
import { useLocalNetwork } from './network';
import { makePlatform } from './platform';

declare function importScripts(...files: string[]): void;

const game = globalThis as unknown as Published;

// The game's own globals are fewer.
const run = importScripts;
const send = postMessage as (message: ToPage) => void;
const post = (...message: ToPage) => send(message);

let size: Window;
let listener: WindowListener | null = null;
let typed: ((text: string, event: FieldEvent) => void) | null = null;
const questions: ((answer: boolean) => void)[] = [];
const packages = new Set<string>();
/** The packaged scripts that have been read. */
const scripts = new Map<string, () => void>();
/** The platform of the host's players. */
const PLATFORM = 'https://platform.example';

const ask = (question: string, buttons?: readonly string[]) =>
  new Promise<boolean>(answered => post('ask', questions.push(answered) - 1, question, buttons));

/** Only files of a loaded package can run. */
function load(file: string): void {
  const [further] = /^(core|views)(?=\/)/.exec(file) ?? [];
  if (further && !packages.has(further)) throw new Error(`the package of ${file} is not there`);
  run(file);
  scripts.get(file)!();
}

const makeHost = ({ canvas, stored }: Start): MiniGame => {
  const texts = new Map(stored);
  return {
    canvas,
    size: () => size,
    store: {
      getItem: key => texts.get(key) ?? null,
      setItem(key, text) {
        texts.set(key, text);
        post('store', key, text);
      },
      removeItem(key) {
        texts.delete(key);
        post('store', key, null);
      },
    },
    listen(gameListener) {
      listener = gameListener;
    },
    openField(field, onTyped) {
      typed = onTyped;
      post('openField', field);
    },
    closeField: () => post('closeField'),
    restart: () => post('restart'),
    systemInfo: () => ({
      system: 'Android 13',
      brand: 'Quillmoor',
      model: 'stand-in',
      version: '8.0.0',
      SDKVersion: '3.0.0',
      pixelRatio: size.pixelRatio,
      benchmarkLevel: -1,
    }),
    autoCache: true,
    removeUnusedFiles: () => {},
    orientation: '',
    load,
    loadPackage: async name => void packages.add(name),
    showLoading: text => post('loading', text),
    alert: async (text, button) => void (await ask(text, [button])),
  };
};

/** Makes the browser's functions as strict as those that an adapter can build on a host's. */
function limitGlobals(): void {
  const { Blob, createImageBitmap, fetch: request, WebSocket: Connection } = globalThis;
  Object.assign(globalThis, {
    /** The whole reply comes at once. */
    async fetch(address: string, how?: RequestInit) {
      const reply = await request(address, how);
      const bytes = await reply.arrayBuffer();
      return { ok: reply.ok, status: reply.status, arrayBuffer: async () => bytes };
    },
    WebSocket: class extends Connection {
      constructor(address: string) {
        if (!address.startsWith('wss:')) throw new Error(`hosts refuse the plain connection ${address}`);
        super(address);
      }
      override send(data: unknown): void {
        if (!(data instanceof ArrayBuffer)) throw new TypeError('hosts send only an ArrayBuffer');
        super.send(data);
      }
    },
    /** There is no `Blob`, and the alpha of a decoded picture is not premultiplied: like that of a canvas. */
    async createImageBitmap(file: ArrayBuffer) {
      const picture = await createImageBitmap(new Blob([file]));
      const canvas = new OffscreenCanvas(picture.width, picture.height);
      canvas.getContext('2d')!.drawImage(picture, 0, 0);
      return canvas;
    },
  });
}

function start(from: Start): void {
  const { width, height, pixelRatio, top, query } = from;
  size = { width, height, pixelRatio, top };
  useLocalNetwork([HOSTS.miniGameFiles, HOSTS.reports, PLATFORM]);
  limitGlobals();
  takeAwayGlobals();
  const login = {
    uid: query.openId ?? 'minigame',
    token: '',
    platform: 'weixin',
    platformHost: PLATFORM,
    // A login empties them if they are left out.
    get channel() {
      return game.GameConst.channel;
    },
    get os() {
      return game.GameConst.os;
    },
  };
  Object.assign(globalThis, {
    define: (name: string, script: () => void) => scripts.set(name, script),
    miniGame: makeHost(from),
    platform: makePlatform(ask, login),
  });
  load('index.js');
  game.GameConst.client = game.GameConst.ClientEnum.Wx;
  game.GameConst.initWx({ query });
  game.SDKUtils.doLoginOptions(login);
}

addEventListener('message', ({ data }: MessageEvent<ToGame>) => {
  const [what, ...rest] = data;
  if (what === 'start') start(rest[0] as Start);
  else if (what === 'answer') questions[rest[0] as number](rest[1] as boolean);
  else if (what === 'typed') typed?.(rest[0] as string, rest[1] as FieldEvent);
  else if (what === 'resized') {
    size = rest[0] as Window;
    listener?.resized();
  } else (listener?.[what] as ((...values: unknown[]) => void) | undefined)?.(...rest);
});

/** Real hosts forbid `eval` and `new Function`; checks that this one does too. */
function forbidsTexts(): boolean {
  try {
    new Function('');
    return false;
  } catch {
    return true;
  }
}
if (!forbidsTexts()) throw new Error('this host was served without its policy');

import type { NativeRuntime } from '#adapter/nativeRuntime';
import type { Published } from '#client/main';
import { HOSTS } from '../../page/conf/settings';
import { useLocalNetwork } from './network';
import { makePlatform } from './platform';
import { ask } from './question';

const game = globalThis as unknown as Published;
const query = new URLSearchParams(location.search);
const platform = makePlatform(ask, { uid: query.get('openId') ?? 'native', token: '' });

interface Notice {
  id: number;
  title: string;
  content: string;
  /** Seconds until it is due. */
  countTime: number;
  extras: number;
}

/** The timers of the coming notices. A new one replaces that of the same id. */
const notices = new Map<number, ReturnType<typeof setTimeout>>();

/** The shell's methods, by their names on the bridge. */
const SHELL: Record<string, (argument: string) => unknown> = {
  showLoginFinish: platform.login,
  pay: order => platform.pay(JSON.parse(order)),
  copyText: platform.copyText,
  realName: platform.realName,
  switchServer: () => {},
  reportInfo: () => {},
  codeInit: () => {
    // A shell answers later. By then the build's configuration, which would overwrite the option, has run.
    if (query.has('proto')) setTimeout(() => game.NativeHelper.initGameOptions({ isProto: true }));
  },
  debugLog: () => {},
  share: message => platform.doShareMsg(JSON.parse(message), result => game.NativeHelper.onShareResult(result), null),
  registerMsgPush: text => {
    const { id, title, content, countTime, extras }: Notice = JSON.parse(text);
    const showNotice = async () => (await ask(`${title}：${content}`)) && game.NativeHelper.sdkPush({ jumpId: extras });
    clearTimeout(notices.get(id));
    notices.set(id, setTimeout(showNotice, countTime * 1000));
  },
};

/** Synchronous, as in a real shell, where files are local. */
function load(file: string): void {
  const request = new XMLHttpRequest();
  request.open('GET', file, false);
  request.send();
  if (request.status !== 200) throw new Error(`the shell has no file ${file}`);
  document.head.append(Object.assign(document.createElement('script'), { textContent: request.responseText }));
}

const nativeRuntime: NativeRuntime = {
  os: query.get('os') === 'ios' ? 'ios' : 'android',
  orientation: '',
  load,
  createClass: () => ({
    call: (method, argument) => SHELL[method.replace(/:$/, '')](argument),
    callWithBack: (done, method, argument) => done(String(SHELL[method.replace(/:$/, '')](argument) ?? '')),
  }),
};

useLocalNetwork(Object.values(HOSTS));
Object.assign(globalThis, { nativeRuntime });
const build = query.get('build') ?? 'index_native_mv';
if (!/^[\w-]+$/.test(build)) throw new Error(`build names one of this site's loaders, not ${build}`);
load(`${build}.js`);

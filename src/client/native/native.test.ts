import { beforeEach, expect, it, vi } from 'vitest';

/** What reached the shell's bridge and the host's `platform` object. */
let calls: unknown[][];
beforeEach(() => {
  vi.resetModules();
  vi.unstubAllGlobals();
  calls = [];
});

const shell = (os: 'android' | 'ios') => ({
  os,
  createClass: (name: string) => {
    calls.push([name]);
    return { call: (...args: unknown[]) => calls.push(args) };
  },
});

const load = async () => {
  const { NativeHelper } = await import('./NativeHelper');
  const { SDKUtils } = await import('./SDKUtils');
  const { GameConst } = await import('../GameConst');
  const { ALocalData } = await import('../tools/ALocalData');
  return { NativeHelper, SDKUtils, GameConst, ALocalData };
};

it.each([
  ['android', ['demo.JSBridge'], 'pay'],
  ['ios', ['JSBridge'], 'pay:'],
] as const)('speaks to a shell under %s', async (os, bridge, method) => {
  vi.stubGlobal('nativeRuntime', shell(os));
  const { NativeHelper, SDKUtils } = await load();
  NativeHelper.init();
  SDKUtils.sendPay({ id: 1 });
  expect(calls[0]).toEqual(bridge);
  expect(calls.at(-1)).toEqual([method, '{"id":1}']);
});

it('calls only methods that the host has, and works without a host', async () => {
  const { SDKUtils } = await load();
  SDKUtils.sendPay({ id: 1 });
  vi.stubGlobal('platform', { pay: (...args: unknown[]) => calls.push(args) });
  SDKUtils.sendPay({ id: 2 });
  SDKUtils.copyText('x');
  expect(calls).toEqual([[{ id: 2 }]]);
});

it('goes on where an older shell lacks a method, and the host throws', async () => {
  const fail = () => {
    throw new Error('no such method');
  };
  vi.stubGlobal('nativeRuntime', { os: 'android', createClass: () => ({ call: fail }) });
  vi.stubGlobal('platform', { sendReportInfo: fail });
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { NativeHelper, SDKUtils } = await load();
  NativeHelper.init();
  SDKUtils.sendReportInfo(2);
  const lines = logged.mock.calls.map(([line]) => line);
  expect(lines).toEqual([
    "the shell's codeInit failed",
    "the host's sendReportInfo failed",
    "the shell's reportInfo failed",
  ]);
});

it('sends debug lines to the shell as one text, and never the token', async () => {
  vi.stubGlobal('nativeRuntime', shell('android'));
  const { NativeHelper, GameConst } = await load();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  GameConst.DEBUG = true;
  NativeHelper.init();
  NativeHelper.doLoginOptions({ uid: 'ann', token: 'secret' });
  const lines = calls.filter(([method]) => method === 'debugLog').map(([, line]) => line);
  expect(lines[0]).toBe('doLoginOptions,{"uid":"ann"}');
  expect(lines.join()).not.toContain('secret');
});

it('applies the options of a shell, and keeps the other settings', async () => {
  const { NativeHelper, GameConst, ALocalData } = await load();
  Object.assign(GameConst, { platform: 'mv', channel: 'old', showGM: true, DEBUG: false, logoImg: 'logo' });
  NativeHelper.initGameOptions({ ISBN: '1', logoImg: '' });
  NativeHelper.doLoginOptions({ uid: '', token: '' });
  expect({ ...GameConst }).toMatchObject({ platform: 'mv', channel: '', showGM: false, ISBN: '1', logoImg: '' });
  expect(GameConst.uId).toBe(ALocalData.getOpenId());
  expect(GameConst.uId).toMatch(/^\d{10}$/);
});

it('passes the result of a share to the latest caller, once', async () => {
  const { NativeHelper } = await load();
  NativeHelper.sendShareMsg({}, () => calls.push(['first']), null);
  NativeHelper.sendShareMsg({}, (result: unknown) => calls.push([result]), null);
  NativeHelper.onShareResult({ code: 1 });
  NativeHelper.onShareResult({ code: 1 });
  expect(calls).toEqual([[{ code: 1 }]]);
});

import { expect, it } from 'vitest';
import { GameConst, type LaunchOptions } from './GameConst';

it("finds the archives at the platform's address or at a configured one", () => {
  Object.assign(GameConst, {
    platformHost: 'http://a/',
    serverId: 7,
    VERSION: '1',
    configUrl: 'http://b',
    configFile: '',
  });
  expect(GameConst.configHost('config')).toBe('http://a//?action=game.h5Download&file=config&sid=7&v=1');
  GameConst.configFile = 'mv';
  expect(GameConst.configHost('language')).toBe('http://b/mv/h5Download2.php?file=language&sid=7&channel=mv&v=1');
});

it("reads the inviter's id, also from a link that was cut", () => {
  GameConst.parseQuery({ N: '%E5%A4%9C%20x', R: 'abc', S: '12' });
  expect([GameConst.ivtNick, GameConst.ivtRid, GameConst.ivtSid, GameConst.ivtExt]).toEqual(['夜 x', 0, 12, '']);
  GameConst.parseQuery({ N: '%E5%A4' });
  expect(GameConst.ivtNick).toBe('%E5%A4');
});

it('keeps the values that it reads from the launch options', () => {
  const options: LaunchOptions = { query: { channel: 'wx1' }, referrerInfo: { appId: 'app' } };
  GameConst.initWx(options);
  expect(GameConst.channel).toBe('wx1');
  expect(options.platformOther).toEqual({ appId: 'app', path: '{"channel":"wx1"}' });
  GameConst.initWx({});
  expect(GameConst.channel).toBe('official');
});

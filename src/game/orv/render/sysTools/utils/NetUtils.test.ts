import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { Framework } from '#src/kelto/framework/Framework';
import { SimAPI } from '#src/simAPI/SimAPI';
import { OrvRender } from '../../OrvRender';
import { NetUtils } from './NetUtils';

const shot = vi.hoisted(() => ({ base64: 'pic' }));
vi.mock('./screenshot', () => ({ screenshot: (run: (base64: string) => void) => run(shot.base64) }));

let posted: string[];
beforeEach(() => {
  posted = [];
  vi.spyOn(SimAPI, 'sendURLRequest').mockImplementation((_url, body) => void posted.push(`${body}`));
});
afterEach(() => {
  vi.restoreAllMocks();
  OrvRender._this = null;
});

it('reports each text once, as one field and without secrets', () => {
  NetUtils.submitErrorInfo('卡牌 a&b token=abc');
  NetUtils.submitErrorInfo('卡牌 a&b token=abc');
  NetUtils.submitErrorInfo('卡牌 a&b token=abd');
  expect(posted.length).toBe(2);
  const form = new URLSearchParams(posted[0]);
  expect([...form.keys()]).toEqual(['errorInfo']);
  expect(form.get('errorInfo')).toMatch(/^\[区服名字：.*，角色id：.*，平台:.*\] ---> 卡牌 a&b token=\*\*\*\nbuild /);
});

it('reports a battle each time to the game server, its text once', () => {
  LoginInfo.loginOnlyID = 42;
  const sent: unknown[] = [];
  OrvRender._this = { send: (...notice: unknown[]) => sent.push(notice) } as never;
  const battle = { insid: 1001, fighttime: 1_700_000_000 } as never;
  NetUtils.uploadFightResult(battle);
  NetUtils.uploadFightResult(battle);
  expect(sent).toEqual(Array(2).fill(['sendSessionToServer', { operate: 0, errorfight: battle }, '1.33']));
  expect(posted.map(decodeURIComponent)).toEqual([
    expect.stringContaining('---> 战斗出错 insid: ,1001,fighttime: ,1700000000,onlyid: ,42'),
  ]);
});

it('sends pictures with a title, and none without one or without a picture', () => {
  for (const title of ['', '0', 'a\nb']) NetUtils.submitErrorImage(title);
  shot.base64 = '';
  NetUtils.submitErrorImage('c');
  expect(posted).toEqual([JSON.stringify({ type: 2, errorInfo: 'pic', errorTitle: 'a;b' })]);
});

it('reports what happens before the game has begun, and begins nothing', () => {
  Framework.instance = null;
  NetUtils.submitErrorInfo('no font');
  expect([posted.length, Framework.instance]).toEqual([1, null]);
});

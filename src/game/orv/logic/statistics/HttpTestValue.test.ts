import { expect, test } from 'vitest';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { HttpTestValue } from './HttpTestValue';

test('the address holds all values in their order, and none can end another', () => {
  GameArgs.args = { statisticsURL: '/stat' };
  const record = new HttpTestValue();
  const param1 = JSON.stringify({ arRoles: 2, newPlayer: true });
  Object.assign(record, { gameid: '1', qid: 'a&b#c', event: 7, param1 });
  expect(record.getResult()).toBe(
    '/stat?gameid=1&pf=&sid=0&qid=a%26b%23c&event=7&lv=0&inviter=&fps=0&os=unknown&browser=unknown&clientVer=&seeintro=0' +
      '&param1=%7B%22arRoles%22:2,%22newPlayer%22:true%7D',
  );
});

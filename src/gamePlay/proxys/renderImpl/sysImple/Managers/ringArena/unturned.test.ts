import { expect, test } from 'vitest';
import { postOf } from '#sample';
import { hear } from '#test/hear';
import { TestRealm } from '#test/TestRealm';
import { CSArenaCmd } from './CSArenaCmd';
import ringArena from './ringArena.sample';

test('whoever leaves before turning a card has it by mail on the next day, once', () => {
  const realm = new TestRealm([ringArena]);
  const [role] = realm.join('甲守');
  const { last } = hear(role);
  const ask = (querytype: number, parm2 = 0) => role.answer('31.3', { querytype, parm2 } as never);
  ask(CSArenaCmd.TYPE_UI);
  ask(CSArenaCmd.TYPE_FIGHT, last('31.4').targets[0].botid);
  for (let day = 0; day < 2; day++) {
    realm.clock.now += 86_400;
    role.turnDay();
  }
  const letters = postOf(role).of(role);
  // What else was left there comes in the same one.
  expect(letters.filter(({ text }) => text.includes('《跨泽擂台翻牌》'))).toHaveLength(1);
});

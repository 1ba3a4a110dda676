import { expect, test } from 'vitest';
import { hear } from '#test/hear';
import { TestRealm } from '#test/TestRealm';
import rank from './rank.sample';

const STAGES = 6;
const YEAR = 365 * 86_400;

test('who has passed the last stage is the first, however old the server is', () => {
  const realm = new TestRealm([rank]);
  const [player] = realm.join('守钟人');
  const { last } = hear(player);
  realm.clock.now += YEAR;
  player.did('stagePass', player.table('mydb_maoxianfuben_tbl').length);
  player.answer('16.1', { _type: STAGES } as never);
  expect(last('16.2').info?.[0]).toMatchObject({ szName: '守钟人' });
});

import { expect, test } from 'vitest';
import chapionship from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/chapionship/chapionship.sample';
import crossChapionship from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/crossChapionship/crossChapionship.sample';
import { TestRealm } from '#test/TestRealm';
import { postOf } from '../players/Post';

const DAY = 86_400;

test('nobody is rewarded for the tournaments of a new server that were closed to them', () => {
  const realm = new TestRealm([chapionship, crossChapionship], { opensToday: true });
  const [player] = realm.join('甲守');
  realm.enter(player);
  const rewarded = new Map<string, number>();
  for (let half = 0; half < 30; half++) {
    for (const { title } of postOf(player).of(player)) if (!rewarded.has(title)) rewarded.set(title, player.serverDay);
    realm.clock.now += DAY / 2;
    realm.tick();
  }
  // They open on the eighth day, and the second takes place on Sundays.
  expect([...rewarded]).toEqual([
    ['跨泽夺魁奖励', 13],
    ['夺魁赛奖励', 14],
  ]);
});

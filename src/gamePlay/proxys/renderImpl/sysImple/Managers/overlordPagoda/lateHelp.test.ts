/*
 * Checks that help asked for shortly before a season's end still arrives and counts for that
 * season.
 */
import { expect, test } from 'vitest';
import { postOf } from '#sample';
import { TestRealm } from '#test/TestRealm';
import { Climbers } from './Climbers';
import overlordPagoda from './overlordPagoda.sample';
import { PagodaAsk } from './pagodaRules';

const HOUR = 3600;

test.each([12, 2])('who asks for help %i hours before a season ends has it, also while they are away', (hours) => {
  const realm = new TestRealm([overlordPagoda], { start: { like: 100, level: 100 } });
  const [player] = realm.join('甲守');
  realm.clock.now = Climbers.season(player).end - hours * HOUR;
  realm.tick();
  const line = realm.enter(player);
  player.answer('31.173', { nType: PagodaAsk.HELP_ME, parm1: 0 } as never);
  // From here on the player is away, so only the realm's ticks can bring help.
  line.close();
  for (let i = 0; i < 24; i++) {
    realm.clock.now += HOUR;
    realm.tick();
  }
  const titles = Array.from(postOf(player).of(player), ({ title }) => title);
  // The order matters: help comes first, then the letter that closes the season.
  expect(titles).toEqual(['有人替你开了门', '霸主之塔赛季奖励']);
});

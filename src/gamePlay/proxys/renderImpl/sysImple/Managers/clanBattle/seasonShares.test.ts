/*
 * Plays a season of guild contests on a bare realm, without a window, and checks who gets the
 * letter that closes it. Five players join, fight, leave or found guilds at chosen hours. The
 * clock moves by hand, so the order of the jumps decides which week a step falls in.
 */
import { expect, test } from 'vitest';
import { guildsOf, postOf } from '#sample';
import { TestRealm } from '#test/TestRealm';
import { emClanbattleQueryType as Query } from './battleRules';
import clanBattle from './clanBattle.sample';

const HOUR = 3600;
const DAY = 24 * HOUR;

test('who fought for a guild and leaves on the last evening has their share of the season, who came in its last week has none', () => {
  const realm = new TestRealm([clanBattle]);
  const [master, leaver, joiner, late, founder] = realm.join('宗主', '走的人', '来的人', '晚来的', '新宗主');
  const guilds = guildsOf(master);
  const guild = guilds.found(master, '听雨楼', '');
  guilds.admit(guild, leaver);
  // However long the jump, one tick follows it.
  const goOn = (seconds: number): void => {
    realm.clock.now += seconds;
    realm.tick();
  };
  // Thursday, at eight in the evening.
  goOn(DAY + 8 * HOUR);
  const fight = (who: typeof master) =>
    who.answer('31.42', { queryType: Query.CBQT_FIGHT, tarPosVal: 1, parm: 1 } as never);
  fight(leaver);
  const lettersOf = (who: typeof master): string[] =>
    postOf(who)
      .of(who)
      .flatMap(({ text }) => (text.includes('赛季收官') ? [text] : []));
  // The Sunday evening on which the season ends.
  goOn(6 * DAY);
  guilds.admit(guild, late);
  // Six days and this one make it Thursday again, a week after the first fight.
  goOn(DAY);
  fight(late);
  goOn(3 * DAY);
  guilds.leave(leaver);
  guilds.admit(guild, joiner);
  guilds.found(founder, '半日闲', '');
  // Ten days after that fight the season is still open.
  expect(lettersOf(master)).toEqual([]);
  goOn(DAY);
  expect([master, leaver, joiner, late, founder].map((who) => lettersOf(who).length)).toEqual([1, 1, 0, 0, 0]);
  expect(lettersOf(leaver)[0]).toContain('听雨楼');
});

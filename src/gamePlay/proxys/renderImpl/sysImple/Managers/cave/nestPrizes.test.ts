/*
 * Checks on the server side alone who is paid for a beast, how much and how often. Players of a
 * test realm send requests straight to the cave sample, and their letters show what they got. A
 * fight takes two requests: "32.33" reckons the battle and enters the fighter, and "7.12" ends the
 * playback, upon which the blow lands. Between the two a test can let the beast leave. The clock
 * counts seconds and moves only when a test moves it; pass() or any request then lets the nests
 * catch up.
 */
import { expect, test, vi } from 'vitest';
import { postOf } from '#sample';
import type { Role } from '#server/game/Role';
import { pbMonsterNestOperate_eErrorCode as Code } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/pbMonsterNestOperate_eErrorCode';
import { hear } from '#test/hear';
import { TestRealm } from '#test/TestRealm';
import cave from './cave.sample';
import { eOperate, HELP, JOIN, nestKey } from './nestRules';

const HOUR = 3600;

interface Nests {
  readonly all: {
    readonly finder: Role;
    readonly key: number;
    readonly harms: readonly { readonly by: Role }[];
    isShared: boolean;
    life: number;
  }[];
}

/** Two players; the first one has found a beast, and both see it. */
function start() {
  const realm = new TestRealm([cave]);
  const [finder, other] = realm.join('甲守', '乙守');
  for (const who of [finder, other]) realm.enter(who);
  finder.answer('32.33', { operate: eOperate.FindBoss, bossid: 1, realm: 1 } as never);
  const nests = finder.everywhere.shared<Nests>('nests', () => ({ all: [] }));
  // The list also holds a beast that a robot found, so the first entry won't do.
  const nest = nests.all.find((each) => each.finder === finder)!;
  nest.isShared = true;
  const fight = (): void => {
    other.answer('32.33', { operate: eOperate.Fight, bossonlyid: nest.key, fighttype: 0 } as never);
    other.answer('7.12', {} as never);
  };
  const letters = (who: Role) => postOf(who).of(who);
  return { clock: realm.clock, fight, finder, letters, nest, other };
}

test('who found a beast has a gift, even if others were faster', () => {
  const { fight, finder, letters, nest, other } = start();
  // With one point of life left the next blow fells it.
  nest.life = 1;
  fight();
  // The finder never fought and gets only the finder's gift; the other one gets the prize of the
  // fight. Each has one letter.
  expect([finder, other].map((who) => letters(who).map(({ items }) => items.length > 0))).toEqual([[true], [true]]);
});

test('who calls it help to fight their own beast has used up a fight all the same', () => {
  const { finder, nest } = start();
  const { last } = hear(finder);
  finder.answer('32.33', { operate: eOperate.Login } as never);
  const before = last('32.33').playerinfo.fightcount;
  // The finder can't help themselves, so HELP is treated as JOIN and takes one of the day's
  // fights.
  finder.answer('32.33', { operate: eOperate.Fight, bossonlyid: nest.key, fighttype: HELP } as never);
  finder.answer('7.12', {} as never);
  expect(last('32.33').playerinfo.fightcount).toBe(before - 1);
});

test('a beast that leaves pays half to who has hurt it, and says so', () => {
  const { clock, fight, finder, letters, other } = start();
  const battle = other.battle.bind(other);
  // The battle runs as usual, but its harm is cut to 1, so the beast survives until its time is
  // up. A fighter of type JOIN earns the half however little they did.
  vi.spyOn(other, 'battle').mockImplementation((terms) => ({ ...battle(terms), harm: 1 }));
  fight();
  clock.now += 5 * HOUR;
  other.pass();
  expect(letters(other).map(({ title }) => title)).toEqual([expect.stringContaining('离开了')]);
  // The finder's gift is for a beast that falls, not for one that leaves.
  expect(letters(finder)).toEqual([]);
});

test('who is still fighting when a beast leaves gets their half, once', () => {
  const { clock, letters, nest, other } = start();
  nest.life = 1;
  other.answer('32.33', { operate: eOperate.Fight, bossonlyid: nest.key, fighttype: 0 } as never);
  // The fighter was entered when the battle began, so _leave pays them. It also sets life to 0, so
  // the blow that "7.12" brings later pays nothing more.
  clock.now += 5 * HOUR;
  other.pass();
  other.answer('7.12', {} as never);
  expect(letters(other).map(({ title }) => title)).toEqual([expect.stringContaining('离开了')]);
});

test('who has found a beast and shared it finds room there, however many robots have helped', () => {
  const { clock, fight, nest, other } = start();
  // In each minute a robot strikes with a chance of 1 - (899 / 900) ** 60, about 6%. The beast
  // must still stand after these 115 minutes.
  for (let minute = 0; minute < 115; minute++) {
    clock.now += 60;
    other.pass();
  }
  // No time passes from here to the fight, so the chance of another robot's blow is 0 and the
  // count can grow only by the player.
  const robots = nest.harms.length;
  fight();
  expect(nest.harms).toHaveLength(robots + 1);
});

test('a place stays free for who has found a beast, and help that did nothing brings nothing', () => {
  const realm = new TestRealm([cave]);
  // One finder and twelve helpers, who come first and take what places they can get.
  const [finder, ...helpers] = realm.join(...'甲乙丙丁戊己庚辛壬癸子丑寅'.split('').map((name) => `${name}守`));
  for (const who of [finder, ...helpers]) realm.enter(who);
  finder.answer('32.33', { operate: eOperate.FindBoss, bossid: 1, realm: 1 } as never);
  const [nest] = finder.everywhere
    .shared<Nests>('nests', () => ({ all: [] }))
    .all.filter((each) => each.finder === finder);
  nest.isShared = true;
  const fight = (who: Role, fighttype: number) => {
    const battle = who.battle.bind(who);
    // A harm of 2 is less than the hundredth of its life that a helper must reach to earn
    // anything.
    vi.spyOn(who, 'battle').mockImplementation((terms) => ({ ...battle(terms), harm: 2 }));
    who.answer('32.33', { operate: eOperate.Fight, bossonlyid: nest.key, fighttype } as never);
    who.answer('7.12', {} as never);
  };
  for (const who of helpers) fight(who, HELP);
  fight(finder, JOIN);
  expect(nest.harms.some(({ by }) => by === finder)).toBe(true);
  realm.clock.now += 5 * HOUR;
  finder.pass();
  // The finder joined and so gets half; the helper gets nothing.
  expect([finder, helpers[0]].map((who) => postOf(who).of(who).length)).toEqual([1, 0]);
});

test('who fells a stranger’s beast waits for the next one until that would have left', () => {
  const { clock, other } = start();
  const { last } = hear(other);
  const sent = vi.spyOn(postOf(other), 'send');
  // Asking every minute is harmless: a fight during the rest or against a fallen beast is just
  // refused. If a fall let the next robot's beast come sooner, there would be more than two
  // letters.
  for (let minute = 0; minute < 115; minute++) {
    clock.now += 60;
    other.answer('32.33', { operate: eOperate.MainUI } as never);
    for (const { boss } of last('32.33').fightboss) {
      other.answer('32.33', { operate: eOperate.Fight, bossonlyid: boss.onlyid, fighttype: HELP } as never);
      other.answer('7.12', {} as never);
    }
  }
  // That one, and the one that the other player has found.
  expect(sent.mock.calls.filter(([to]) => to === other).length).toBe(2);
});

test('whoever has the number of a beast that was not shared is invited, and nobody guesses it', () => {
  const { nest, other } = start();
  nest.isShared = false;
  const { all } = hear(other);
  // The second number is well formed, but no nest has it, so it is refused like any unknown one.
  for (const bossonlyid of [nest.key, nestKey(1, 1, 1)])
    other.answer('32.33', { operate: eOperate.SeeBoss, bossonlyid } as never);
  expect(all('32.33').map(({ ret = 0, showboss }) => [ret, !!showboss])).toEqual([
    [0, true],
    [Code.ERR_NoBoss, false],
  ]);
});

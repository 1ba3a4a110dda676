/*
 * Checks how strong a lent hero is: a mate lends one, the player hires it, and the offer and the
 * battle record must both show the same power.
 */
import { expect, test } from 'vitest';
import { TestRealm } from '#test/TestRealm';
import type { Answers } from '../Answers';
import { guildsOf } from './Guilds';
import { LoanMode, Loans } from './Loans';

const FIELD = 1001;

test.each([
  ['with all that it has at home', ['甲守', '乙守'], 1],
  ['no more than half as strong again as the player’s best', ['乙守'], 1.5],
])('a mate’s hero fights %s', (_, raised, share) => {
  const atHome: Answers = { lifts: () => ({ lev: 90, insqua: 4 }), adds: () => ({ attrs: '2_5000', hidden: '1_900' }) };
  const samples = [({ name }: { name: string }): Answers => (raised.includes(name) ? atHome : {})];
  const [own, mate] = new TestRealm(samples, { start: { like: 30 } }).join('甲守', '乙守');
  guildsOf(own).admit(guildsOf(own).found(own, '灯下客', ''), mate);
  const [hero] = mate.heroes.keys();
  // Lending comes first, since a mate's offers hold just what was lent that day, and hiring must
  // precede reading `guests`, which holds hired heroes alone.
  Loans.of(mate, LoanMode.ABYSS).lend(hero);
  const loans = Loans.of(own, LoanMode.ABYSS);
  const [{ cardlv, fightscore }] = loans.offers;
  loans.hire(mate.id, hero);
  const line = { infos: [{ cardonlyid: hero, postype: 0 }], guests: loans.guests };
  const { record } = own.battle({ insid: FIELD, line });
  const best = Math.max(...own.fighters.map(({ cardonlyid }) => own.powerOf(cardonlyid)));
  // The cap rounds down: with a best of 1001, a share of 1.5 gives 1501.
  const most = share === 1 ? mate.powerOf(hero) : Math.floor(share * best);
  expect([cardlv, fightscore, record.leftfightscore]).toEqual([90, most, most]);
});

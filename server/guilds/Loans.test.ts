import { expect, test } from 'vitest';
import { TestRealm } from '#test/TestRealm';
import type { Answers } from '../Answers';
import { guildsOf } from './Guilds';
import { LoanMode, Loans } from './Loans';

const FIELD = 1001;

test('a mate’s hero fights with all that it has at home', () => {
  const atHome: Answers = { lifts: () => ({ lev: 90, insqua: 4 }), adds: () => ({ attrs: '2_5000', hidden: '1_900' }) };
  const samples = [({ name }: { name: string }): Answers => (name === '乙守' ? atHome : {})];
  const [own, mate] = new TestRealm(samples, { start: { like: 30 } }).join('甲守', '乙守');
  guildsOf(own).admit(guildsOf(own).found(own, '灯下客', ''), mate);
  const [hero] = mate.heroes.keys();
  Loans.of(mate, LoanMode.ABYSS).lend(hero);
  const loans = Loans.of(own, LoanMode.ABYSS);
  const [{ cardlv, fightscore }] = loans.offers;
  loans.hire(mate.id, hero);
  const line = { infos: [{ cardonlyid: hero, postype: 0 }], guests: loans.guests };
  const { record } = own.battle({ insid: FIELD, line });
  expect([cardlv, record.leftfightscore]).toEqual([90, fightscore]);
});

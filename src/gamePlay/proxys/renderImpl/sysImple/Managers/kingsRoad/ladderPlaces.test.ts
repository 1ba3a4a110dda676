import { expect, test, vi } from 'vitest';
import { Realm } from '../../../../../../../server/game/Realm';
import type { Role } from '../../../../../../../server/game/Role';
import { readRules } from '../../../../../../../server/host/readSources';
import kingsRoad from './kingsRoad.sample';
import { KRAsk } from './krRules';

const rules = readRules();
const START = { like: 60, level: 100, deeds: {} };

/** Two players of one server, and what each is told. */
function start() {
  const realm = new Realm({ rules, samples: [kingsRoad], now: () => 1_735_700_000, start: START });
  return ['甲守', '乙守'].map((name) => {
    const role = realm.accounts.create(name, name) as Role;
    const heard = vi.spyOn(role, 'send');
    // biome-ignore lint/suspicious/noExplicitAny: a test looks into messages of every kind.
    const last = (cmd: string): any => heard.mock.calls.findLast(([told]) => told === cmd)?.[1];
    const ask = (eType: number, parm = 0, tarUllonlyId = 0) =>
      role.answer('31.71', { eType, parm, tarUllonlyId } as never);
    return { ask, last, role };
  });
}

test('players of one ladder meet, and know their places', () => {
  const [own, other] = start();
  other.ask(KRAsk.MATCH);
  other.ask(KRAsk.BATTLE);
  for (let i = 0; i < 200 && !own.last('31.73')?.dstInfo; i++) own.ask(KRAsk.MATCH);
  expect(own.last('31.73').dstInfo.simpleinfo.myname).toBe('乙守');
  own.ask(KRAsk.BATTLE);
  for (const { ask } of [own, other]) ask(KRAsk.MAIN);
  const [mine, theirs] = [own, other].map(({ last }) => last('31.72'));
  expect(mine.nMyRank).not.toBe(theirs.nMyRank);
  expect((mine.nMyRank - theirs.nMyRank) * (mine.dwVal - theirs.dwVal)).toBeLessThanOrEqual(0);
  // Who was attacked finds the fight, too, with both line-ups.
  other.ask(KRAsk.OWN_LOG);
  const [{ fightId, left, right }] = other.last('31.78').info;
  const text = new TextDecoder();
  expect([left, right].map(({ szName }) => text.decode(szName))).toEqual(['甲守', '乙守']);
  other.ask(KRAsk.BRIEFING, fightId);
  const { briefinginfo, formationDetail } = other.last('31.79');
  expect([briefinginfo.leftPlayer.name, briefinginfo.rightPlayer.onlyid]).toEqual(['甲守', other.role.id]);
  expect(formationDetail.right.filter(({ cardid }: { cardid?: number }) => cardid)).not.toHaveLength(0);
});

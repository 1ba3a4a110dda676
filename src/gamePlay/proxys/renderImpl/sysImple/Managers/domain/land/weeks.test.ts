/*
 * Plays two stories of held land in a TestRealm: a holder whose heroes grow, and a holder who
 * stays away. Cells are handed out directly through Lands, then the clock is moved and requests
 * are sent as a client would, so the checks see both the answers and the shared holdings.
 */
import { expect, test, vi } from 'vitest';
import { postOf } from '#sample';
import { hear } from '#test/hear';
import { TestRealm } from '#test/TestRealm';
import { DomainOperType } from '../DomainOperType';
import domain from '../domain.sample';
import { Lands } from './Lands';

const DAY = 86_400;

test('heroes who hold a cell grow with their player, and so do those who come for it', () => {
  const realm = new TestRealm([domain]);
  const [owner, onlooker] = realm.join('守田人', '过路人');
  for (const who of [owner, onlooker]) realm.enter(who);
  const { last } = hear(onlooker);
  // The spy only records; the real battle still runs.
  const battle = vi.spyOn(owner, 'battle');
  const [cell] = owner.table('mydb_SeizeTerritory_tbl');
  const [{ cardonlyid }] = owner.heroes.values();
  // The line names the hero by cardonlyid alone, so guardOf looks up the current level each time.
  Lands.of(owner).take(cell, owner, owner.now, { infos: [{ cardonlyid, postype: 0 }] });
  const look = () => {
    const at = { areatype: cell['领域编号|d'], cellindex: cell['领地位置|d'] };
    onlooker.answer('31.59', { opttype: DomainOperType.REQ_INFO, ...at } as never);
    const { cardinfos, fightscoreval } = last('31.67').info.formationInfo;
    return { level: cardinfos[0].cardinfo.cardlev, power: fightscoreval };
  };
  const young = look();
  // The hero changes after taking the cell, and the cell itself is not touched again.
  owner.updateHero({ cardonlyid, lev: 400, insqua: 20 });
  const old = look();
  expect([old.level, old.power > 10 * young.power]).toEqual([400, true]);
  realm.clock.now += DAY;
  realm.tick();
  expect(battle.mock.calls[0][0].by!.power).toBeGreaterThan(0.8 * old.power);
});

test('land of somebody who no longer comes goes to a stranger whom newcomers can beat, and its harvest home', () => {
  const realm = new TestRealm([domain]);
  const [gone, fresh] = realm.join('远行人', '新来客');
  const lands = Lands.of(gone);
  const cell = gone.table('mydb_SeizeTerritory_tbl')[0];
  const [{ cardonlyid }] = gone.heroes.values();
  lands.take(cell, gone, gone.now, { infos: [{ cardonlyid, postype: 0 }] });
  realm.enter(fresh);
  // Days add up over calls: 6 and then 1 make seven since the cell was taken.
  const holderAfter = (days: number) => {
    realm.clock.now += days * DAY;
    fresh.answer('31.59', { opttype: DomainOperType.REQ_LIST, areatype: cell['领域编号|d'] } as never);
    return lands.at(cell)!.owner;
  };
  expect(holderAfter(6)).toBe(gone);
  // Strangers are made with 0.9 of the guardian's power, so 1.2 leaves room.
  expect(holderAfter(1).power).toBeLessThan(1.2 * cell['怪物战力|d']);
  const [{ items, title }] = postOf(gone).of(gone);
  expect([title, items.length > 0]).toEqual(['领地被夺', true]);
});

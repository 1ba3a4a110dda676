import { worldLevelOf } from '../players/worldLevelOf';
import { BAG } from './Bag';
import { dayOf } from './calendar';
import type { Role } from './Role';

const HERO_EXP = 8;

/** What a client needs of a role that comes in, before the features say theirs. */
export function tellAll(role: Role, opened: number): void {
  const { amounts, bag, pieces } = role.belongings;
  role.send('2.13', { svropendate: opened });
  tellBase(role);
  role.send('2.10', { Ability: { 1: 5000, 2: 600, 3: 300, 8: 250 }, FightScore: role.teams[0].fightscore });
  role.send('3.14', { btBagType: BAG, btMaxSlots: role.bagPlaces });
  role.send('3.3', { btPosition: BAG, btOpenCount: role.bagPlaces, items: [...bag.items.values()] });
  role.send('3.41', { infos: [...pieces].map(([itemid, itemcount]) => ({ itemid, itemcount })) });
  role.send('3.45', {
    cards: [...role.heroes.values()].map((hero) => role.lifted(hero)),
    heroExp: amounts.get(HERO_EXP) ?? 0,
  });
  role.wardrobe.tellAll();
  role.send('7.1', { teams: role.teams, zhenfalev: role.arrayLevel });
}

/** Who the player is, how far they have come, and what time it is. */
export function tellBase(role: Role): void {
  const { amounts, maxExp } = role.belongings;
  role.send('2.12', {
    dwLevel: role.level,
    i64MaxExp: maxExp,
    nNowHp: 1,
    dwSvrTime: role.now,
    onlyid: role.id,
    zoneid: role.zone,
    platform: 1,
    worldlev: worldLevelOf(role),
    changenametime: role.renames,
    finalherobagsize: role.heroPlaces.size,
    buyherobagcount: role.heroPlaces.bought,
    rolecreatetime: role.today - dayOf(role.created),
    rolecreatets: role.created,
    histopstar: role.done('heroStar'),
    normalformationscore: role.power,
    resinfos: [...amounts].map(([restype, resvalue]) => ({ restype, resvalue })),
    vipdaily: role.vip.daily,
  });
}

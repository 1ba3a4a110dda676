import { sample } from '#sample';
import { featureOf } from './featureOf';
import { Walkers } from './Walkers';

/** A kind of creatures. */
const MONSTER = 3;
/** Ids on the map. Those of scenes are lower. */
const ME = 7;
const FIRST = 100;
/** Where a role comes to the world: the square at the ferry. */
const SQUARE = { map: 1, x: 22, y: 37 };
/** Ms for a cell. */
const SPEED = 260;
const DEAD = 1;
/** Seconds until the beaten are back. */
const BACK = 20;
const RISES = 5;
/** Cells within which monsters strike back, and those from which a role reaches its skill's target in time. */
const NEAR = 2;
const LATE = 2;
const REFUSED = 1;
const FULL = 1000;
/** What lives where. */
const monsters = [
  [1, 1000001, 44, 33],
  [1, 1000002, 52, 32],
  [1, 1000001, 64, 30],
  [2, 1000011, 14, 19],
  [2, 1000012, 30, 18],
  [2, 1000013, 48, 16],
  [3, 1000021, 20, 20],
  [3, 1000022, 36, 18],
  [3, 1000023, 44, 21],
] as const;

interface Prey {
  readonly id: number;
  readonly map: number;
  readonly x: number;
  readonly y: number;
  readonly baseid: number;
  life: number;
  /** The second at which it is back; 0 while it stands. */
  back: number;
}

const distance = (a: { x: number; y: number }, b: { x: number; y: number }): number =>
  Math.max(Math.abs(a.x - b.x), Math.abs(a.y - b.y));

/** The world that roles walk: gates lead from map to map, and monsters stand beside the way. */
export default sample((player) => {
  const gates = player.table('mydb_mapgate_tbl');
  const skills = player.table('mydb_skillinfo_tbl').filter((row) => row['targetType|d'] > 0 && row['level|d'] === 1);
  const walkers = Walkers.of(player);
  const cold = new Map<number, number>();
  const all = monsters.map(
    ([map, baseid, x, y], i): Prey => ({ id: FIRST + i, map, baseid, x, y, life: FULL, back: 0 }),
  );
  let place = SQUARE;
  let isThere = false;
  let life = FULL;
  let rises = 0;
  let line = 0;

  const rowOf = ({ baseid }: Prey) => player.row('mydb_monster_tbl', baseid)!;
  const strengthOf = (prey: Prey): number => Math.max(1, Number(rowOf(prey)['展示战力|d']));
  const show = (prey: Prey): void => {
    const row = rowOf(prey);
    const { baseid, id: dwTmpId, map: mapid, x, y } = prey;
    const strength = { dwOnlyID: 0, nowhp: prey.life, maxhp: FULL, nowMP: 0, maxMP: 0 };
    const feature = { ...strength, btCretType: MONSTER, level: row['等级|d'], resfeature: [row['战斗模型|d']] };
    player.send('121.2', { dwTmpId, name: row['怪物名称|s'], baseid, mapid, x, y, dir: 4, speed: 2 * SPEED, feature });
  };
  const tellFeature = (): void =>
    player.send('2.15', { dwTmpId: ME, feature: { ...featureOf(player, life, FULL), isPlayer: true } });
  /** The role stands on a map: it sees who is there. */
  const arrive = (): void => {
    const { map: mapid, x: ncurx, y: ncury } = place;
    player.send('2.1', { mapid, ncurx, ncury, dwTmpId: ME, dir: 4, m_byDefaultFace2: 4, currentLine: ++line });
    tellFeature();
    player.send('121.8', { skills: skills.map((row) => ({ itemid: row['id|d'], itemcount: 1 })) });
    tellLife(ME, life);
    for (const prey of all) if (prey.map === mapid && !prey.back) show(prey);
    walkers.enter(player, place);
  };
  const tellLife = (dwtmpid: number, nNowHP: number): void => {
    player.send('121.4', { dwtmpid, nNowHP, nMaxHp: FULL, nNowMp: 0, nMaxMp: 0, balancetype: 1 });
    if (dwtmpid === ME) walkers.live(player, nNowHP);
  };

  const strike = (prey: Prey, power: number): void => {
    const share = Math.min(0.5, Math.max(0.05, player.power / strengthOf(prey) / 4));
    prey.life = Math.max(0, prey.life - Math.ceil((FULL * share * power) / 100));
    tellLife(prey.id, prey.life);
    if (prey.life) return;
    prey.back = player.now + BACK;
    player.send('121.5', { dwTmpId: prey.id, curLifeState: DEAD });
  };
  /** Those who have been hurt strike back. */
  const suffer = (): void => {
    for (const prey of all) {
      if (prey.map !== place.map || prey.back || prey.life === FULL || distance(prey, place) > NEAR || !life) continue;
      life = Math.max(0, life - Math.ceil(FULL * Math.min(0.2, strengthOf(prey) / Math.max(1, player.power) / 10)));
      tellLife(ME, life);
      if (life) continue;
      rises = player.now + RISES;
      player.send('121.5', { dwTmpId: ME, curLifeState: DEAD });
    }
  };

  /** The fallen are back at the square. */
  const rise = (): void => {
    rises = 0;
    life = FULL;
    place = SQUARE;
    arrive();
    player.send('121.5', { dwTmpId: ME, curLifeState: 0 });
  };

  return {
    // A new page begins in the city.
    login: () => {
      isThere = false;
      walkers.leave(player);
      tellFeature();
    },
    // What the player is told of each new day knows nothing of the map.
    newDay: () => {
      if (isThere) tellLife(ME, life);
    },
    passes: () => {
      if (!isThere) return;
      walkers.dropAbsent();
      if (rises && player.now >= rises) rise();
      suffer();
      for (const prey of all) {
        if (!prey.back || player.now < prey.back) continue;
        Object.assign(prey, { back: 0, life: FULL });
        if (prey.map === place.map) show(prey);
      }
    },
    '121.1': ({ home }) => {
      isThere = !home;
      if (!isThere) walkers.leave(player);
      else if (life) arrive();
      else rise();
    },
    '2.15': ({ ncurx: x, ncury: y }) => {
      if (!isThere) return;
      const row = player.row('mydb_mapinfo_tbl', place.map)!;
      const isIn = x >= 0 && y >= 0 && x < row['width|d'] && y < row['height|d'];
      if (!life || !isIn || distance(place, { x, y }) > LATE) {
        player.send('2.16', { dwTmpId: ME, moveerrorcode: REFUSED, ncurx: place.x, ncury: place.y });
        return;
      }
      place = { map: place.map, x, y };
      const gate = gates.find(
        (each) => each['mapId|d'] === place.map && each['gateX|d'] === x && each['gateY|d'] === y,
      );
      if (!gate) {
        walkers.move(player, place);
        return;
      }
      place = { map: gate['dMapId|d'], x: gate['dGateX|d'], y: gate['dGateY|d'] };
      arrive();
    },
    '121.6': ({ skillid, target }) => {
      const row = skills.find((each) => each['id|d'] === skillid);
      const prey = all.find((each) => each.id === target && each.map === place.map && !each.back);
      const isSelf = target === ME;
      if (!isThere || !life || !row || !(isSelf || prey) || (cold.get(skillid) ?? 0) > player.now) return;
      if (isSelf !== !!row['isPositive|d']) return;
      if (prey && distance(prey, place) > row['castDistanceMax|d'] + LATE) return;
      cold.set(skillid, player.now + Math.floor(row['coldTime|d'] / 1000));
      player.send('121.7', { skillid, caster: ME, target, cold: row['coldTime|d'] });
      if (prey) strike(prey, row['power|d']);
      else {
        life = Math.min(FULL, life + 10 * row['power|d']);
        tellLife(ME, life);
      }
    },
  };
});

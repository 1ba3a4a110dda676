import type { pbFightResult, pbTowerRecord } from '#netData';
import type { Person, Player, StoredFight } from '#sample';
import {
  archiveOf,
  asList,
  heraldOf,
  isUnlocked,
  lookOf,
  News,
  rankBy,
  sample,
  storedFight,
  Tries,
  vipExtra,
} from '#sample';
import { sweepRule, TOWER_TEAMS, TowerAsk, VIP_SWEEPS } from './TowerAsk';

type Stored = Partial<pbTowerRecord>;

/** The battles for each floor that were the fastest and those of the lowest power, of all players. */
type Notable = Map<number, readonly [fastest: Stored, lowest: Stored]>;

const FUNCTION = 14;
const RANKED = 50;
/** All hear of who is the first on each tenth floor. */
const EVERY = 10;
/** `rectype` of the player's own record. */
const OWN = 2;
/** Among all rankings of the server. */
const RANKING = 4;
/** Of their power, what those use who begin at a higher level. */
const CAUTION = 0.8;

/** Battles for floor after floor, and sweeps of those that are done. */
export default sample((player) => {
  const floors = player.table('mydb_shilianzhitajiangli_tbl');
  const targets = player.table('mydb_shilianzhitamubiao_tbl');
  const tries = new Tries(player, sweepRule, () => ({
    buys: vipExtra(player, VIP_SWEEPS),
  }));
  const notable = player.shared<Notable>('towerRecords', () => new Map());
  const tops = player.shared('towerTops', () => new Map<Player, { floor: number; round: number }>());
  const own = new Map<number, Partial<pbTowerRecord>>();
  let top = 0;
  let claimed = 0;

  /** Robots are where their power would carry them. */
  const floorOf = ({ power }: Person): number => floors.filter((floor) => floor['推荐战力|d'] <= power).length;
  rankBy(player, RANKING, () => top, { worthOf: floorOf });
  const counts = () => ({ donetime: tries.used, topfloor: top });
  const sync = (): void =>
    player.send('16.25', {
      ...counts(),
      buyedtime: tries.bought,
      wipetime: tries.used,
      targetindex: claimed,
      rankinfo: { infos: ranking() },
    });

  const ranking = () => {
    const robots = player.robots.map((robot, i) => ({
      onlyid: robot.id,
      name: robot.name,
      headId: lookOf(player, robot),
      round: 3 + (i % 9),
      record: floorOf(robot),
    }));
    const players = [...tops].map(([{ frame, id, look, name }, { floor, round }]) => ({
      onlyid: id,
      name,
      headId: look,
      headframe: frame,
      round,
      record: floor,
    }));
    return [...players, ...robots]
      .filter(({ record }) => record > 0)
      .sort((a, b) => b.record - a.record || a.round - b.round)
      .slice(0, RANKED)
      .map((row, i) => ({ ...row, rank: i + 1 }));
  };

  const remember = (floor: number, fights: readonly Partial<pbFightResult>[], last: StoredFight): void => {
    const { id: fightid } = last;
    // It can be shown to others for a long time.
    archiveOf(player).keep(last);
    const info = {
      fightid,
      floor,
      name: player.name,
      nheadId: player.look,
      onlyid: player.id,
      round: Math.max(...fights.map(({ newroundsize = 0 }) => newroundsize)),
      fightscore: fights.reduce((sum, { leftfightscore = 0 }) => sum + Number(leftfightscore), 0),
    };
    const [fastest, lowest] = notable.get(floor) ?? [info, info];
    notable.set(floor, [
      info.round < (fastest.round ?? 0) ? info : fastest,
      info.fightscore < Number(lowest.fightscore) ? info : lowest,
    ]);
    own.set(floor, info);
    player.send('16.31', { infos: [{ ...info, rectype: OWN }] });
  };

  /** Records outlive their battles, which nobody can watch any longer then, and the names of those who hold them. */
  const shown = (info: Stored, rectype: number): Stored => {
    const isKept = storedFight(player, info.fightid ?? 0);
    const { look, name } = player.players.find(({ id }) => id === info.onlyid) ?? {};
    return {
      ...info,
      name: name ?? info.name,
      nheadId: look ?? info.nheadId,
      rectype,
      fightid: isKept ? info.fightid : 0,
    };
  };

  const tellRecords = (floor: number): void => {
    const mine = own.get(floor);
    if (mine) player.send('16.31', { infos: [shown(mine, OWN)] });
    player.send('16.32', { infos: (notable.get(floor) ?? []).map(shown) });
  };

  /** The code of a refusal, or 0 when the battle has begun. */
  const challenge = (index: number): number => {
    const floor = floors[index - 1];
    if (!floor || index > top + 1) return 1;
    if (floor['开服天数|d'] + 1 > player.serverDay) return 5;
    const fights = [floor['副本编号|d'], floor['二队副本编号|d'], floor['三队副本编号|d']].filter((id) => id > 0);
    // The first team is the main one until it has heroes of its own.
    if (fights.some((_, i) => i > 0 && !player.teams[TOWER_TEAMS[i]].infos.length)) return 3;
    const isNext = index > top;
    if (!isNext && !tries.take()) return 2;
    const records = fights.map((insid, i) => player.fight(insid, TOWER_TEAMS[i]));
    const [last] = player.lastFights;
    player.did('towerFight');
    const found = [...player.found()];
    player.play(records, (iswin) => {
      const isFirst = index === top + 1;
      // Asked for twice in a row, the next floor pays once.
      const pays = iswin && isFirst === isNext;
      const items = pays ? floor[isFirst ? '首通奖励|s' : '通关奖励|s'] : '';
      if (iswin) remember(index, records as Partial<pbFightResult>[], last);
      if (iswin && isFirst) {
        top = index;
        if (!(top % EVERY) && ranking().every(({ record }) => record < top))
          heraldOf(player).celebrate(player, News.FIRST_ON_FLOOR, top);
        tops.set(player, { floor: top, round: own.get(top)?.round ?? 0 });
        player.did('towerFloor');
      }
      const prizeitems = [...asList(items), ...found];
      const tell = () => player.send('16.30', { ...counts(), iswin, prizeitems, insid: fights.at(-1) });
      return { items, result: { items: found }, tell };
    });
    return 0;
  };

  const sweep = (index: number) => {
    const floor = floors[index - 1];
    const thecode = !floor || index > top ? 1 : tries.take() ? 0 : 2;
    if (thecode) return { thecode };
    player.did('towerFight');
    return { daywipetime: tries.used, prizeitems: player.earn(floor['扫荡奖励|s']) };
  };

  /** All up to this one: they are claimed in their order. */
  const claim = (index: number) => {
    const due = targets.slice(claimed, index);
    const thecode = index <= claimed ? 2 : due.length && due.every((row) => row['目标参数|d'] <= top) ? 0 : 1;
    if (thecode) return { thecode };
    claimed = due.at(-1)!['索引|d'];
    return { theindex: claimed, prizeitems: player.gain(due.map((row) => row['奖励|s']).join('|')) };
  };

  const buy = (): void => {
    const code = { done: 0, none: 1, poor: 2 }[tries.buy()];
    player.result('16.33', code, { parm1: tries.bought });
  };

  return {
    opensWith: FUNCTION,
    begin: () => {
      top = floors.filter((floor) => floor['推荐战力|d'] <= player.power * CAUTION && !floor['二队副本编号|d']).length;
      if (!top) return;
      tops.set(player, { floor: top, round: 9 });
      player.did('towerFloor', top);
    },
    login: () => {
      player.send('16.31', { infos: Array.from(own.values(), (info) => shown(info, OWN)) });
      sync();
    },
    newDay: sync,
    ends: () => void tops.delete(player),
    '16.24': ({ parm1, querytype }) => {
      if (!isUnlocked(player, FUNCTION)) sync();
      else if (querytype === TowerAsk.CHALLENGE) {
        const code = challenge(parm1);
        if (code) player.result('16.27', code);
      } else if (querytype === TowerAsk.SWEEP) player.send('16.34', sweep(parm1));
      else if (querytype === TowerAsk.BUY) buy();
      else if (querytype === TowerAsk.TARGET) player.send('16.35', claim(parm1));
      else if (querytype === TowerAsk.RECORDS) tellRecords(parm1);
      else sync();
    },
  };
});

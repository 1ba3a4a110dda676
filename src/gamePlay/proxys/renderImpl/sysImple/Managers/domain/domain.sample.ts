import type { Answer, Asked } from '#game';
import type { Person, Player } from '#sample';
import { asList, FullLine, homeOf, lookOf, nameFor, oneOf, plain, postOf, postsOf, sample } from '#sample';
import { DomainOperType as Oper, DomainRecType as Rec } from './DomainOperType';
import type { Spare } from './domainRules';
import { empty, foundAfter, params, settlements } from './domainRules';
import type { Holding } from './land/Lands';
import { broughtBy, gathered, guardOf, Lands, ownerOf } from './land/Lands';
import { pbTerritoryErrCode as Ret } from './pbTerritoryErrCode';

type Record = NonNullable<Answer<'31.90'>['infos']>[number];

/** The line-up that takes cells, as `AdvFmtType` numbers it. */
const LINE = 3;
const WHOLE = 10_000;
/** Seconds between two strangers who would like a player's cells. */
const VISIT = 6 * 3600;
/** Visits that are made up for after the player was away. */
const MOST_VISITS = 3;
const KEPT_RECORDS = 30;

/** The earth's veins: an own territory, and cells that players take from each other. */
export default sample((player) => {
  const lands = Lands.of(player);
  const line = new FullLine(player, LINE);
  const records = player.everywhere.shared('territory records', () => new Map<string, Record[]>());
  /** Who hasn't read the latest of theirs yet. */
  const unread = player.everywhere.shared('territory news', () => new Set<Person['id']>());
  /** How everybody hears that their cells have changed, by id. */
  const owners = player.everywhere.shared('territory owners', () => new Map<Person['id'], () => unknown>());
  /** The area that everybody has looked at last, by id. */
  const looks = player.everywhere.shared('territory looks', () => new Map<Person['id'], number>());
  const own = { level: 1, since: player.now, spare: new Map() as Spare };
  const tries = { free: player.setting(params.challenges), since: 0, bells: 0 };
  const unlocked = new Set<number>();
  let visited = player.now;
  /** Whom the player has last seen in a cell. */
  let met: Holding | undefined;

  const ownRow = () => player.row('mydb_MyTerritory_tbl', own.level)!;
  const held = () => lands.of(player);
  const busy = () => held().flatMap(({ guard }) => guard.fighters.map(({ cardonlyid }) => cardonlyid));
  postsOf(player).set('territory', (hero) => busy().includes(hero));
  const cellAt = ({ areatype, cellindex }: Pick<Asked<'31.59'>, 'areatype' | 'cellindex'>) =>
    player.rowWith('mydb_SeizeTerritory_tbl', { '领域编号|d': areatype, '领地位置|d': cellindex });

  /** Free challenges come back one by one. */
  const recover = (): boolean => {
    const each = player.setting(params.recovery);
    const most = player.setting(params.challenges);
    const back = tries.free < most ? Math.floor((player.now - tries.since) / each) : 0;
    if (back <= 0) return false;
    tries.free = Math.min(most, tries.free + back);
    tries.since = tries.free < most ? tries.since + back * each : 0;
    return true;
  };
  /** Who was once strong enough may always come back. */
  const unlock = (): boolean => {
    const known = unlocked.size;
    for (const row of player.table('mydb_Territory_tbl'))
      if (player.level >= row['所需等级|d'] && player.power >= row['所需战力|d']) unlocked.add(row['领域编号|d']);
    return unlocked.size > known;
  };

  const tell = (bcellchanged = false): void => {
    recover();
    unlock();
    player.send('31.60', {
      curselflevel: own.level,
      curchallengecount: tries.free,
      snatchstarttime: own.since,
      formulacounter: settlements(player.now - own.since, ownRow()['挂机时间上限|d']),
      formulaitems: leftover(),
      crossprotectendtime: shelter(),
      occupiedcards: busy(),
      challengecountlastchangetime: tries.since,
      bcellchanged,
      unlockarea: [...unlocked],
      protectitemused: tries.bells,
    });
  };
  /** Items that are whole because of what stayed last time: the client counts all others itself. */
  const leftover = () => {
    const { '挂机时间上限|d': most, '期望挂机道具奖励|s': finds } = ownRow();
    const seconds = player.now - own.since;
    const fresh = new Map(foundAfter(finds, seconds, most).map(({ itemcount, itemid }) => [itemid, itemcount]));
    return foundAfter(finds, seconds, most, own.spare)
      .map(({ itemcount, itemid }) => ({ itemid, itemcount: itemcount - (fresh.get(itemid) ?? 0) }))
      .filter(({ itemcount }) => itemcount > 0);
  };
  const shelter = (): number => {
    const end = lands.shelterOf(player);
    return end > player.now ? end : 0;
  };
  const shelterOf = (holding: Holding): number =>
    lands.isSafe(holding, player.now) ? lands.shelterOf(holding.owner) : 0;

  const tellArea = (areatype: number): void => {
    const infos = lands.in(areatype).map((holding) => ({
      areatype,
      cellindex: holding.cell['领地位置|d'],
      playername: named(player, holding.owner),
      headid: lookOf(player, holding.owner),
      headframeid: holding.owner.frame ?? 0,
      snatchstarttime: holding.since,
      protectendtime: shelterOf(holding),
      itemids: broughtBy(holding, player.now).found.map(({ itemid }) => itemid),
    }));
    player.send('31.66', { askeronlyid: player.id, areatype, infos });
  };
  const detailOf = (holding: Holding) => {
    const { cell, guard, owner, since } = holding;
    const { found, minutes } = broughtBy(holding, player.now);
    return {
      areatype: cell['领域编号|d'],
      cellindex: cell['领地位置|d'],
      playeronlyid: owner.id,
      playername: named(player, owner),
      headid: lookOf(player, owner),
      headframeid: owner.frame ?? 0,
      snatchstarttime: since,
      formulacounter: minutes,
      formulaitems: found,
      protectendtime: shelterOf(holding),
      level: owner.level,
      viplevel: ownerOf(holding)?.vip.level ?? 0,
      clanname: new TextEncoder().encode(homeOf(player, owner)?.name ?? ''),
      formationInfo: lineOf(guard),
    };
  };
  const tellOwn = (): void => player.send('31.70', { askeronlyid: player.id, infos: held().map(detailOf) });

  /** A cell has changed hands: whoever has lost it or looks at its area still has it on their map as it was. */
  const tellOthers = ({ '领域编号|d': area }: Holding['cell'], loser?: Person): void => {
    for (const [id, hear] of owners) if (id !== player.id && (id === loser?.id || looks.get(id) === area)) hear();
  };

  const note = (to: Player, rectype: number, { cell }: Holding, other: Person, items = '', time = player.now): void => {
    const record = {
      rectype,
      owneronlyid: to.id,
      time,
      targetname: named(to, other),
      areatype: cell['领域编号|d'],
      cellindex: cell['领地位置|d'],
      items: asList(items),
    };
    records.set(`${to.id}`, [record, ...(records.get(`${to.id}`) ?? [])].slice(0, KEPT_RECORDS));
    unread.add(to.id);
    to.send('31.91', { playeronlyid: to.id });
  };

  /** Somebody loses a cell: a part of what it has brought goes with it, the rest comes by mail. Gives that part. */
  const rob = (holding: Holding, by: Person, time = player.now): string => {
    const share = player.setting(params.robbed) / WHOLE;
    const brought = asList(broughtBy(holding, time).items);
    const part = (sharing: (count: number) => number): string =>
      brought
        .flatMap(({ itemcount, itemid = 0 }) => {
          const count = sharing(Number(itemcount));
          // Letters and records show items, also for currencies.
          const item = player.row('mydb_ziyuanmeiju_tbl', itemid)?.['对应物品|d'] ?? itemid;
          return count > 0 ? [`${item}_${count}`] : [];
        })
        .join('|');
    const robbed = part((count) => Math.floor(count * share));
    const loser = ownerOf(holding);
    if (loser) {
      const name = holding.cell['领地名称|s'];
      const items = part((count) => count - Math.floor(count * share));
      const text = `${plain(nameFor(loser, by))}占了你的${name}。${items && '地里剩下的，都替你收来了。'}`;
      postOf(player).send(loser, { title: '领地被夺', text, items });
      note(loser, Rec.LOST, holding, by, robbed, time);
    }
    return robbed;
  };

  const challenge = (asked: Asked<'31.59'>): number => {
    const cell = cellAt(asked);
    if (!cell) return Ret.pbTerritoryErrCode_EC_ETC;
    unlock();
    recover();
    if (!unlocked.has(cell['领域编号|d'])) return Ret.pbTerritoryErrCode_EC_LOCK;
    const holder = lands.at(cell);
    if (holder?.owner.id === player.id) return Ret.pbTerritoryErrCode_EC_SELF;
    // Somebody came first: the map must show them, safe or not.
    const isOther = met?.cell === cell && met !== holder;
    if (holder && (!asked.param1 || isOther)) return Ret.pbTerritoryErrCode_EC_OCCUPIED;
    if (holder && lands.isSafe(holder, player.now)) {
      tellArea(asked.areatype);
      return Ret.pbTerritoryErrCode_EC_PROTECT;
    }
    if (held().length >= player.setting(params.holds)) return Ret.pbTerritoryErrCode_EC_CELLMAX;
    const fault = faultOf(cell['领域编号|d']);
    if (fault) return fault;
    if (tries.free <= 0 && !player.pay(`${player.setting(params.ticket)}_1`)) return Ret.pbTerritoryErrCode_EC_NOTIMES;
    else if (tries.free > 0) {
      if (!tries.since) tries.since = player.now;
      tries.free--;
    }
    if (holder) lands.shelters.delete(`${player.id}`);
    const { terms } = line;
    const guard = guardOf(player, terms.line!);
    const { record, win } = player.battle({
      insid: cell['副本编号|d'],
      line: terms.line,
      ...(holder && { against: holder.guard }),
    });
    let robbed = '';
    if (win) {
      if (holder) {
        robbed = rob(holder, player);
        note(player, Rec.TAKEN, holder, holder.owner, robbed);
      }
      lands.take(cell, player, guard, player.now);
      tellOthers(cell, holder?.owner);
    } else if (holder) {
      const keeper = ownerOf(holder);
      if (keeper) note(keeper, Rec.KEPT, holder, player);
    }
    line.clear();
    player.did('territoryFight');
    player.send('31.65', {
      playeronlyid: player.id,
      areatype: asked.areatype,
      cellindex: asked.cellindex,
      fightresult: record,
      rubitems: robbed ? player.gain(robbed) : [],
      occupiedcards: busy(),
    });
    return Ret.pbTerritoryErrCode_EC_SUCC;
  };
  const faultOf = (area: number): number => {
    const { heroes } = line;
    const camps = player.row('mydb_Territory_tbl', area)!['上阵英雄限制|s'].split('|').map(Number);
    const taken = busy();
    if (!heroes.length || heroes.some((hero) => taken.includes(hero))) return Ret.pbTerritoryErrCode_EC_FORMATION;
    const campOf = (hero: number) =>
      player.row('mydb_cardobj_tbl', player.heroes.get(hero)?.cardid ?? 0)?.['阵营|d'] ?? -1;
    return heroes.every((hero) => camps.includes(campOf(hero)))
      ? Ret.pbTerritoryErrCode_EC_SUCC
      : Ret.pbTerritoryErrCode_EC_NORIVALCAMPS;
  };

  const collect = (asked: Asked<'31.59'>): number => {
    if (asked.cellindex) {
      const holding = held().find(({ cell }) => cell === cellAt(asked));
      if (!holding) return Ret.pbTerritoryErrCode_EC_NOOCCUPY;
      const { items } = broughtBy(holding, player.now);
      if (!items) return Ret.pbTerritoryErrCode_EC_NOPRIZE;
      const { cell } = holding;
      empty(holding, player.now, cell['期望挂机道具奖励|s'], cell['挂机时间上限|d']);
      player.send('28.43', { infos: player.gain(items) });
      tellOwn();
      return Ret.pbTerritoryErrCode_EC_SUCC;
    }
    const { '挂机时间上限|d': most, '挂机资源结算|s': src, '期望挂机道具奖励|s': finds } = ownRow();
    const seconds = player.now - own.since;
    const items = gathered(src, settlements(seconds, most), foundAfter(finds, seconds, most, own.spare));
    if (!items) return Ret.pbTerritoryErrCode_EC_NOPRIZE;
    empty(own, player.now, finds, most);
    player.send('28.43', { infos: player.gain(items) });
    return Ret.pbTerritoryErrCode_EC_SUCC;
  };

  const raise = (): number => {
    const next = player.row('mydb_MyTerritory_tbl', own.level + 1);
    if (!next) return Ret.pbTerritoryErrCode_EC_MAXLV;
    if (!player.pay(next['升级消耗资源|s'])) return Ret.pbTerritoryErrCode_EC_NORES;
    own.level++;
    return Ret.pbTerritoryErrCode_EC_SUCC;
  };

  const giveUp = (asked: Asked<'31.59'>): number => {
    const holding = held().find(({ cell }) => cell === cellAt(asked));
    if (!holding) return Ret.pbTerritoryErrCode_EC_NOOCCUPY;
    const { items } = broughtBy(holding, player.now);
    if (items) player.send('28.43', { infos: player.gain(items) });
    lands.free(holding.cell);
    tellOthers(holding.cell);
    return Ret.pbTerritoryErrCode_EC_SUCC;
  };

  const protect = (): number => {
    if (!held().length) return Ret.pbTerritoryErrCode_EC_NOCELLS;
    if (tries.bells >= player.setting(params.bells)) return Ret.pbTerritoryErrCode_EC_ITEMMAX;
    if (!player.pay(`${player.setting(params.bell)}_1`)) return Ret.pbTerritoryErrCode_EC_NOITEM;
    tries.bells++;
    lands.shelters.set(`${player.id}`, Math.max(player.now, shelter()) + player.setting(params.shelter));
    return Ret.pbTerritoryErrCode_EC_SUCC;
  };

  /** Strangers come by, also while the player is away. */
  const receive = (): void => {
    const due = Math.floor((player.now - visited) / VISIT);
    if (due <= 0) return;
    visited += due * VISIT;
    let hasChanged = false;
    for (let ago = Math.min(MOST_VISITS, due) - 1; ago >= 0; ago--) {
      const time = visited - ago * VISIT;
      const open = held().filter((holding) => holding.since <= time && !lands.isSafe(holding, time));
      const holding = oneOf(open);
      if (!holding) continue;
      const guest = lands.strangerFor(player, holding.cell);
      const { win } = player.battle({ insid: holding.cell['副本编号|d'], by: guest, against: holding.guard });
      if (win) {
        rob(holding, guest, time);
        lands.take(holding.cell, guest, guest, time);
        tellOthers(holding.cell);
        hasChanged = true;
      } else note(player, Rec.KEPT, holding, guest, '', time);
    }
    tell(hasChanged);
  };

  return {
    opensWith: 41, // 领地
    login: () => {
      owners.set(player.id, () => player.isOnline && tell(true));
      tell(true);
      if (unread.has(player.id)) player.send('31.91', { playeronlyid: player.id });
    },
    newDay: () => {
      tries.bells = 0;
      tell();
    },
    ends: () => {
      for (const { cell } of held()) lands.free(cell);
    },
    passes: () => {
      receive();
      if (recover() || unlock()) tell();
    },
    holds: (hero) => busy().includes(hero) && 'land',
    '31.59': (asked) => {
      const { areatype, opttype } = asked;
      const holding = opttype === Oper.REQ_INFO && cellAt(asked) ? lands.at(cellAt(asked)!) : undefined;
      const views: Readonly<{ [type: number]: () => void }> = {
        [Oper.REQ_LIST]: () => {
          if (!player.row('mydb_Territory_tbl', areatype)) return;
          looks.set(player.id, areatype);
          tellArea(areatype);
        },
        [Oper.REQ_INFO]: () => {
          met = holding;
          player.send('31.67', { askeronlyid: player.id, info: holding ? detailOf(holding) : undefined });
        },
        [Oper.REQ_UI]: () => tell(),
        [Oper.REQ_CROSS]: tellOwn,
        [Oper.REQ_RES]: () => {
          unread.delete(player.id);
          player.send('31.90', { playeronlyid: player.id, infos: records.get(`${player.id}`) ?? [] });
        },
      };
      const deeds: Readonly<{ [type: number]: (asked: Asked<'31.59'>) => number }> = {
        [Oper.REQ_UP]: raise,
        [Oper.REQ_RWD]: collect,
        [Oper.REQ_CHA]: challenge,
        [Oper.REQ_CANCEL]: giveUp,
        [Oper.REQ_ADD]: protect,
      };
      views[opttype]?.();
      const deed = deeds[opttype];
      if (!deed) return;
      const before = held().length;
      const code = deed(asked);
      player.result('31.59', code, { parm1: opttype });
      if (code === Ret.pbTerritoryErrCode_EC_SUCC) tell(held().length !== before);
    },
  };
});

const named = (reader: Person, person: Person): Uint8Array => new TextEncoder().encode(nameFor(reader, person));

function lineOf({ fighters, id, power }: Person) {
  const cardinfos = fighters.map(({ cardid, cardonlyid, insqua, lev, postype }) => ({
    playeronlyid: id,
    curhp: WHOLE,
    cardpos: postype,
    cardinfo: { cardonlyid, cardid, cardlev: lev, cardqualev: insqua },
  }));
  return { formationType: LINE, fightscoreval: power, cardinfos };
}

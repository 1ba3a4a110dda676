/*
 * Decides who gets a cell, in three ways: the player challenges for it, strangers visit the
 * player's cells every six hours, or a stranger moves in where an owner has stayed away. Each way
 * reads the holders through Territory and changes them through its lands. When a held cell is
 * lost, _rob comes before take, because it needs the old holding to work out what it has brought.
 * LandNews then tells those concerned.
 */
import type { Asked } from '#game';
import type { Person, Player } from '#sample';
import { asList, nameFor, oneOf, plain, postOf } from '#sample';
import { DomainRecType as Rec } from '../DomainOperType';
import { params } from '../domainRules';
import { pbTerritoryErrCode as Ret } from '../pbTerritoryErrCode';
import type { LandNews } from './LandNews';
import { WHOLE } from './LandNews';
import type { Holding } from './Lands';
import { broughtBy, guardOf, ownerOf } from './Lands';
import type { Territory } from './Territory';

/** Seconds between two strangers who would like a player's cells. */
const VISIT = 6 * 3600;
/** Visits that are made up for after the player was away. */
const MOST_VISITS = 3;
/** How strong they are at least beside those who hold the cell: one in ten wins, in the third month as in the first week. */
const BOLD = 0.85;
/** Seconds after which a stranger moves in where the owner no longer comes. */
const FALLOW = 7 * 86_400;

/** Fights for land. */
export class LandFights {
  private _visited = this._player.now;

  constructor(
    private readonly _player: Player,
    private readonly _territory: Territory,
    private readonly _news: LandNews,
  ) {}

  /**
   * The checks run from the cell over its holder to the player's own means, and the try or ticket
   * is spent last, so a refusal costs nothing. A lost battle still gives the success code, since
   * the challenge itself was carried out.
   */
  challenge(asked: Asked<'31.59'>): number {
    const player = this._player;
    const territory = this._territory;
    const news = this._news;
    const cell = territory.cellAt(asked);
    if (!cell) return Ret.pbTerritoryErrCode_EC_ETC;
    // Time since the last pass counts first, or a player could be refused for an area or a try
    // that is due already.
    territory.unlock();
    territory.recover();
    if (!territory.unlocked.has(cell['领域编号|d'])) return Ret.pbTerritoryErrCode_EC_LOCK;
    const holder = territory.lands.at(cell);
    if (holder?.owner.id === player.id) return Ret.pbTerritoryErrCode_EC_SELF;
    // Somebody came first: the map must show them, safe or not.
    const isOther = news.met?.cell === cell && news.met !== holder;
    // Without param1 the player believes the cell to be free, so any holder is a refusal. With it,
    // only a holder other than the one last looked at is.
    if (holder && (!asked.param1 || isOther)) return Ret.pbTerritoryErrCode_EC_OCCUPIED;
    if (holder && territory.lands.isSafe(holder, player.now)) {
      news.tellArea(asked.areatype);
      return Ret.pbTerritoryErrCode_EC_PROTECT;
    }
    if (territory.held.length >= player.setting(params.holds)) return Ret.pbTerritoryErrCode_EC_CELLMAX;
    const fault = this._faultOf(cell['领域编号|d']);
    // This relies on the success code being 0, since _faultOf gives it when nothing is wrong.
    if (fault) return fault;
    // The ticket is paid only when no free try is left, and it is used at once instead of raising
    // the count.
    if (territory.tries.free <= 0 && !player.pay(`${player.setting(params.ticket)}_1`))
      return Ret.pbTerritoryErrCode_EC_NOTIMES;
    else if (territory.tries.free > 0) {
      // A clock that already runs isn't set anew, so a second fight doesn't throw away the time
      // waited since the first.
      if (!territory.tries.since) territory.tries.since = player.now;
      territory.tries.free--;
    }
    // Going against a holder costs the own protection, won or lost; a fight with the guardian of a
    // free cell leaves it.
    if (holder) territory.lands.shelters.delete(`${player.id}`);
    const { terms } = territory.line;
    const { record, win } = player.battle({
      insid: cell['副本编号|d'],
      line: terms.line,
      ...(holder && { against: holder.owner, theirLine: holder.line }),
    });
    let robbed = '';
    if (win) {
      if (holder) {
        robbed = this._rob(holder, player);
        news.note(player, Rec.TAKEN, holder, holder.owner, robbed);
      }
      // The line that has won stays behind as the guard of the cell.
      territory.lands.take(cell, player, player.now, terms.line);
      news.tellOthers(cell, holder?.owner);
    } else if (holder) {
      // A stranger has no player behind them, so there is nobody to write a record for.
      const keeper = ownerOf(holder);
      if (keeper) news.note(keeper, Rec.KEPT, holder, player);
    }
    territory.line.clear();
    player.did('territoryFight');
    player.send('31.65', {
      playeronlyid: player.id,
      areatype: asked.areatype,
      cellindex: asked.cellindex,
      fightresult: record,
      rubitems: robbed ? player.gain(robbed) : [],
      occupiedcards: territory.busy,
    });
    return Ret.pbTerritoryErrCode_EC_SUCC;
  }

  /** Strangers come by, also while the player is away. */
  receive(): void {
    const player = this._player;
    const territory = this._territory;
    const due = Math.floor((player.now - this._visited) / VISIT);
    if (due <= 0) return;
    // Only whole visits are counted off: after 20 hours three are due, the mark moves by 18 and
    // two hours remain for the next.
    this._visited += due * VISIT;
    let hasChanged = false;
    // After five days 20 visits are due, but only the last three are fought, 12, 6 and 0 hours
    // before the mark, oldest first.
    for (let ago = Math.min(MOST_VISITS, due) - 1; ago >= 0; ago--) {
      const time = this._visited - ago * VISIT;
      // The cells are read anew for each visit, as the one before may have taken one. A cell won
      // after the time of the visit can't be attacked in it.
      const open = territory.held.filter((holding) => holding.since <= time && !territory.lands.isSafe(holding, time));
      const holding = oneOf(open);
      if (!holding) continue;
      const guest = territory.lands.strangerFor(player, holding.cell);
      const { win } = player.battle({
        insid: holding.cell['副本编号|d'],
        by: { ...guest, power: Math.max(guest.power, Math.round(guardOf(holding).power * BOLD)) },
        against: player,
        theirLine: holding.line,
      });
      if (win) {
        this._rob(holding, guest, time);
        territory.lands.take(holding.cell, guest, time);
        this._news.tellOthers(holding.cell);
        hasChanged = true;
      } else this._news.note(player, Rec.KEPT, holding, guest, '', time);
    }
    this._news.tell(hasChanged);
  }

  /** Who has left the game keeps no land from others. */
  reclaim(area: number): void {
    const player = this._player;
    const { lands } = this._territory;
    for (const holding of lands.in(area)) {
      const owner = ownerOf(holding);
      // Cells of strangers, of owners who are online and of those whose time hasn't reached seven
      // days are passed over.
      if (!owner || owner.isOnline || player.now - holding.since < FALLOW) continue;
      const stranger = lands.strangerFor(player, holding.cell);
      this._rob(holding, stranger);
      lands.take(holding.cell, stranger, player.now);
      this._news.tellOthers(holding.cell);
    }
  }

  /** Somebody loses a cell: a part of what it has brought goes with it, the rest comes by mail. Gives that part. */
  private _rob(holding: Holding, by: Person, time = this._player.now): string {
    // With a setting of 3000 the share is 0.3: of 11 items 3 go to the taker and 8 to the loser.
    const share = this._player.setting(params.robbed) / WHOLE;
    const brought = asList(broughtBy(holding, time).items);
    const part = (sharing: (count: number) => number): string =>
      brought
        .flatMap(({ itemcount, itemid = 0 }) => {
          const count = sharing(Number(itemcount));
          // Letters and records show items, also for currencies.
          const item = this._player.row('mydb_ziyuanmeiju_tbl', itemid)?.['对应物品|d'] ?? itemid;
          return count > 0 ? [`${item}_${count}`] : [];
        })
        .join('|');
    const robbed = part((count) => Math.floor(count * share));
    const loser = ownerOf(holding);
    if (loser) {
      const name = holding.cell['领地名称|s'];
      // The rest is what remains after the rounded part, so rounding loses no item.
      const items = part((count) => count - Math.floor(count * share));
      const text = `${plain(nameFor(loser, by))}占了你的${name}。${items && '地里剩下的，都替你收来了。'}`;
      postOf(this._player).send(loser, { title: '领地被夺', text, items });
      this._news.note(loser, Rec.LOST, holding, by, robbed, time);
    }
    return robbed;
  }

  private _faultOf(area: number): number {
    const { heroes, isWhole } = this._territory.line;
    const camps = this._player.row('mydb_Territory_tbl', area)!['上阵英雄限制|s'].split('|').map(Number);
    if (!isWhole) return Ret.pbTerritoryErrCode_EC_FORMATION;
    const campOf = (hero: number) =>
      this._player.row('mydb_cardobj_tbl', this._player.heroes.get(hero)?.cardid ?? 0)?.['阵营|d'] ?? -1;
    // A hero who can't be found has camp -1, which fails unless the area lists it.
    return heroes.every((hero) => camps.includes(campOf(hero)))
      ? Ret.pbTerritoryErrCode_EC_SUCC
      : Ret.pbTerritoryErrCode_EC_NORIVALCAMPS;
  }
}

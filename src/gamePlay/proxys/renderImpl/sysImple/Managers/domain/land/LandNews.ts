/*
 * Tells a player about land and keeps what players must know of each other: records, unread marks,
 * last viewed areas and a callback for each. Those collections are shared under fixed names, so
 * one player's instance can write a record for another or call them. Only the holder last looked
 * at belongs to this player alone. Most messages are built afresh from Territory and its lands
 * when sent, so names, shelters and yields are those of that moment.
 */
import type { Answer, Asked } from '#game';
import type { Person, Player } from '#sample';
import { asList, homeOf, lookOf, nameFor, toBytes } from '#sample';
import { settlements } from '../domainRules';
import type { Holding } from './Lands';
import { broughtBy, guardOf, ownerOf } from './Lands';
import type { Territory } from './Territory';
import { LINE } from './Territory';

/** Of what has happened to a cell. The other one may have a new name by the time that it is read. */
type Record = Omit<NonNullable<Answer<'31.90'>['infos']>[number], 'targetname'> & { readonly other: Person };
export const WHOLE = 10_000;
const KEPT_RECORDS = 30;
const named = (reader: Person, person: Person): Uint8Array => toBytes(nameFor(reader, person));

/**
 * Each fighter is sent with full health, 10,000 of 10,000, whatever earlier fights for the cell
 * were like.
 */
function lineOf({ fighters, id, power }: Person) {
  const cardinfos = fighters.map(({ cardid, cardonlyid, insqua, lev, postype }) => ({
    playeronlyid: id,
    curhp: WHOLE,
    cardpos: postype,
    cardinfo: { cardonlyid, cardid, cardlev: lev, cardqualev: insqua },
  }));
  return { formationType: LINE, fightscoreval: power, cardinfos };
}

/** What a player hears of land, their own and that of others. */
export class LandNews {
  /**
   * The key here is the id as text, while the other collections use the id itself; each must be
   * read and deleted in its own form.
   */
  private readonly _records = this._player.everywhere.shared('territory records', () => new Map<string, Record[]>());
  /** Who hasn't read the latest of theirs yet. */
  readonly unread = this._player.everywhere.shared('territory news', () => new Set<Person['id']>());
  /** How everybody hears that their cells have changed, by id. */
  readonly owners = this._player.everywhere.shared('territory owners', () => new Map<Person['id'], () => unknown>());
  /** The area that everybody has looked at last, by id. */
  private readonly _looks = this._player.everywhere.shared('territory looks', () => new Map<Person['id'], number>());
  /** Whom the player has last seen in a cell. */
  met: Holding | undefined;

  constructor(
    private readonly _player: Player,
    private readonly _territory: Territory,
  ) {}

  lookAt(area: number): void {
    if (!this._player.row('mydb_Territory_tbl', area)) return;
    // From now on tellOthers includes this player when a cell of the area changes. An unknown area
    // returns before this, so it doesn't replace the last good one.
    this._looks.set(this._player.id, area);
    this.tellArea(area);
  }

  /** Who holds a cell, and what it has brought them. */
  lookInto(asked: Asked<'31.59'>): void {
    const cell = this._territory.cellAt(asked);
    // A free cell leaves this undefined, and the message then carries no info. LandFights compares
    // it with the holder at the time of the challenge.
    this.met = cell && this._territory.lands.at(cell);
    this._player.send('31.67', { askeronlyid: this._player.id, info: this.met && this._detailOf(this.met) });
  }

  tell(bcellchanged = false): void {
    const territory = this._territory;
    // Both run before the message is built, so tries and areas that have come due by now are in
    // it.
    territory.recover();
    territory.unlock();
    this._player.send('31.60', {
      curselflevel: territory.own.level,
      curchallengecount: territory.tries.free,
      snatchstarttime: territory.own.since,
      formulacounter: settlements(this._player.now - territory.own.since, territory.ownRow['挂机时间上限|d']),
      formulaitems: territory.leftover,
      crossprotectendtime: territory.shelter,
      occupiedcards: territory.busy,
      challengecountlastchangetime: territory.tries.since,
      bcellchanged,
      unlockarea: [...territory.unlocked],
      protectitemused: territory.tries.bells,
    });
  }

  tellArea(areatype: number): void {
    const player = this._player;
    // The map gets only which items a cell has brought; the amounts come with the details of a
    // single cell.
    const infos = this._territory.lands.in(areatype).map((holding) => ({
      areatype,
      cellindex: holding.cell['领地位置|d'],
      playername: named(player, holding.owner),
      headid: lookOf(player, holding.owner),
      headframeid: holding.owner.frame ?? 0,
      snatchstarttime: holding.since,
      protectendtime: this._shelterOf(holding),
      itemids: broughtBy(holding, player.now).found.map(({ itemid }) => itemid),
    }));
    player.send('31.66', { askeronlyid: player.id, areatype, infos });
  }

  tellOwn(): void {
    this._player.send('31.70', {
      askeronlyid: this._player.id,
      infos: this._territory.held.map((holding) => this._detailOf(holding)),
    });
  }

  tellRecords(): void {
    const player = this._player;
    // Asking for the records counts as reading them, so the next login doesn't announce them
    // again.
    this.unread.delete(player.id);
    const records = this._records.get(`${player.id}`) ?? [];
    const infos = records.map(({ other, ...record }) => ({ ...record, targetname: named(player, other) }));
    player.send('31.90', { playeronlyid: player.id, infos });
  }

  /** A cell has changed hands: whoever has lost it or looks at its area still has it on their map as it was. */
  tellOthers({ '领域编号|d': area }: Holding['cell'], loser?: Person): void {
    for (const [id, hear] of this.owners)
      if (id !== this._player.id && (id === loser?.id || this._looks.get(id) === area)) hear();
  }

  /** Nobody plays the role any more. */
  forget(): void {
    const { id } = this._player;
    // A callback left behind would still be called for a role that is gone. Records that others
    // have of this player stay with them.
    for (const known of [this.owners, this.unread, this._looks]) known.delete(id);
    this._records.delete(`${id}`);
  }

  note(to: Player, rectype: number, { cell }: Holding, other: Person, items = '', time = this._player.now): void {
    const record = {
      rectype,
      owneronlyid: to.id,
      time,
      other,
      areatype: cell['领域编号|d'],
      cellindex: cell['领地位置|d'],
      items: asList(items),
    };
    // The newest comes first, so with 30 kept the oldest drops out when another is added.
    this._records.set(`${to.id}`, [record, ...(this._records.get(`${to.id}`) ?? [])].slice(0, KEPT_RECORDS));
    this.unread.add(to.id);
    // The record may belong to somebody else, so the hint goes to them and not to this player.
    to.send('31.91', { playeronlyid: to.id });
  }

  private _detailOf(holding: Holding) {
    const player = this._player;
    const { cell, owner, since } = holding;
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
      protectendtime: this._shelterOf(holding),
      level: owner.level,
      viplevel: ownerOf(holding)?.vip.level ?? 0,
      clanname: toBytes(homeOf(player, owner)?.name ?? ''),
      formationInfo: lineOf(guardOf(holding)),
    };
  }

  private _shelterOf(holding: Holding): number {
    // A shelter that no longer protects is sent as 0, not as a time that has passed.
    return this._territory.lands.isSafe(holding, this._player.now) ? this._territory.lands.shelterOf(holding.owner) : 0;
  }
}

import type { Player } from '#sample';
import { briefingOf, guildsOf, storedFight, toBytes } from '#sample';
import { ChatType } from '../../chat/ChatType';
import { emDuanweiRet } from '../krRules';
import type { LadderStand } from './LadderStand';
import { BEST, noDeeds } from './LadderStand';

/** Seconds between two lines about a season. */
const PAUSE = 10;
/** A result of "2.9", as for all that is said. */
const TOO_SOON = 1;
/** In place of a battle that is gone. */
const LOST = -1;
const ROUNDS = 15;

/** What was fought on the ladder, and what others may hear of it. */
export class LadderRecords {
  /** When the player last told others of a season. */
  private _shared = 0;

  constructor(
    private readonly _player: Player,
    private readonly _stand: LadderStand,
  ) {}

  tellTops(asked: number): void {
    const stand = this._stand;
    const best = asked === stand.number ? stand.contest.list.slice(0, BEST) : (stand.tops.get(asked) ?? []);
    const infos = best.map((each) => ({
      ...stand.whoIs(each.person),
      nBodyId: each.person.body ?? stand.lookOf(each.person),
      nDwId: stand.tierOf(each, asked),
      scoreVal: Math.round(each.person.power),
      platid: 1,
    }));
    this._player.send('31.80', { nSeasonIndex: asked, ullOnlyId: this._player.id, infos });
  }

  tellDeeds(whose: string, asked: number): void {
    const stand = this._stand;
    const career = stand.careers.get(whose);
    if (!career) return;
    const info = career.get(asked) ?? noDeeds();
    const person = stand.contest.find(whose)?.person;
    const nRank = asked === stand.number && person ? stand.contest.placeOf(person) : info.nRank;
    this._player.send('31.77', { ullOnlyId: whose, seasonIndex: asked, info: { ...info, nRank } });
  }

  tellFights(bMaster: number): void {
    const player = this._player;
    const masters = this._stand.masters.flatMap(({ person }) => this._stand.contest.recordsOf(person));
    const fights = new Set(bMaster ? masters : this._stand.contest.recordsOf(player));
    // Battles are kept for a while only.
    const info = [...fights].map(({ dwTime, fightId, left, right }) => ({
      dwTime,
      left,
      right,
      fightId: storedFight(player, fightId) ? fightId : LOST,
    }));
    player.send('31.78', { bMaster, ullOnlyId: player.id, info });
  }

  tellFight(id: number) {
    const player = this._player;
    // Who hasn't fought this season isn't in the list, but has their records.
    const people = [player, ...this._stand.contest.list.map(({ person }) => person)];
    const note = people
      .flatMap((person) => this._stand.contest.recordsOf(person))
      .find(({ fightId }) => fightId === id);
    const fight = storedFight(player, id);
    if (!note || !fight) return this._stand.refuse(emDuanweiRet.EC_EXPIRED);
    const [left, right] = note.shown;
    player.send('31.79', {
      ullOnlyId: player.id,
      briefinginfo: { ...briefingOf(fight, note.people[0]), timetick: note.dwTime, roundsmax: ROUNDS },
      formationDetail: { fightId: id, left, right },
    });
  }

  /** Who is there reads it; nobody fills the chat with it. */
  share(shareType: number) {
    const player = this._player;
    const guilds = guildsOf(player);
    const guild = guilds.of(player);
    const listeners = {
      [ChatType.WORLD]: player.players,
      [ChatType.CS]: player.everywhere.players,
      [ChatType.GUILD]: guild && guilds.present(guild),
    }[shareType]?.filter(({ isOnline }) => isOnline);
    if (!listeners) return;
    if (player.now - this._shared < PAUSE) return player.result('2.9', TOO_SOON);
    this._shared = player.now;
    const told = { shareType, szName: toBytes(player.name), tarUllonlyId: player.id, lev: player.level };
    const looks = { headId: this._stand.lookOf(player), headframeid: player.frame, chatframeid: player.bubble };
    for (const each of listeners) each.send('2.75', { ...told, ...looks });
  }
}

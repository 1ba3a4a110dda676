/*
 * Runs a match from the meeting to the result. meet picks both sides and keeps them in _match,
 * order rearranges the player's side, and fight uses the match up, battles place by place, scores
 * through TeamStand and files the record. One match waits at a time, and expire drops it once it
 * is too old or somebody in it is gone.
 */
import type { Person, Player } from '#sample';
import { contestField, isGone, isPlayer } from '#sample';
import { MapActType } from '../Others/MapActType';
import type { Company } from './Company';
import { shownOf, sideOf } from './lineUps';
import type { TeamStand } from './TeamStand';
import { Refusal } from './TeamStand';
import { LINE_UP, ORDER_TIME, Phase } from './teamRules';

const ACT = MapActType.TEAMARENA;
/** Who stand on each side; what a team lacks, robots bring along. */
const SIZE = 3;

/**
 * The index pairs the two sides: mine[i] fights foes[i]. Only mine can be replaced, by order.
 */
interface Match {
  readonly id: number;
  readonly foes: readonly Person[];
  mine: readonly Person[];
  readonly end: number;
}

/** Matches of a team against another one. */
export class TeamMatches {
  private _match: Match | null = null;
  private _matches = 0;

  constructor(
    private readonly _player: Player,
    private readonly _stand: TeamStand,
    private readonly _company: Company,
  ) {}

  meet(): number {
    const player = this._player;
    const stand = this._stand;
    // Recovery is counted up first, or fights that have come back by now would be missed below.
    // Meeting costs nothing yet; fight takes the fight off.
    stand.recover();
    if (stand.phase.rType !== Phase.FIGHT) return Refusal.CLOSED;
    if (stand.fights <= 0) return Refusal.TIRED;
    this.expire();
    // After a reload it goes on.
    if (this._match && this._match.end > player.now) return this._tellMatch(this._match);
    const team = [player, stand.mate].filter((each) => !!each);
    // Six are asked for because the player and the mate may be among them: four would still be
    // left for three places.
    const foes = stand.contest
      .rivalsOf(player, 2 * SIZE)
      .map(({ person }) => person)
      .filter((each) => !team.includes(each))
      .slice(0, SIZE);
    // Beside somebody who is new they are as strong as those they meet.
    const strength = Math.max(player.power, ...foes.map(({ power }) => power));
    const helpers = this._company.near(strength).filter((each) => !team.includes(each) && !foes.includes(each));
    // Player and mate come first, so the cut removes surplus helpers, not them.
    const mine = [...team, ...helpers].slice(0, SIZE);
    this._match = { id: ++this._matches, mine, foes, end: player.now + ORDER_TIME };
    return this._tellMatch(this._match);
  }

  order(id: number, places: readonly number[]): void {
    if (!this._match || this._match.id !== id) return;
    const { mine } = this._match;
    // Each stands there once.
    if (`${places.toSorted()}` === `${[...mine.keys()]}`) this._match.mine = places.map((at) => mine[at]);
    // A refused order is answered too, with the one that still holds.
    this._tellOrder();
  }

  fight(): number {
    const player = this._player;
    const stand = this._stand;
    // Who was away meanwhile may come back in another season.
    this.expire();
    if (!this._match) return Refusal.GONE;
    const { foes, mine } = this._match;
    // Cleared before the battles, so a second request finds no match and gets GONE.
    this._match = null;
    // With all fights at hand, recover moves the start of the countdown to now, so the fight taken
    // off next needs a full period to return.
    stand.recover();
    stand.fights--;
    const rounds = mine.map((by, i) => {
      const battle = player.battle({
        insid: contestField(ACT),
        team: LINE_UP,
        against: foes[i],
        theirTeam: LINE_UP,
        ...(by !== player && { by }),
      });
      // The id is read before the next battle begins, so each round keeps its own.
      return { ...battle, fightId: player.lastFights[0].id };
    });
    // More than half must be won: two of three gives 4 > 3, while one of two gives 2 > 2 and is a
    // defeat.
    const win = 2 * rounds.filter((each) => each.win).length > rounds.length;
    stand.score(win);
    const headOf = (person: Person, bWin: boolean) => {
      const { headFrameId, headId, lev, onlyId } = stand.memberOf(person);
      return { headFrameId, headId, lev, onlyId, bWin };
    };
    const players = [...mine.map((each) => headOf(each, win)), ...foes.map((each) => headOf(each, !win))];
    const details = rounds.map((each, i) => ({
      doTime: player.now,
      roundVal: i + 1,
      winSide: each.win ? 0 : 1,
      fightId: each.fightId,
      leftInfo: { ...sideOf(mine[i]), racerank: stand.contest.placeOf(mine[i]) },
      rightInfo: { ...sideOf(foes[i]), racerank: stand.contest.placeOf(foes[i]) },
      formationdetail: { left: shownOf(mine[i]), right: shownOf(foes[i]) },
    }));
    // The id of the first fight also names the whole match; the record cell sends it back to ask
    // for the details.
    const [{ fightId: id }] = rounds;
    // A companion has stood there, too, unless they have left since.
    const mate = mine.find((each) => each === stand.mate);
    const team = [player, ...(mate && isPlayer(mate) ? [mate] : [])];
    stand.contest.note({ id, record: { doTime: player.now, players, recordId: id }, details }, ...team);
    if (mate) stand.teams.desks.get(`${mate.id}`)?.fought(win, player);
    stand.tell();
    player.send('31.150', {
      infos: rounds.map(({ record }, i) => ({ result: record, bEnd: i === rounds.length - 1 })),
    });
    return 0;
  }

  /** The client asks for the fight when the time is up; a page that was closed doesn't. Nobody fights beside or against who is gone. */
  expire(): void {
    const { end = 0, foes = [], mine = [] } = this._match ?? {};
    // A fight may still be asked for until ORDER_TIME after the end. Without a match the defaults
    // apply and null stays null.
    if (this._player.now > end + ORDER_TIME || [...mine, ...foes].some(isGone)) this._match = null;
  }

  private _tellMatch({ foes, mine }: Match): number {
    this._player.send('31.147', {
      leftInfos: mine.map((each) => this._stand.memberOf(each)),
      rightInfos: foes.map((each, i) => this._stand.memberOf(each, i === SIZE - 1)),
    });
    this._tellOrder();
    return 0;
  }

  private _tellOrder() {
    if (!this._match) return;
    this._player.send('31.148', {
      onlyId: this._player.id,
      teamId: this._match.id,
      secval: Math.max(1, this._match.end - this._player.now),
      leftInfos: this._match.mine.map((each) => this._entryOf(each)),
      // The last one stays covered.
      rightInfos: this._match.foes.map((each, i) => this._entryOf(each, i === SIZE - 1)),
    });
  }

  private _entryOf(person: Person, hide = false) {
    return isPlayer(person) ? { hide, info: sideOf(person) } : { hide, robot: true, mixonlyid: person.id };
  }
}

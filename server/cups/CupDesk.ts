import type { Answer } from '#game';
import type { Int64, stBaseItemInfo } from '#netData';
import { toBytes } from '#src/game/orv/render/sysTools/utils/bytes';
import { isPlayer, storedFight } from '../contests/Contest';
import type { Person, Player } from '../Player';
import { nameFor } from '../players/bareName';
import { lookOf } from '../players/look';
import { barrageOf } from './barrage';
import type { Cup } from './Cup';
import { CupPeriod } from './cupClock';
import type { Stand } from './standOf';
import type { Match } from './Tournament';

type Main = Answer<'31.92'>;
type Log = NonNullable<NonNullable<Answer<'31.93'>['infos']>[number]>;
type Side = NonNullable<Log['leftSide']>;
type Cell = Answer<'31.99'>;
type Camp = NonNullable<NonNullable<Cell['briefinginfo']>['leftPlayer']>;

interface DeskRules {
  /** The channel of its barrage. */
  readonly barrage: number;
  /** How somebody stands in it. */
  standOf(person: Person): Stand;
  /** By which the client knows a robot. */
  robotId(person: Person): Int64;
  /** What a victory of the first stage counts. */
  readonly points: number;
  /** The client plays new fights by itself, and only then says who has won. Elsewhere players hear it when all do. */
  readonly playsThem?: boolean;
}

/** Nobody knows yet who wins, or the player has picked nobody. */
const OPEN = 2;
/** Stages as the client numbers them: those of the cup itself lie between. */
const Stage = { WAIT: 0, OVER: 4 } as const;
/** Matches of a group in its first round. */
const PAIRS = 4;
/** Rows of a ranking. */
const RANKED = 256;
const PLACES = [1, 2, 3];
/** Results of a worship. */
const Worship = { DONE: 1, NOBODY: 2, AGAIN: 3 } as const;

/** What a knockout between servers tells a player: a selection, 64 in groups of eight, and the last eight. */
export class CupDesk {
  private _worshipped = 0;

  constructor(
    private readonly _player: Player,
    readonly cup: Cup,
    private readonly _rules: DeskRules,
  ) {}

  get main(): Main & { readonly groupinfo64: number } {
    const { _player: player, cup } = this;
    const { now, tournament } = cup;
    const [stage, round] = cup.stageOf(now?.round ?? 0);
    const first = cup.seen < cup.startOf(1) ? null : tournament.matchOf(player, cup.startOf(1));
    return {
      ullOnlyId: player.id,
      ...(now
        ? { roundstage: now.period + 1, roundval: round + 1, actstage: stage + 1, timeval: now.ends - player.now }
        : { roundstage: 0, roundval: 0, actstage: tournament.played ? Stage.OVER : Stage.WAIT, timeval: 0 }),
      canbattle: !!now && !!tournament.matchOf(player, now.round),
      chats: barrageOf(player, this._rules.barrage, !!now),
      groupinfo64: first ? Math.floor(first.cell / PAIRS) + 1 : 0,
    };
  }

  /** The player's own fights. */
  get reports(): Log[] {
    const { cup } = this;
    const { tournament } = cup;
    const matches = tournament.rounds.flatMap((_, round) => tournament.matchOf(this._player, round) ?? []);
    return matches.filter((match) => cup.isSeen(match)).map((match) => this._logOf(match));
  }

  /** A bracket: stage and group from 1, as the client numbers them. */
  group(stage: number, group: number): Answer<'31.94'> {
    const { cup } = this;
    const drawn = stage > 1 ? cup.groupOf(stage - 1, group - 1) : [];
    // Who meets next tells who has won.
    const matches = drawn.filter(({ round }) => round <= cup.seen);
    const infos = matches.map((match) => this._logOf(match));
    return { ullOnlyId: this._player.id, stage, group, infos };
  }

  /** Two who meet; without an id those whom the player belongs to. */
  cell(id?: Int64): Cell | null {
    const { cup } = this;
    const round = cup.now?.round ?? cup.tournament.length - 1;
    const match = id === undefined ? cup.tournament.matchOf(this._player, round) : cup.matchBy(id);
    if (!match) return null;
    const briefinginfo = this._briefingOf(match);
    if (!this._mayKnow(match, id === undefined))
      return { ullOnlyId: this._player.id, briefinginfo: { ...briefinginfo, fightId: 0 }, winside: OPEN };
    return { ullOnlyId: this._player.id, briefinginfo, winside: winsideOf(match), ...this._roundsOf(match) };
  }

  /** The match on which all guess: while they prepare, the one before. */
  get guess(): Answer<'31.100'> | null {
    const { _player: player, cup } = this;
    const { now } = cup;
    const match = now && cup.shownMatch(now.period === CupPeriod.PREPARE ? now.round - 1 : now.round);
    if (!match) return null;
    const bets = cup.betsOf(player);
    const [leftval, rightval] = cup.popularity(match);
    const last = bets.at(-1);
    const mayKnow = this._mayKnow(match);
    const briefinginfo = this._briefingOf(match);
    return {
      ullOnlyId: player.id,
      briefinginfo: mayKnow ? briefinginfo : { ...briefinginfo, fightId: 0 },
      winside: mayKnow ? winsideOf(match) : OPEN,
      leftval,
      rightval,
      myside: bets.find((bet) => bet.match === match)?.side ?? OPEN,
      nResVal: bets.reduce((sum, bet) => sum + cup.gainOf(bet), 0),
      nNewResVal: last ? cup.gainOf(last) : 0,
    };
  }

  get guesses(): NonNullable<Answer<'31.101'>['logs']> {
    return this.cup
      .betsOf(this._player)
      .map(({ amount: nVal, match, side }) => ({ stLog: this._logOf(match), side, nVal }));
  }

  get ranking(): NonNullable<Answer<'31.104'>['rankInfos']> {
    const { points, standing } = this.cup.table;
    return standing.slice(0, RANKED).map((person) => ({
      ullOnlyId: this._idOf(person),
      robot: !isPlayer(person),
      headId: this._lookOf(person),
      headframeid: person.frame,
      scoreVal: this._rules.standOf(person).power,
      szName: toBytes(nameOf(person)),
      nVal: (points.get(person) ?? 0) * this._rules.points,
    }));
  }

  /** The best three, once anything is decided. */
  get tops(): Answer<'31.96'> {
    const { cup } = this;
    const best = cup.seen ? cup.table.standing.slice(0, PLACES.length) : [];
    const infos = best.map((person, i) => ({
      onlyId: this._idOf(person),
      robot: !isPlayer(person),
      bodyId: person.body ?? this._lookOf(person),
      szName: toBytes(nameOf(person)),
      nVal: cup.worships.get(i + 1) ?? 0,
    }));
    return { ullonlyId: this._player.id, infos, dailyVal: this._worshipped };
  }

  /** Once a day for each place. Gives the code of "31.97". */
  worship(place: number): number {
    const { _player: player, cup } = this;
    const idol = PLACES.includes(place) && cup.seen ? cup.table.standing[place - 1] : null;
    if (!idol || idol === player) return Worship.NOBODY;
    if (this._worshipped & (1 << place)) return Worship.AGAIN;
    this._worshipped |= 1 << place;
    cup.worships.set(place, (cup.worships.get(place) ?? 0) + 1);
    return Worship.DONE;
  }

  newDay(): void {
    this._worshipped = 0;
  }

  /** How somebody stands, in full. */
  campOf(person: Person): Camp {
    const { array: zhenfatype, fighters, power: fightscore } = this._rules.standOf(person);
    return {
      robot: !isPlayer(person),
      playerinfo: {
        name: nameOf(person),
        onlyid: this._idOf(person),
        level: person.level,
        fightscore,
        zhenfatype,
        headid: this._lookOf(person),
        headframeid: person.frame,
        fightobjs: fighters.map(({ cardid, lev: cardlev, postype: fightpos }) => ({ cardid, cardlev, fightpos })),
      },
    };
  }

  private _idOf(person: Person): Int64 {
    return isPlayer(person) ? person.id : this._rules.robotId(person);
  }

  private _lookOf(person: Person): number {
    return lookOf(this._player, person);
  }

  /** Fights of the bracket never play by themselves. */
  private _mayKnow(match: Match, plays = true): boolean {
    return (plays && !!this._rules.playsThem) || this.cup.isSeen(match);
  }

  /** How long a fight was that can still be watched, and how long it could have been. */
  private _roundsOf({ result }: Match): Pick<Cell, 'rounds' | 'roundmax'> {
    const record = storedFight(this._player, result?.fight ?? 0)?.record;
    const row = record && this._player.row('mydb_fightins_tbl', record.insid ?? 0);
    return { rounds: record?.newroundsize ?? 0, roundmax: row?.['最大回合|d'] ?? 0 };
  }

  private _placeOf(match: Match) {
    const [stage, round] = this.cup.stageOf(match.round);
    const group =
      stage > 0 ? Math.floor(match.cell / 2 ** Math.max(0, this.cup.rules.stages[stage] - 1 - round)) + 1 : 0;
    return { stage: stage + 1, round: round + 1, group, battleTmpId: this.cup.idOf(match) };
  }

  private _briefingOf(match: Match): NonNullable<Cell['briefinginfo']> {
    const { now } = this.cup;
    const isNow = now?.round === match.round;
    return {
      ...this._placeOf(match),
      roundstage: isNow ? now.period + 1 : Stage.OVER,
      secVal: isNow ? now.ends - this._player.now : 0,
      leftPlayer: this.campOf(match.left),
      rightPlayer: this.campOf(match.right),
      fightId: match.result?.fight ?? 0,
    };
  }

  private _logOf(match: Match): Log {
    const sides = { leftSide: this._sideOf(match.left), rightSide: this._sideOf(match.right) };
    const isSeen = this.cup.isSeen(match);
    return {
      ...this._placeOf(match),
      ...sides,
      winside: isSeen ? winsideOf(match) : OPEN,
      fightId: isSeen ? match.result!.fight : 0,
    };
  }

  private _sideOf(person: Person): Side {
    return {
      ullOnlyId: this._idOf(person),
      robot: !isPlayer(person),
      lev: person.level,
      headframeid: person.frame,
      headId: this._lookOf(person),
      name: toBytes(nameOf(person)),
      zhenfatype: this._rules.standOf(person).array,
    };
  }
}

/** With the mark of their server: the client can't tell that of robots. */
const nameOf = (person: Person): string => nameFor({ id: 0 }, person);

const winsideOf = ({ result }: Match): number => (result ? (result.leftWins ? 0 : 1) : OPEN);

/** The kinds of notices that a knockout has begun, or is over. */
export const cupNotice = (isOpen: boolean): Partial<stBaseItemInfo> => ({ itemid: Number(isOpen) });

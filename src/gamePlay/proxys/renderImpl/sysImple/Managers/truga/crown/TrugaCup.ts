/*
 * Runs the contest on top of a general cup: it supplies the schedule from the tower's season, the
 * entrants, their fights and the prizes, and the desk turns the cup's state into answers. Follow
 * has to be called again and again, as it moves the cup on and tells the player when something has
 * changed. Line-ups and strengths come from TrugaLines, so the cup itself knows nothing of the
 * tower.
 */
import type { Player } from '#sample';
import {
  BetRefusal,
  CONTESTS,
  Cup,
  CupDesk,
  contestField,
  cupNotice,
  postOf,
  prizeAt,
  robotOf,
  serverOfClimber,
  towerOf,
} from '#sample';
import { ACT, BARRAGE, PREPARATION, TEAM } from '../trugaRules';
import type { TrugaLines } from './TrugaLines';

/** A selection, the last 64 and the last eight: twelve rounds in less than two days. */
const STAGES = [6, 3, 3];
/**
 * Seconds to prepare, to guess and to fight: 13500 a round, so the twelve rounds take 45 hours.
 */
const PERIODS = [5400, 4500, 3600] as const;
/** Seconds of a season of the tower. */
const SEASON = 14 * 24 * 3600;
/** Seconds in which a fight plays; then its result shows. */
const PLAYS = 90;
const MOST = 256;
const POINTS = 10;
/** Seconds before it begins in which players hear of it. */
const NEAR = 600;
/** Of "31.188": nobody has met yet. */
const NO_GUESS = 1;

/** The contest of each week, and what players hear of it. */
export class TrugaCup {
  private readonly _tower = towerOf(this._player);
  private readonly _prizes = this._player.table('mydb_bazhezhitajiangli_tbl_utf8');
  private readonly _robots = this._player.known('truga robots', () =>
    this._player.table('mydb_bazhezhitajiqiren_tbl').map((row, i) => {
      const name = `s${serverOfClimber(i)}.${row['名字_utf8|s']}`;
      const level = row['等级|d'];
      const power = row['战斗力|d'];
      return robotOf({ id: -row['索引|d'], name, level, power, team: row['阵容|s'] });
    }),
  );
  readonly cup: Cup = Cup.of(this._player, 'truga', {
    isBetweenServers: true,
    stages: STAGES,
    periods: PERIODS,
    plays: PLAYS,
    latest: () => this._latest(),
    every: CONTESTS[1] - CONTESTS[0],
    strengthOf: (who) => this._lines.strengthOf(who),
    entrants: () => {
      // Numbers run on through the seasons: with two contests in each, 10 and 11 both belong to
      // season 5. A run of another season doesn't count.
      const season = Math.floor(this.cup.number / CONTESTS.length);
      const climbs = (who: Player): boolean =>
        this._tower.runs.get(who)?.season() === season && this._lines.fightersOf(who).length === TEAM;
      const { everywhere } = this._player;
      const robots = this._robots.filter((robot) => everywhere.hasCome(robot));
      const people = [...everywhere.players.filter(climbs), ...robots];
      // Strengths are worked out once for each entrant, as the sort compares the same ones many
      // times. The strongest come first.
      const powers = new Map(people.map((who) => [who, this._lines.strengthOf(who)]));
      return people.sort((a, b) => powers.get(b)! - powers.get(a)!);
    },
    most: MOST,
    fight: (by, against) =>
      this._player.battle({
        insid: contestField(ACT),
        by: this._lines.asFighter(by),
        against: this._lines.asFighter(against),
        isPublic: true,
      }),
    ended: (who, place) => {
      const rows = this._prizes.filter((row) => row['类型|d'] === this._gradeOf(this.cup.number));
      // A place below all rows still gets the last row's prize.
      const prize = prizeAt(rows, place) ?? rows.at(-1);
      postOf(this._player).send(who, {
        title: '冠军赛奖励',
        text: `塔里的英雄替你打完了这一届，你排在第${place}名。`,
        items: prize?.['奖励内容|s'].replaceAll(',', '_').replaceAll(';', '|'),
      });
    },
  });
  readonly desk = new CupDesk(this._player, this.cup, {
    barrage: BARRAGE,
    points: POINTS,
    // Robots have their table index as a negative id, apart from those of players; this turns -12
    // back into 12.
    robotId: ({ id }) => -Number(id),
    standOf: (who) => {
      const { array, fighters } = this._lines.asFighter(who);
      return { power: this._lines.strengthOf(who), array: array?.type ?? 0, fighters };
    },
  });
  /**
   * The state that was told last; empty after a login, until follow has told one.
   */
  private _told = '';

  constructor(
    private readonly _player: Player,
    private readonly _lines: TrugaLines,
  ) {}

  tellMain(): void {
    const { main } = this.desk;
    // Between two contests the time counts down to the next one instead.
    this._player.send('31.185', this.cup.now ? main : { ...main, timeval: this._untilNext() });
  }

  login(): void {
    this._told = '';
    this.follow();
  }

  /**
   * Compares a short text of the state with the one told last, so calling it often sends nothing
   * new. The notice "31.196" is left out right after a login, as nothing has been told by then.
   */
  follow(): void {
    this.cup.turn();
    const { now, number } = this.cup;
    const isNear = !now && this._untilNext() <= NEAR;
    const state = now ? `${number} ${now.round} ${now.period} ${this.cup.seen}` : `${number} ${isNear}`;
    if (state === this._told) return;
    const hasBegun = now?.round === 0 && now.period === 0;
    // Shortly before a contest the cup still has the number of the previous one, so the notice
    // needs the grade of the next.
    const grade = this._gradeOf(isNear ? number + 1 : number);
    if (this._told && (hasBegun || isNear)) this._player.send('31.196', { _info: cupNotice(hasBegun), _Round: grade });
    this._told = state;
    this.tellMain();
  }

  /** Line-ups change while all prepare. */
  mayChange(): boolean {
    return this.desk.main.roundstage === PREPARATION;
  }

  tellCell(id?: number): void {
    const cell = this.desk.cell(id);
    if (cell) this._player.send('31.190', cell);
  }

  tellGuess(): void {
    const { guess } = this.desk;
    if (guess) this._player.send('31.191', guess);
    else this._player.result('31.188', NO_GUESS);
  }

  bet(match: number, side: number): void {
    const { now } = this.cup;
    // A guess counts only for the pairing that is shown in the current round; one for an older
    // pairing is refused as closed. Without a refusal the pairing is sent again with the side
    // chosen.
    const shown = now && this.cup.shownMatch(now.round);
    const refusal = shown && this.cup.idOf(shown) === match ? this.cup.bet(this._player, side) : BetRefusal.CLOSED;
    if (refusal) this._player.result('31.193', refusal);
    else this.tellGuess();
  }

  /** The contest of this week, or the one before. */
  private _latest() {
    const { begin, number } = this._tower.season();
    // Before the first contest of season 5 none has begun, so it takes week 2 of season 4: number
    // 4 * 2 + 2 - 1 = 9, with a beginning one season earlier. Once the first has begun, the number
    // is 10.
    const begun = CONTESTS.filter((after) => this._player.now >= begin + after).length;
    const week = begun || CONTESTS.length;
    const season = begun ? number : number - 1;
    const start = begun ? begin : begin - SEASON;
    return { number: season * CONTESTS.length + week - 1, begin: start + CONTESTS[week - 1] };
  }

  /** Seconds until the next contest begins, in this season or the one after it. */
  private _untilNext(): number {
    const { begin } = this._tower.season();
    // The first contest of the next season is in the list for the time after this season's last
    // one has begun.
    const all = [...CONTESTS, SEASON + CONTESTS[0]];
    return Math.min(...all.map((after) => begin + after - this._player.now).filter((left) => left > 0));
  }

  /** The first week's rewards, or the second's. */
  private _gradeOf(number: number): number {
    // Number 10 gives 1 and number 11 gives 2.
    return (number % CONTESTS.length) + 1;
  }
}

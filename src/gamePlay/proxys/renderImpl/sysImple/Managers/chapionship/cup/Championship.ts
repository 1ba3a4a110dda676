/*
 * Sets up the weekly tournament and turns its people and matches into the shapes that messages
 * carry. The cup holds the standing, the matches and the bets; it gets its rules here as values
 * and callbacks, which read the player's tables and settings. The getters and fightOf read the cup
 * afresh at each call and keep no copy. CupNews and Spectator work through this class.
 */
import type { Answer } from '#game';
import type { Match, Person, Player } from '#sample';
import {
  Cup,
  contestField,
  heraldOf,
  isPlayer,
  lookOf,
  News,
  opensAt,
  postOf,
  prizeAt,
  robotRow,
  standOf,
  storedFight,
} from '#sample';
import { ACT, BET_COIN, FUNCTION, OPEN, Setting, STAGES, TEAM } from '../championshipRules';

const HOUR = 3600;
const PERIODS = [4 * HOUR, 7 * HOUR, HOUR] as const;
export const WEEK = 7;
export const DAY = 24 * HOUR;
const MOST = 128;
const WHOLE = 10_000;
export const PLACES = [1, 2, 3];
type Fight = NonNullable<Answer<'16.51'>['infos']>[number];
/** The champion's and the runner-up's. */
const TITLES = ['title6', 'title7'];

/** Where the server's own week begins, and its number. */
export function weekOfServer({ beginOf, serverDay, today }: Player) {
  // serverDay counts from 1: day 7 is still in week 0 with six days past, day 8 begins week 1 with
  // none, and day 10 reaches back two days for the beginning.
  const past = (serverDay - 1) % WEEK;
  return { number: Math.floor((serverDay - 1) / WEEK), begin: beginOf(today - past) };
}

/** The tournament, as one player sees it. */
export class Championship {
  /**
   * This initializer and those below read _player, so the constructor's parameter property has to
   * be set before the fields are.
   */
  private readonly _needed = this._player.row('mydb_FunctionOpen_tbl', FUNCTION)!;
  private readonly _prizes = this._player.table('mydb_guanjunsaijiangli_tbl_utf8');
  readonly cup = Cup.of(this._player, 'championship', {
    stages: STAGES,
    periods: PERIODS,
    // A function, so that the week follows serverDay instead of staying what it was when the cup
    // was set up.
    latest: () => weekOfServer(this._player),
    every: WEEK * DAY,
    bets: {
      coin: BET_COIN,
      most: this._player.setting(Setting.MOST_BET),
      odds: this._player.setting(Setting.ODDS) / WHOLE,
    },
    // Players below the needed level are left out, while robots are taken without that check. Both
    // are sorted together, strongest first; the spread makes a new array, so the player's own
    // lists keep their order.
    entrants: () =>
      [...this._player.players.filter(({ level }) => level >= this._needed['开启等级|d']), ...this._player.robots].sort(
        (a, b) => b.power - a.power,
      ),
    most: MOST,
    team: TEAM,
    from: (who) => opensAt(who, FUNCTION),
    fight: (by, against) =>
      this._player.battle({ insid: contestField(ACT), by, against, team: TEAM, theirTeam: TEAM, isPublic: true }),
    // A place without a prize row still gets the letter, but without the sentence about the reward
    // and without items. TITLES is read at place - 1, so third place and below find nothing there
    // and are skipped.
    ended: (who, place) => {
      const prize = prizeAt(this._prizes, place);
      const text = `本届夺魁赛落锣，你排在第${place}名。${prize ? `${prize['奖励描述|s']}。` : ''}`;
      postOf(this._player).send(who, { title: '夺魁赛奖励', text, items: prize?.['奖励内容|s'] });
      if (TITLES[place - 1]) who.did(TITLES[place - 1]);
      if (place === 1) heraldOf(this._player).celebrate(who, News.CHAMPION);
    },
  });

  constructor(private readonly _player: Player) {}

  /**
   * The level may equal the one in the row, but the day must be past it: with 7 in the row, entry
   * begins on day 8.
   */
  get mayEnter(): boolean {
    return this._player.level >= this._needed['开启等级|d'] && this._player.serverDay > this._needed['开服天数|d'];
  }

  get coins(): number {
    return this._player.count(BET_COIN);
  }

  /**
   * Gives at most 128 rows in the order of the standing. A robot has onlyid 0 and is known by its
   * negated row; somebody without a body is shown with the look of the head.
   */
  get chart(): NonNullable<Answer<'16.50'>['infos']> {
    return this.cup.standing.slice(0, MOST).map((person) => {
      const look = lookOf(this._player, person);
      return {
        name: person.name,
        onlyid: isPlayer(person) ? person.id : 0,
        headId: look,
        bodyId: person.body ?? look,
        headframeid: person.frame,
        titleId: person.title,
        robot: !isPlayer(person),
        botid: -robotRow(person),
        championpoint: this.cup.tournament.pointsOf(person) * this._player.setting(Setting.POINTS),
        fightscore: standOf(person, TEAM).power,
      };
    });
  }

  /**
   * The cup counts rounds in one run; stageOf splits that number into the period and the round
   * within it, which is what the client gets.
   */
  fightOf(match: Match): Fight {
    const [period, round] = this.cup.stageOf(match.round);
    return {
      fightid: this.cup.idOf(match),
      winside: this.winsideOf(match),
      roundnum: this.roundsOf(match),
      period,
      round,
      left: this._sideOf(match.left),
      right: this._sideOf(match.right),
    };
  }

  /**
   * Gives 0 if the left side won, 1 if the right did, and OPEN as long as there is no result.
   */
  winsideOf({ result }: Match): number {
    return result ? (result.leftWins ? 0 : 1) : OPEN;
  }

  /** How long the fight was. */
  roundsOf({ result }: Match): number {
    // Gives 0 for a match without a result, without a recorded fight, or whose record isn't found.
    return (result?.fight && storedFight(this._player, result.fight)?.record.newroundsize) || 0;
  }

  private _sideOf(person: Person): NonNullable<Fight['left']> {
    const { array, fighters, power } = standOf(person, TEAM);
    // Places run from 1 to 6 but postype counts from 0, so place 1 looks for postype 0. An empty
    // place stays in the list with itemid 0: whoever reads the cards takes the index as the place,
    // and dropping one would move the others.
    const cards = PLACES.concat(4, 5, 6).map((place) => {
      const fighter = fighters.find(({ postype }) => postype === place - 1);
      return { itemid: fighter?.cardid ?? 0, itemcount: fighter?.lev ?? 0 };
    });
    return {
      name: person.name,
      onlyid: person.id,
      botid: -robotRow(person),
      headId: lookOf(this._player, person),
      headframeid: person.frame,
      level: person.level,
      cp: power,
      zhenfatype: array,
      cards,
    };
  }
}

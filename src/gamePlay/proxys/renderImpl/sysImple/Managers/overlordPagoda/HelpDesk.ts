/*
 * Handles help in the tower in both directions. `assist` finds a plea on the shared board, fights
 * that floor with the player's team and, on a win, pays points and tells the one who asked. `ask`
 * puts the player's own plea on the board with a `won` callback, which clears the floor whoever
 * calls it, another player or, after a while, `helpByRobot`. The tower run holds the floor, points
 * and times; this class keeps only the assists left and the robots already answered.
 */
import type { Player } from '#sample';
import { guildsOf, nameFor, plain, postOf, relationsOf } from '#sample';
import type { Plea } from './HelpBoard';
import { HelpBoard } from './HelpBoard';
import { PagodaResult } from './pagodaRules';
import type { RunTeam } from './RunTeam';
import type { TowerRun } from './TowerRun';
import { PLEA } from './TowerRun';

/** Assists of a day. */
export const ASSISTS = 5;
/** Seconds after which a robot answers it, if nobody else has: at the latest when the tower closes. */
const LAST_RESORT = 6 * 3600;
/**
 * The end time is part of the key, so a robot that was answered can be helped again when it asks
 * in a later shift.
 */
const keyOf = ({ until, who }: Plea): string => `${who.id} ${until}`;

/** Hands for those who are stuck in the tower: for the player, and theirs for others. */
export class HelpDesk {
  private readonly _relations = relationsOf(this._player);
  assists = ASSISTS;
  /** Of the robots whose pleas the client knows. */
  shift = 0;
  /** Pleas of robots that were answered, by who and until when. */
  private readonly _answered = new Set<string>();

  constructor(
    private readonly _player: Player,
    private readonly _run: TowerRun,
    private readonly _team: RunTeam,
  ) {}

  /** Wins a floor for somebody else. */
  assist(id: Plea['who']['id']): number {
    const run = this._run;
    // Ids are compared as strings, since they may arrive as different types. The list is the
    // filtered one, so a robot already answered ends as NO_REQUEST.
    const plea = this._pleas().find(({ who }) => `${who.id}` === `${id}`);
    const row = plea && run.floorAt(plea.floor);
    if (!row) return PagodaResult.NO_REQUEST;
    // Only floors that the player has passed: at floor 20, a plea for 20 is fine and one for 21 is
    // too high.
    if (plea.floor > run.floor) return PagodaResult.TOO_HIGH;
    if (this.assists <= 0) return PagodaResult.NO_ASSISTS;
    const refused = this._team.refusal;
    if (refused) return refused;
    const { record, win } = this._team.fight(row);
    // A lost fight costs no assist and brings no points, but its record is still sent.
    if (win) {
      this.assists--;
      run.points += row['排名积分|d'];
      run.climbers.note(run.season, this._player, run.floor, run.points);
      // Only pleas of players carry `won`; robots have nobody to tell, so their plea is remembered
      // here instead.
      if (plea.won) plea.won(nameFor(plea.who, this._player));
      else this._answered.add(keyOf(plea));
    }
    this._player.send('31.198', {
      result: record,
      assist: true,
      totalPlayVal: run.points,
      ...(win && { playVal: row['排名积分|d'] }),
    });
    this.tell();
    return 0;
  }

  ask(): number {
    const player = this._player;
    const run = this._run;
    if (!run.floorAt(run.floor + 1)) return PagodaResult.TOP;
    if (run.plays <= 0) return PagodaResult.NO_TRIES;
    if (!run.now.isOpen) return PagodaResult.CLOSED;
    // One plea at a time: the next must wait until PLEA seconds after the last. Nothing is changed
    // before all four checks have passed.
    if (run.asked + PLEA > player.now) return PagodaResult.ASK_LATER;
    run.asked = player.now;
    // Whichever comes first: with 2 hours left in the tower the robot is due in 2 hours, with 10
    // left in 6.
    run.helpAt = Math.min(player.now + LAST_RESORT, run.now.end);
    run.board.ask({ who: player, floor: run.floor + 1, until: run.asked + PLEA, won: this._helped(run.floor + 1) });
    this._callForHelp(run.floor + 1);
    run.tellInfo();
    return PagodaResult.ASKED;
  }

  /** Nobody else has answered. */
  helpByRobot(): void {
    const run = this._run;
    if (!run.helpAt || this._player.now < run.helpAt) return;
    const robots = run.climbers.robots(1);
    // The robot follows from the time of asking, so the same plea gets the same helper however
    // often this is tried.
    this._helped(run.floor + 1)(nameFor(this._player, robots[run.asked % robots.length]));
  }

  clear(): void {
    this.assists = ASSISTS;
    this._answered.clear();
  }

  tell(): void {
    // Remembered together with the list that is sent, so that a later shift can be told from the
    // one the client knows.
    this.shift = HelpBoard.shiftAt(this._player.now);
    this._player.send('31.181', {
      count: this.assists,
      infos: this._pleas().map(({ floor: at, until, who }) => ({
        onlyid: who.id,
        szname: nameFor(this._player, who),
        lev: who.level,
        headid: who.look,
        headframeid: who.frame,
        floor: at,
        timeval: until - this._player.now,
      })),
    });
  }

  private _pleas(): Plea[] {
    return this._run.board
      .for(this._player)
      .filter(
        (plea) => (plea.won || !this._answered.has(keyOf(plea))) && !this._relations.avoid(this._player, plea.who),
      );
  }

  /** Friends and guild mates who have got past the floor hear of it, also while they are away. */
  private _callForHelp(at: number): void {
    const player = this._player;
    const guilds = guildsOf(player);
    const guild = guilds.of(player);
    const isNear = (each: Player): boolean =>
      this._relations.areFriends(player, each.id) ||
      (!!guild && guilds.of(each) === guild && !this._relations.avoid(player, each));
    // Whoever stands at this floor or above has passed it and can assist; the asking player is
    // left out.
    const able = player.everywhere.players.filter(
      (each) => each !== player && this._run.climbers.floorOf(each, this._run.season) >= at,
    );
    for (const each of able.filter(isNear))
      postOf(player).send(each, {
        title: '有人困在塔里',
        text: `${plain(nameFor(each, player))}困在霸主之塔第${at}层，而你已经过去了。到塔里的协助大厅看看，替对方打赢这一层，积分也归你。`,
        keepDay: 1,
      });
  }

  /**
   * Binds the floor at the time of asking. A plea made at floor 11 is for 12; if the player has
   * since won 12 alone, 12 is no longer 11 + 1 and the late help does nothing, so the reward isn't
   * paid twice.
   */
  private _helped(at: number) {
    const run = this._run;
    return (helper: string) => {
      const row = run.floorAt(at);
      if (!row || at !== run.floor + 1) return;
      run.clear(row);
      postOf(this._player).send(this._player, {
        title: '有人替你开了门',
        text: `${plain(helper)}帮你通过了霸主之塔第${at}层。这一层的奖励归你。`,
        items: row['通关奖励|s'],
      });
      // The floor and the mail count also for somebody who is away; only the messages to the
      // client need them online.
      if (!this._player.isOnline) return;
      run.tellInfo();
      run.tellShop();
    };
  }
}

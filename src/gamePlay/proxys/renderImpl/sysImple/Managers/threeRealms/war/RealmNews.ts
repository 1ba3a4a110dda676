/*
 * Builds the messages that tell a player about the races, reading the league through the entry and
 * fights or rankings from a given battlefield. The standing is put together in one getter; tell
 * sends it and remembers its text, and follow compares against that text to stay silent when
 * nothing changed. tell does not turn the league itself, so callers do that first, as tellNow and
 * follow do.
 */
import type { Answer } from '#game';
import type { Player } from '#sample';
import { briefingOf, shownHeroes, storedFight } from '#sample';
import { SaiChengType } from '../races/SaiChengType';
import { SectRaceStatus } from '../races/SectRaceStatus';
import type { Battlefield, Report } from './Battlefield';
import { missedResults } from './Battlefield';
import type { RaceEntry } from './RaceEntry';
import { Ret } from './RaceEntry';
import type { Team } from './Team';
import { fortInfo } from './tellings';

const REPORTS = 30;
/**
 * These three are the values of param in "5.4", except in the race where it carries gains instead.
 */
const SEEDED = 0;
const IN = 1;
const OPEN = 2;
const SEEDS = 4;

/** What a player hears of the races. */
export class RealmNews {
  /**
   * Text of the standing last sent. It starts empty, which no serialised object equals, so the
   * first follow sends.
   */
  private _told = '';

  constructor(
    private readonly _player: Player,
    private readonly _entry: RaceEntry,
  ) {}

  tellNow() {
    this._entry.league.turn();
    this.tell();
  }

  follow(): void {
    this._entry.league.turn();
    // The comparison is by text, so a different order within buffOrder also counts as a change.
    if (JSON.stringify(this._standing) !== this._told) this.tell();
  }

  tell() {
    const info = this._standing;
    this._told = JSON.stringify(info);
    this._player.send('5.1', info);
  }

  /** How a race ended while the player was away. */
  tellMissed(): void {
    const missed = missedResults(this._player).get(this._player.id);
    if (missed) this._player.send('5.14', missed);
    // Forgetting after sending means the result is told once; entering a battlefield forgets it
    // too, even if untold.
    this._entry.forget();
  }

  tellHonours(): void {
    this._player.send('5.5', {
      topPromotedList: this._entry.league.honours.map(({ clan, master }) => ({
        sectID: clan.id,
        sectName: clan.guild?.name ?? clan.name,
        avatarID: master ? this._entry.league.lookOf(master) : 1,
        titleID: master?.title ?? 0,
        sectMasterID: master?.id ?? 0,
        masterName: master?.name ?? '',
      })),
    });
  }

  tellEntrants() {
    const entry = this._entry;
    entry.league.turn();
    const guild = entry.guilds.of(this._player);
    // A player without a guild sees the race that is open now.
    const { race } = guild ? entry.league.standingOf(guild) : { race: entry.league.openRace };
    // The outcome belongs to the open race only; for another race the list falls back to its
    // entrants.
    const outcome = race === entry.league.openRace ? entry.league.outcome : null;
    // Gains come first, so in that race they are sent even when there is an outcome. Otherwise
    // everyone in an outcome is in, and entrants stay open until their status reaches qualified.
    // From then on the position decides: indexes 0 to 3 are seeded, index 4 and later are in. The
    // order of entrants therefore matters.
    const stateOf = (id: number, i: number): number => {
      if (race === SaiChengType.BAIYUZHENGBA) return entry.league.gains.get(id) ?? 0;
      if (outcome) return IN;
      const isClosed = entry.league.standingOf({ id }).status >= SectRaceStatus.SRS_QUALIFIED;
      return isClosed ? (i < SEEDS ? SEEDED : IN) : OPEN;
    };
    this._player.send('5.4', {
      sectList: (outcome ?? entry.league.entrants(race)).map(({ id, name }, i) => ({
        sectID: id,
        sectName: name,
        score: entry.league.scores.get(id) ?? 0,
        param: stateOf(id, i),
      })),
    });
  }

  tellRanks(field: Battlefield) {
    return this._player.send('5.13', {
      rankList: field.ranking.map((sect) => ({
        sectID: sect.id,
        sectName: sect.name,
        strongholds: field.fortsOf(sect).map(fortInfo),
      })),
      personalRankList: field.members.map(({ option, person, score, sect }) => ({
        sectID: sect.id,
        sectName: sect.name,
        nickName: person.name,
        score,
        featureData: [option],
      })),
    });
  }

  /** The latest fights in which one of these teams stood. */
  tellReports(command: '5.21' | '5.22', field: Battlefield, isOwn: (team: Team) => boolean): void {
    // One matching side is enough, and the caller's test decides whose teams count.
    const own = field.reports.filter(({ both }) => both.some(isOwn));
    // Takes the front of the list, so these are the latest fights only as long as field.reports
    // has the newest first.
    this._player.send(command, { reports: own.slice(0, REPORTS).map((each) => this._brief(each)) });
  }

  tellFight(field: Battlefield, id: number) {
    const report = field.reports.find((each) => each.id === id);
    // Both halves are needed: the report knows the teams and the winner, the stored fight the
    // course of the battle.
    const fight = report && storedFight(this._player, id);
    // Battles are kept for a while only.
    if (!report || !fight) return this._entry.result(Ret.EXPIRED);
    const [left, right] = report.both;
    const briefing = briefingOf(fight, left.owner.person);
    const roundsmax = this._player.row('mydb_fightins_tbl', fight.record.insid ?? 0)?.['最大回合|d'];
    // Writes the owner's id onto each shown hero, so that the heroes of both sides can be told
    // apart by player.
    const heroes = ({ line, owner }: Team) =>
      shownHeroes(owner.person, line.fighters).map((hero) => Object.assign(hero, { onlyid: owner.person.id }));
    this._player.send('5.23', {
      recordID: id,
      briefinginfo: { ...briefing, roundsmax, winside: report.winside },
      left: heroes(left),
      right: heroes(right),
    });
  }

  private get _standing(): Answer<'5.1'> {
    const entry = this._entry;
    const guild = entry.guilds.of(this._player);
    const { begin, number, practiceDay } = entry.league.season;
    const { race, status } = entry.league.standingFor(this._player, guild);
    // Built anew on each read. The favours are spread into a plain array, so they serialise as a
    // list and the message does not share the league's own collection.
    return {
      status,
      raceID: race,
      seasonID: number,
      seasonFeatureID: entry.league.feature,
      raceStartTime: this._player.beginOf(begin),
      buffOrder: [...entry.league.favours],
      practiceDay,
    };
  }

  /**
   * Keeps the order of both, which tellFight reads as left and right, so winside means the same in
   * the list and in the full fight.
   */
  private _brief({ both, id, time, winside }: Report) {
    return {
      recordID: id,
      startTime: time,
      winside,
      both: both.map((each) => this._sideOf(each)),
    };
  }

  /**
   * The zone is the part of the guild id above six digits: 12000345 gives 12.
   */
  private _sideOf({ owner: { option, person, sect } }: Team) {
    return {
      headID: this._entry.league.lookOf(person),
      nick: person.name,
      level: person.level,
      sectName: sect.name,
      zoneID: Math.floor(sect.id / 1_000_000),
      featureData: [option],
    };
  }
}

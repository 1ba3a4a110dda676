import { GameArgs } from '#src/kelto/tools/GameArgs';

const DAY = 86_400_000;
const HOUR = 3_600_000;

/** A moment as clocks and calendars of the server show it. */
export class ServerDate {
  private static _zone: number | null = null;
  /** Its UTC fields are those of the server's zone. */
  private readonly _shown: Date;

  constructor(readonly ms: number) {
    this._shown = new Date(ms + ServerDate.zone * HOUR);
  }

  /** Hours before Greenwich time. */
  static get zone(): number {
    return ServerDate._zone ?? GameArgs.args.tz ?? 8;
  }
  static set zone(hours: number) {
    ServerDate._zone = hours;
  }

  /** From what its clock and calendar show; months from 0. */
  static of(year: number, month = 0, day = 1, hour = 0, minute = 0, second = 0): ServerDate {
    return new ServerDate(Date.UTC(year, month, day, hour, minute, second) - ServerDate.zone * HOUR);
  }

  get year(): number {
    return this._shown.getUTCFullYear();
  }
  /** 0 to 11. */
  get month(): number {
    return this._shown.getUTCMonth();
  }
  /** Of the month. */
  get date(): number {
    return this._shown.getUTCDate();
  }
  /** 0 is Sunday. */
  get weekday(): number {
    return this._shown.getUTCDay();
  }
  get hour(): number {
    return this._shown.getUTCHours();
  }
  get minute(): number {
    return this._shown.getUTCMinutes();
  }
  get second(): number {
    return this._shown.getUTCSeconds();
  }

  addDays(days: number): ServerDate {
    return new ServerDate(this.ms + days * DAY);
  }

  addSeconds(seconds: number): ServerDate {
    return new ServerDate(this.ms + seconds * 1000);
  }

  startOfDay(): ServerDate {
    return this.at(0);
  }

  /** This time on the same day. */
  at(hour: number, minute = 0, second = 0, ms = 0): ServerDate {
    const start = Date.UTC(this.year, this.month, this.date) - ServerDate.zone * HOUR;
    return new ServerDate(start + hour * HOUR + minute * 60_000 + second * 1000 + ms);
  }

  /** The same moment for the player's own clock. */
  toDate(): Date {
    return new Date(this.ms);
  }

  valueOf(): number {
    return this.ms;
  }
}

import { timer } from '#engine';
import { ServerDate } from './ServerDate';

type Moment = number | Date | ServerDate;

/** The server's clock. */
export class Time {
  /** What the server last said, and the frame time at which it did. */
  private static _synced: { readonly ms: number; readonly at: number } | null = null;

  /** Hours before Greenwich time. */
  static get SERVER_TIMEZONE(): number {
    return ServerDate.zone;
  }
  static set SERVER_TIMEZONE(hours: number) {
    ServerDate.zone = hours;
  }

  /** The server says what time it is; null forgets that. */
  static sync(ms: number | null): void {
    Time._synced = ms === null ? null : { ms, at: timer.now };
  }

  /** Until the server has told the time, that of the device. */
  static get nowMs(): number {
    return Time._synced ? Time._synced.ms + timer.now - Time._synced.at : Date.now();
  }

  /** Ms since a second of the server. Its clock may be a moment ahead: what has just begun takes 0. */
  static since(second: number): number {
    return Math.max(0, Time.nowMs - 1000 * second);
  }

  /** Ms until a second of the server, 0 once that is over. */
  static until(second: number): number {
    return Math.max(0, 1000 * second - Time.nowMs);
  }

  static get now(): ServerDate {
    return new ServerDate(Time.nowMs);
  }

  /** Also from a list: year, month from 0, day, hour, minute, second. */
  static toDayjs(moment: Moment | readonly [year: number, ...parts: number[]]): ServerDate {
    if (moment instanceof ServerDate) return moment;
    return Array.isArray(moment) ? ServerDate.of(...(moment as [number])) : new ServerDate(Number(moment));
  }

  static isBetween(start: Moment, end: Moment): boolean {
    return Time.nowMs >= Number(start) && Time.nowMs <= Number(end);
  }

  static isAfter(moment: Moment): boolean {
    return Time.nowMs > Number(moment);
  }

  /** Whether today's clock has reached that time. */
  static isSameOrAfter({ hour = 0, minute = 0 }: { hour?: number; minute?: number }): boolean {
    const { now } = Time;
    return now.hour * 60 + now.minute >= hour * 60 + minute;
  }

  static logTime(ms: number): string {
    return new Date(ms + ServerDate.zone * 3_600_000).toISOString().slice(0, 23).replace('T', ' ');
  }
}

import type { ManagerBase, Reply } from '#game';
import { SysRef, Time, TimerCountMode, TimerServer, TplTable } from '#game';
import { EscortBuffTpl } from './EscortBuffTpl';
import { FUNCTION, SPECIAL, SPEED } from './escortRules';

export type TimedBuff = Reply<'31.127'>['buffinfos'][number];

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
/** Ms before the road opens that the city tells of it. */
const AHEAD = 10 * 60_000;
/** Seconds between two looks at the road. */
const CALM = 180;
/** The same while something on it is different. */
const LIVELY = 60;

/** The window that begins with an entry of `beginTime`: "12:00 - 14:00". */
export function windowText([hour, minute, rest]: readonly string[], seconds: number): string {
  const end = Number(hour) + seconds / 3600;
  const until = end > 24 ? `${end - 24}`.padStart(2, '0') : `${end}`;
  return `${hour}:${minute}${rest} - ${until}:${minute}${rest}`;
}

/** What is different on the road for a while. */
export class EscortBuffs {
  /** Without the special one, by id. */
  ordinary: readonly TimedBuff[] = [];
  special: TimedBuff | null = null;
  speed: TimedBuff | null = null;
  private readonly _opening = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor(private readonly _man: ManagerBase) {
    this._opening.timerListener = (left) => {
      if (left <= 0) this.setLimitFunOpen();
    };
  }

  /** Seconds between two looks at the road. */
  get interval(): number {
    return this.ordinary.length ? LIVELY : CALM;
  }

  /** Of the buff with this effect; 0 while there is none. */
  effectOf(effect: number): number {
    const buffs = this.special ? [this.special, ...this.ordinary] : this.ordinary;
    const rows = buffs.map(({ buffid }) => TplTable.getTbl(EscortBuffTpl).getTplInfo(buffid));
    return rows.find((row) => row?.statusId === effect)?.statusIndex ?? 0;
  }

  renderTimerBuff(buffs: readonly TimedBuff[]): void {
    this.ordinary = buffs.filter(({ buffid }) => buffid !== SPECIAL).sort((a, b) => a.buffid - b.buffid);
    this.special = buffs.find(({ buffid }) => buffid === SPECIAL) ?? null;
    this.speed = buffs.find(({ buffid }) => buffid === SPEED) ?? null;
    if (this.special) this.setLimitFunOpen();
    this._tellCity(this.special ? 0 : null);
  }

  /** The city tells of the next window of the special buff ten minutes before it. */
  setLimitFunOpen(): void {
    const hours = (TplTable.getTbl(EscortBuffTpl).getTplInfo(SPECIAL)?.beginTime ?? []).map(([hour]) => Number(hour));
    if (!hours.length) return;
    const { now } = Time;
    const midnight = now.startOfDay().ms;
    const hour = Math.floor((now.ms - midnight) / HOUR);
    const next = hours.find((each) => each > hour) ?? hours[0];
    const opens = midnight + next * HOUR + (next < hour ? DAY : 0);
    const left = opens - AHEAD - now.ms;
    if (left > 0) this._opening.startCount(left);
    else this._tellCity(opens / 1000);
  }

  /** When it opens, 0 for now; null takes the notice away. */
  private _tellCity(time: number | null): void {
    SysRef.limitFunPanel.setVis(false, this._man, FUNCTION, 0);
    if (time !== null) SysRef.limitFunPanel.setVis(true, this._man, FUNCTION, time);
  }
}

import { single } from '../../framework/single';

type LogLevel = 'DEBUG' | 'INFO' | 'WARN' | 'ERROR' | 'FATAL';
/** Hears each server message that was sent or received. */
type TrafficListener = (call: 'networkSend' | 'networkRecv', record: TrafficRecord) => void;

export interface TrafficRecord {
  readonly cmd: string;
  readonly name: string;
  readonly body: unknown;
}

const output = { DEBUG: 'debug', INFO: 'info', WARN: 'warn', ERROR: 'error', FATAL: 'error' } as const;

/** Writes to the console. */
export class Logger {
  /** "ALL", "OFF", or the one level to write; fatal faults are written beside it. */
  level = 'ALL';
  onTraffic: TrafficListener | null = null;

  static getMe(): Logger {
    return single(Logger);
  }

  debug(message: string, target?: object): void {
    this.log(message, 'DEBUG', target);
  }

  info(message: string, target?: object): void {
    this.log(message, 'INFO', target);
  }

  warn(message: string, target?: object): void {
    this.log(message, 'WARN', target);
  }

  error(message: string, target?: object): void {
    this.log(message, 'ERROR', target);
  }

  fatal(message: string, target?: object): void {
    this.log(message, 'FATAL', target);
  }

  log(message: string, type: LogLevel, _target?: object): void {
    const isWanted = this.level === 'ALL' || this.level === type || type === 'FATAL';
    if (!isWanted || this.level === 'OFF') return;
    console[output[type]](`[ ${new Date().toLocaleTimeString()} ] ${type} >> \n ${message}`);
  }

  networkSend(cmd: string, name: string, body: unknown): void {
    this.onTraffic?.('networkSend', { cmd, name, body });
  }

  networkRecv(cmd: string, name: string, body: unknown): void {
    this.onTraffic?.('networkRecv', { cmd, name, body });
  }
}

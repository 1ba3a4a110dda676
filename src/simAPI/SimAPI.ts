import { HttpRequest, hideSecrets, host, Timer, timer } from '#engine';
import { objectToString } from '../game/orv/render/sysTools/utils/objectToString';
import { Framework } from '../kelto/framework/Framework';
import { single } from '../kelto/framework/single';
import { GameArgs } from '../kelto/tools/GameArgs';
import { objToUrlParams } from './objToUrlParams';

type ResponseType = 'json' | 'text' | 'arraybuffer';
type Reply = (reply: unknown) => void;
type Failure = (message: string) => void;

/** What is 0, empty or false counts as not given. */
interface RequestOptions {
  responseType?: ResponseType;
  /** Name, value, name, value … */
  headers?: readonly string[];
  retries?: number;
  /** Ms between a failure and the next try. */
  delay?: number;
  /** Ms. */
  timeout?: number;
}

class CombatTimer extends Timer {
  constructor() {
    super(true);
  }
}

/** Requests to web services, and a few things that all features need. */
export class SimAPI {
  /** Takes what is said of requests that failed for good. */
  static reportFailure: Failure = () => {};

  /** The clock of battles: its `scale` is their speed. */
  static get combatTimer(): Timer {
    return single(CombatTimer);
  }

  static GET(
    url: string,
    data?: object | null,
    cb?: Reply | null,
    errorCB?: Failure | null,
    opts?: RequestOptions,
  ): void {
    SimAPI.HTTP(data ? withParams(url, data) : url, 'get', null, cb, errorCB, opts);
  }

  static POST(url: string, data?: unknown, cb?: Reply | null, errorCB?: Failure | null, opts?: RequestOptions): void {
    SimAPI.HTTP(url, 'post', data, cb, errorCB, opts);
  }

  static HTTP(
    url: string,
    method: 'get' | 'post',
    data: unknown,
    cb?: Reply | null,
    errorCB?: Failure | null,
    opts?: RequestOptions,
  ): void {
    const { responseType, headers, retries, delay, timeout } = opts ?? {};
    const wait = timeout || (opts && GameArgs.args.httpTimeout) || undefined;
    SimAPI.sendURLRequest(
      url,
      data,
      responseType || undefined,
      cb,
      errorCB,
      method,
      headers,
      retries || undefined,
      delay || undefined,
      wait,
    );
  }

  /** Tries again after failures that may pass; a time-out of 0 waits for ever. */
  static sendURLRequest(
    url: string,
    args?: unknown,
    responseType: ResponseType = 'json',
    callBack?: Reply | null,
    error?: Failure | null,
    method: 'get' | 'post' = 'get',
    headers?: readonly string[] | null,
    retries = 3,
    delay = 1000,
    timeout = 5000,
  ): void {
    if (!url) {
      if (Framework.instance?.isDebug) console.debug('sendURLRequest url is empty');
      return;
    }
    const { reqRetry = retries, reqTimeout = timeout } = GameArgs.args;
    const isGet = method === 'get';
    const address = isGet && args ? withParams(url, args) : url;
    const body = isGet || typeof args === 'string' ? args : JSON.stringify(args);
    const send = (tried: number): void => {
      const request = new HttpRequest();
      request.once('complete', request, (reply) => callBack?.(reply));
      request.once('error', request, (message, answered) => {
        // Who waits for no answer has it.
        if (answered && !callBack) return;
        const isFinal = answered || /\[(404|500)\]/.test(message);
        if (!isFinal && tried < reqRetry) {
          timer.once(delay, request, () => send(tried + 1));
          return;
        }
        if (url !== GameArgs.errorLogURL) {
          const sent = typeof args === 'string' ? args : objectToString(args as object);
          SimAPI.reportFailure(hideSecrets(isFinal ? `${address},send: ${sent},recv: ${message}` : address + message));
        }
        error?.(message);
      });
      request.send(
        address,
        isGet ? null : body,
        method,
        responseType,
        headers ? inPairs(headers) : undefined,
        reqTimeout,
      );
    };
    send(0);
  }

  static navigateToURL(url: string, newBlank = true): void {
    if (newBlank) host.open(url);
    else host.replace(url);
  }

  /** The time in ms. */
  static getTimer(): number {
    return Date.now();
  }

  static clearTimeout(id: number): void {
    clearTimeout(id);
  }

  static clearInterval(id: number): void {
    clearInterval(id);
  }

  /** By a field, in place: 3 puts the highest first, all else the lowest. Equal ones keep their order. */
  static sortOn<T extends object>(list: T[], field: keyof T, options = 1): T[] {
    const way = options === 3 ? -1 : 1;
    return list.sort((a, b) => way * compare(a[field], b[field]));
  }
}

function withParams(url: string, args: unknown): string {
  const params = typeof args === 'string' ? args : objToUrlParams(args as object);
  if (!params) return url;
  return `${url}${url.includes('?') ? '&' : '?'}${params}`;
}

function inPairs(headers: readonly string[]): Record<string, string> {
  const pairs: Record<string, string> = {};
  for (let i = 0; i + 1 < headers.length; i += 2) pairs[headers[i]] = headers[i + 1];
  return pairs;
}

/** As numbers where both are: ids may come as digits. */
function compare(a: unknown, b: unknown): number {
  const difference = Number(a) - Number(b);
  if (!Number.isNaN(difference)) return difference;
  return String(a) < String(b) ? -1 : String(a) > String(b) ? 1 : 0;
}

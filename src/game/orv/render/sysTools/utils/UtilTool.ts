import type { Sprite, SpriteEvents } from '#engine';
import type { Receives, Reply } from '#src/game/orv/netconnection/business/Commands';
import type { ResType } from '#src/game/resource/loader/ResType';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { OrvRender } from '../../OrvRender';
import { deepClone, isAllSameValue } from './copyDeep';
import { isEmpty } from './isEmpty';
import * as lists from './lists';
import type { Place } from './MyMath';
import { MyMath } from './MyMath';
import { formatValue, objectToString } from './objectToString';
import { debounce, throttle } from './rateLimit';
import { screenshot } from './screenshot';

/** Small helps for values, lists, functions and logs. */
export class UtilTool {
  static readonly isEmpty = isEmpty;
  static readonly deepClone = <T>(value: T): T => deepClone(value);
  static readonly isAllSameValue = isAllSameValue;
  static readonly objectToString = objectToString;
  static readonly formatValue = formatValue;
  static readonly debounce = debounce;
  static readonly throttle = throttle;
  static readonly screenshot = screenshot;

  static readonly addOrUpdateItem = lists.addOrUpdateItem;
  static readonly cutArray = lists.cutArray;
  static readonly last = lists.last;
  static readonly findFirstItem = lists.findFirstItem;
  static readonly findIndex = lists.findIndex;
  static readonly uniq = lists.uniq;
  static readonly union = lists.union;
  static readonly compact = lists.compact;
  static readonly flattenDeep = lists.flattenDeep;
  static readonly flatMap = lists.flatMap;
  static readonly differenceWith = lists.differenceWith;

  static isNotEmpty(value: unknown): boolean {
    return !isEmpty(value);
  }

  static clone<T extends object>(value: T): T {
    if (Array.isArray(value)) return [...value] as T;
    return Object.assign(Object.create(Object.getPrototypeOf(value)), value);
  }

  /** Of a class, or of the class of an object. */
  static getClassName(value: object | (new () => object)): string {
    return typeof value === 'function' ? value.name : value.constructor.name;
  }

  static getConstructorName(value: object): string {
    return value.constructor.name;
  }

  static repeat(text: string, count: number): string {
    return text.repeat(count);
  }

  static roundToDecimal(value: number, decimals: number): number {
    return Number(`${Math.round(Number(`${value}e${decimals}`))}e-${decimals}`);
  }

  /** How many ms a move takes at so many pixels a ms. */
  static getDurationBetweenPoint(from: Place, to: Place, speed: number): number {
    return MyMath.getDistanceByTwoPoint(from, to) / speed;
  }

  static getDurationBetweenValue(from: number, to: number, speed: number): number {
    return Math.abs(to - from) / speed;
  }

  /** An item as requests name it. */
  static buildstBaseItemInfo(itemid: number, itemcount: number): { itemid: number; itemcount: number } {
    return { itemid, itemcount };
  }

  /** The letter of an answer: 0 is "A". */
  static getLetterByNumber(index: number): string {
    return String.fromCharCode(65 + index);
  }

  static isResTypePath(url: string, type: ResType): boolean {
    return ResUrls.getMe().isResTypePath(url, type);
  }

  /** Runs once each of them has raised the event. */
  static waitAllEvent(objects: readonly Sprite[], name: keyof SpriteEvents, run: () => void): void {
    const waiting = new Set(objects);
    if (!waiting.size) run();
    for (const object of waiting)
      object.once(name, object, () => {
        waiting.delete(object);
        if (!waiting.size) run();
      });
  }

  /** Delivers the body as if the server had sent it. */
  static fakeReceive<K extends keyof Receives>(cmd: K, body: Reply<K>): void {
    OrvRender._this?.send(cmd, body as never);
  }
}

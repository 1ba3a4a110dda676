/** One message between bundles. Its name decides who gets it. */
export class TotemNotice<N extends string = string, B = unknown> {
  constructor(
    /** A server command's id, "7.11", or the name of an event. */
    readonly name: N,
    readonly body: B,
    /** What receivers tell notices of one name apart by: an item's template id, a currency, the command to send. */
    readonly type: string | number | null = null,
    /** The sender's totem. */
    readonly totem: string | null = null,
    readonly level = 2,
  ) {}

  getName(): N {
    return this.name;
  }
}

/** The notices of a table that gives each name its body. Comparing `name` tells the type of `body`. */
export type NoticeOf<T extends object> = { [K in keyof T & string]: TotemNotice<K, T[K]> }[keyof T & string];

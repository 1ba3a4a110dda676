/** Values by key. Whoever writes one also tells those who show it. */
export class Record<V extends object = { [key: string]: unknown }> {
  constructor(readonly data: V = {} as V) {}

  /** A plain map as a record, with a record for each map and list in it. */
  static fromObj(map: object): Record {
    const values = Object.entries(map).map(([key, value]) => [
      key,
      typeof value === 'object' ? Record.fromObj(value ?? {}) : value,
    ]);
    return new Record(Object.fromEntries(values));
  }

  v<K extends keyof V>(key: K): V[K] | undefined {
    return this.data[key];
  }

  /** The same, where a record is expected. */
  r<K extends keyof V>(key: K): V[K] | undefined {
    return this.data[key];
  }

  sv<K extends keyof V>(key: K, value: V[K]): void {
    this.data[key] = value;
  }

  /** Keeps the map as a record. */
  sr<T extends object>(key: keyof V, map: T): Record<T> {
    const child = new Record(map);
    this.data[key] = child as V[keyof V];
    return child;
  }

  toObj(): { [K in keyof V]: unknown } {
    const values = Object.entries(this.data).map(([key, value]) => [
      key,
      value instanceof Record ? value.toObj() : value,
    ]);
    return Object.fromEntries(values);
  }
}

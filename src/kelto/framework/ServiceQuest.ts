// biome-ignore lint/suspicious/noExplicitAny: services take and give what they like.
export type Service = (this: any, ...values: any[]) => unknown;

/** A call of a service that waits for its turn. */
export class ServiceQuest {
  constructor(
    public service: string,
    /** Gets the result. */
    public method: Service | null,
    public owner: object | null,
    public args: readonly unknown[],
  ) {}

  callback(...values: unknown[]): void {
    this.method?.apply(this.owner, [...values, this]);
  }

  compareMethodOwner(owner: object): boolean {
    return this.owner === owner;
  }
}

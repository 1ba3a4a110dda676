/** Passes that sell no more points today, as far as the server has said so. */
export class SoldOutPoints {
  readonly kinds = new Set<number>();
}

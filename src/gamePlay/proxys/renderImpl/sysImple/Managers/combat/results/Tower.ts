/** A mode whose next floor can follow at once. */
export interface Tower {
  readonly isAtTop: boolean;
  /** The floor reached so far. */
  readonly floor: number;
  /** Asks for the battle on the next one. */
  goOn(): void;
}

/** What the login flow asks of the features, which come with the gameplay code. */
export interface LoginScreens {
  /** The city learns whether the account has a role on the chosen server. */
  setHasRole(hasRole: boolean): void;
  /** The guide that leads to role creation; false when there is none. */
  startFirstGuide(): boolean;
  /** A mini-game that comes before the game, by the launch argument. False when there is none. */
  openMiniGame(mode: number): boolean;
  /** The player is in the middle of a game that needs no connection: nothing may cover it. */
  readonly playsAlone: boolean;
  /** Closes what the last login left open, unless a game goes on. */
  goHome(): void;
  /** For the operators' analytics: how far a new account has come, and that a role was made. */
  readonly reporter?: { createAccount(step: number): void; createRole(isRoll: boolean): void };
}

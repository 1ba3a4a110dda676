/** Runs the actors on the map. */
export interface IAvatarProxy {
  handleLogicCommand(cmd: string, body: unknown, type?: unknown): void;
  update(): void;
}

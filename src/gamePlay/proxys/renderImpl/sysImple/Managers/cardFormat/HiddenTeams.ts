/** Which line-ups opponents don't see: as the server has it, and as it is being edited. All editors share it. */
export class HiddenTeams {
  readonly stored: Record<number, boolean> = {};
  readonly edited: Record<number, boolean> = {};
}

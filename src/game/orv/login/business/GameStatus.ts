import { GameArgs } from '#src/kelto/tools/GameArgs';

/** Whether the game as a whole can be played. */
export class GameStatus {
  static get isMaintain(): boolean {
    return GameArgs.args.state === 4;
  }
  static get isClosed(): boolean {
    return GameArgs.args.state === 8;
  }
  static get canPlay(): boolean {
    return !GameStatus.isMaintain && !GameStatus.isClosed;
  }
}

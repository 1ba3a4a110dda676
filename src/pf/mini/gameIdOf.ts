import { GameArgs } from '../../kelto/tools/GameArgs';

/** The game's number at the publisher, however the launch arguments spell it. */
export const gameIdOf = (): string => GameArgs.args.gameId ?? GameArgs.args.gameid ?? '';

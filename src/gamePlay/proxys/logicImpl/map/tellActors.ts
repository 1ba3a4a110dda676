/*
 * Hands a command to `OrvRender.orvAvatar`, or drops it while there is none.
 */
import { OrvRender } from '#src/game/orv/render/OrvRender';

export function tellActors(cmd: string, body: object): void {
  OrvRender.orvAvatar?.handleLogicCommand(cmd, body);
}

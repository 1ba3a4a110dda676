import { OrvRender } from '#src/game/orv/render/OrvRender';

/** Who stands, moves and speaks on the map; null while the player has been on none. */
export const actors = () => OrvRender.orvAvatar?.avatarProxy ?? null;

export function tellActors(cmd: string, body: object, type?: string): void {
  OrvRender.orvAvatar.handleLogicCommand(cmd, body, type);
}

export function tellMap(cmd: string, body: object): void {
  OrvRender.orvMap.handleLogicCommand(cmd, body);
}

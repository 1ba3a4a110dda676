import type { Player } from '../Player';

/** Others bet on somebody's fight, so the line-up that fights stays as it is: where they have set none for it, it is their main one. */
export function restLine(player: Player, team: number): void {
  const [main] = player.teams;
  if (player.teams[team].infos.length || !main.infos.length) return;
  player.updateTeam(team, { ...main, infos: main.infos.map((unit) => ({ ...unit, belongtype: team })) });
}

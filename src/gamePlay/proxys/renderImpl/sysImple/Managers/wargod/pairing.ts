import type { WGFFight } from '#game';

export type GodPlayer = WGFFight['playerinfos'][number];

/** Two of a schedule, on the upper and the lower line. Either may not be known yet. */
export interface Pairing {
  readonly p1?: GodPlayer;
  readonly p2?: GodPlayer;
  /** 0 the upper one won, 1 the lower one, -1 nobody yet. */
  readonly winside: number;
  readonly info?: WGFFight;
}

/** A fight is won by two of its games. */
export function resultOf({ sectioninfos }: Pick<WGFFight, 'sectioninfos'>): number {
  if (!sectioninfos.length) return -1;
  return sectioninfos.filter(({ winside }) => winside === 0).length >= 2 ? 0 : 1;
}

export const recordsOf = ({ sectioninfos }: Pick<WGFFight, 'sectioninfos'>) =>
  sectioninfos.flatMap(({ fightrecord }) => (Number(fightrecord) ? fightrecord : []));

export const pairingOf = (info: WGFFight): Pairing => {
  const [p1, p2] = info.playerinfos;
  return { p1, p2, winside: resultOf(info), info };
};
const mirrored = ({ info, p1, p2, winside }: Pairing): Pairing => ({
  p1: p2,
  p2: p1,
  info,
  winside: winside < 0 ? winside : 1 - winside,
});
const idOf = (player: GodPlayer | undefined): string => `${player?.playeronlyid ?? ''}`;

/** A bracket of eight, by position: 0 to 3 in its first round, 4 and 5, then 6. Who comes from above stands above. */
export function bracketOf(fights: readonly WGFFight[]): ReadonlyMap<number, Pairing> {
  const posOf = ({ belongElimiFightPos: pos }: WGFFight): number => Math.min(pos, 6);
  const idsAt = (from: number, to: number): string[] =>
    fights
      .filter((fight) => posOf(fight) >= from && posOf(fight) <= to)
      .flatMap(({ playerinfos }) => playerinfos.map(idOf));
  const finalists = new Set(idsAt(6, 6));
  const pairOf = ({ playerinfos: [left] }: WGFFight): number =>
    fights.find((fight) => posOf(fight) < 4 && fight.playerinfos.some((player) => idOf(player) === idOf(left)))
      ?.belongElimiFightPos ?? -1;
  return new Map(
    fights.map((info): [number, Pairing] => {
      const pos = posOf(info);
      const pairing = pairingOf(info);
      if (pos < 4) return [pos, pairing];
      const pair = pairOf(info);
      // Nobody knows where they came from.
      if (pair < 0) return [pos, { winside: pos < 6 ? -1 : pairing.winside, info }];
      if (pos === 6) return [pos, pair < 2 ? pairing : mirrored(pairing)];
      const { p1, p2 } = pair % 2 === 0 ? pairing : mirrored(pairing);
      return [pos, { p1, p2, info, winside: finalists.has(idOf(p1)) ? 0 : finalists.has(idOf(p2)) ? 1 : -1 }];
    }),
  );
}

/** Two fights, and that of their winners: who comes from the first one stands first. */
export function finalsOf(fights: readonly WGFFight[]): readonly [semis: Pairing[], final: Pairing | null] {
  const semis = fights.filter(({ belongFinalFigthPos }) => belongFinalFigthPos < 2).map(pairingOf);
  const last = fights.findLast(({ belongFinalFigthPos }) => belongFinalFigthPos >= 2);
  if (!last) return [semis, null];
  const final = pairingOf(last);
  const isFirst = !semis[1]?.info?.playerinfos.some((player) => idOf(player) === idOf(final.p1));
  return [semis, isFirst ? final : mirrored(final)];
}

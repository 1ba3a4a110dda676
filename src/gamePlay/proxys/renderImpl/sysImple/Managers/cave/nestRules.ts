import type { Int64, pbMonsterNestOperate } from '#netData';

/** What "32.33" asks for and answers. */
export const eOperate = { FindBoss: 0, MainUI: 1, Fight: 2, SeeBoss: 3, ShareBoss: 4, Login: 5 } as const;
export const JOIN = 0;
export const HELP = 1;
/** A result of "32.33": the player has helped others as often as a day allows. */
export const TIRED = 18;
/** The line-up that fights in nests. */
export const NEST_TEAM = 32;

export type FoundBoss = pbMonsterNestOperate['fightboss'][number];
export type SeenBoss = NonNullable<pbMonsterNestOperate['showboss']>;

const REALMS = 256;
const KINDS = 8192;

/** The number of a boss tells its kind and realm. */
export const nestKey = (count: number, kind: number, realm: number): number => (count * KINDS + kind) * REALMS + realm;
export const kindOf = (key: Int64): number => Math.floor(Number(key) / REALMS) % KINDS;
export const realmOf = (key: Int64): number => Number(key) % REALMS;

export const isSame = (a: Int64 | undefined, b: Int64): boolean => `${a}` === `${b}`;

import type { Receives } from '#netData';

/** What the server tells of the battlefield, by short names. */
export type Entry = Receives['5.17'];
export type OwnTeam = Entry['myTeams'][number];
export type Stronghold = Entry['strongholds'][number];
export type Mark = Entry['markList'][number];
export type GameOver = Receives['5.14'];
export type TeamState = Receives['5.16'];
export type SeenTeam = Receives['5.18']['teams'][number];
export type TeamGone = Receives['5.19']['teams'][number];

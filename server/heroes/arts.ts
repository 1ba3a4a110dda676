import { ofEach } from '../players/ofEach';

/** What the main character has learned to cast, with the steps that each art has taken, and how many go into a battle. */
export const artsOf = ofEach(() => ({ learned: new Map<number, number>(), slots: (): number => 0 }));

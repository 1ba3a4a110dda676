import { CardFormatManager } from '#game';

/** The line-ups of the corridor: one for each side, and one for who waits at the end. */
export class AbysmFormat extends CardFormatManager {}

import { ConditionFormat } from '#game';

/** The line-up for the tomb of swords, beside what the second star asks for. */
export class TombFormat extends ConditionFormat {}

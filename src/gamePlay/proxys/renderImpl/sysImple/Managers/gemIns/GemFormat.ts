import { ConditionFormat } from '#game';

/** The line-up for the gem bounty, beside what the second star asks for. */
export class GemFormat extends ConditionFormat {}

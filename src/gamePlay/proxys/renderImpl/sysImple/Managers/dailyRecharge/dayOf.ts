/** Days of a table that begin anew after its last one: which of them a server's day is. */
export const dayOf = (serverDay: number, days: readonly number[]): number => ((serverDay - 1) % Math.max(...days)) + 1;

/** The last of these days that has come. */
export const lastOf = (day: number, days: readonly number[]): number => Math.max(...days.filter((each) => each <= day));

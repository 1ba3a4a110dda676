const range = (first: number, last: number): number[] => Array.from({ length: last - first + 1 }, (_, i) => first + i);

/** All forts, from the rim to the altar. */
export const fortIds = [...range(101, 142), ...range(201, 220), ...range(301, 310), ...range(401, 404), 501];

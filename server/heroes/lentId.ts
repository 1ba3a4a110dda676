const FIRST = 800_000_000;

/** Robots' heroes have no ids of their own. Those that they lend get one, by the robot's row, that no own hero reaches. */
export const lentId = (row: number): number => FIRST + row;

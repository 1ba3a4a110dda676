import { LateTables } from './LateTables';

/** The same method, for what can wait until all tables are there: most of them come after the city. */
export const afterTables = <T, A extends unknown[]>(method: (this: T, ...args: A) => void) =>
  function (this: T, ...args: A): void {
    LateTables.getMe().when((this ?? method) as object, () => method.apply(this, args));
  };

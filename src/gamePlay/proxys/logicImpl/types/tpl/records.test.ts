/*
 * Reads the getters on rows of up to three ids from each registered table, and gathers those that
 * throw or give NaN, so that one run names them all.
 */
import { TplBase } from '#src/game/resource/pattern/resource/templates/TplBase';
import { TplStore } from '#src/game/resource/pattern/resource/templates/TplStore';
import { expect, test } from '#test';

/** Names of all that the row's classes read or reckon when asked. */
function readersOf(row: object): string[] {
  const types: object[] = [];
  // Stops short of `Object.prototype`, whose own `__proto__` getter would be listed too.
  for (let type = Object.getPrototypeOf(row); type !== Object.prototype; type = Object.getPrototypeOf(type))
    types.push(type);
  const fields = types.flatMap((type) => Object.entries(Object.getOwnPropertyDescriptors(type)));
  return fields.filter(([, { get }]) => get).map(([name]) => name);
}

test('all that tables hold can be read', (_game) => {
  const faults: string[] = [];
  for (const table of TplStore.getMe().classes.keys()) {
    const tpl = TplBase.getTpl(table);
    for (const row of [...tpl.ids].slice(0, 3).flatMap((id) => tpl.getParsedRcd(id)))
      for (const name of readersOf(row)) {
        try {
          // Only a bare NaN counts: one inside an array passes.
          if (Number.isNaN((row as Record<string, unknown>)[name])) faults.push(`${table} ${name} is no number`);
        } catch (error) {
          faults.push(`${table} ${name}: ${error}`);
        }
      }
  }
  expect([...new Set(faults)]).toEqual([]);
  // With no tables registered, the loop would find no faults and pass.
  expect(TplStore.getMe().classes.size).toBeGreaterThan(50);
});

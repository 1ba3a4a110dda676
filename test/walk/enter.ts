import { pointer, stage } from '#engine';
import { LateTables } from '#src/game/resource/loader/LateTables';
import { pointOf } from './findSprite';

/** The way of a new player into the city, until all tables are there: for benchmarks in a page. */
export async function enterGame(): Promise<void> {
  await import('#src/main');
  for (const name of ['newAgreeBoxBtnSure', 'btnEnterGame', 'btnCreate']) await tap(name);
  await until(() => pointOf('btnBag') && LateTables.getMe().areHere);
}

export async function until(isSo: () => unknown): Promise<void> {
  while (!isSo()) await new Promise((done) => setTimeout(done, 100));
}

/** Only the time of scripts counts: calls that the card answers do nothing. */
export function skipGraphicsCard(): void {
  const calls = ['drawElements', 'bufferData', 'bufferSubData', 'texImage2D', 'texSubImage2D', 'clear'] as const;
  for (const call of calls) WebGL2RenderingContext.prototype[call] = () => {};
}

async function tap(name: string): Promise<void> {
  await until(() => pointOf(name));
  await new Promise((done) => setTimeout(done, 1000));
  const { x, y } = pointOf(name)!;
  pointer.down(x * stage.clientScale, y * stage.clientScale);
  pointer.up(x * stage.clientScale, y * stage.clientScale);
}

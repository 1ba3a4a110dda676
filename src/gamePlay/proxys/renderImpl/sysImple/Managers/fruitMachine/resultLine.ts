import { randomBelow } from '#src/game/orv/render/sysTools/utils/oneOf';
import { FruiMachineType } from './FruiMachineType';

const { MASONRY, SENIOR } = FruiMachineType;
const SYMBOLS = 5;

/** A symbol by its number, as a scene names it. */
export const anySymbol = (): string => `${1 + randomBelow(SYMBOLS)}`;

/** The three symbols that tell how good a draw was. The best one alone has three bells. */
export function resultLine(tier: number): readonly string[] {
  if (tier === MASONRY) return ['2', '2', '2'];
  if (tier === SENIOR) {
    const symbol = anySymbol().replace('2', '3');
    return [symbol, symbol, symbol];
  }
  const line = [anySymbol(), anySymbol(), anySymbol()];
  return line.every((symbol) => symbol === line[0]) ? ['1', '3', '4'] : line;
}

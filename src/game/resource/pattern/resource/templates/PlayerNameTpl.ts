import { oneOf } from '#src/game/orv/render/sysTools/utils/oneOf';
import { record } from './record';
import { TplTable } from './TplTable';

const BOTH = 4;

/** Pieces of random names. */
export class PlayerNameTpl extends record(
  'mydb_playername_tbl_utf8',
  { tag: 'tag|d', char: 'char|s' },
  { viceKey: 'char' },
) {
  /** A first name for anyone, then one that fits. Null without the table. */
  static randomName(sex: number): string | null {
    const pieces = TplTable.getTbl(PlayerNameTpl).getFlattenList();
    const first = pick(pieces.filter(({ tag }) => tag === 1));
    const second = pick(pieces.filter(({ tag }) => tag === BOTH || tag === (sex ? 2 : 3)));
    return first && second && first.char + second.char;
  }
}

const pick = (pieces: readonly PlayerNameTpl[]): PlayerNameTpl | null => oneOf(pieces) ?? null;

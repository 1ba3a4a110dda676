import { TipsBase } from '#game';
import { guoguanzhanjiang1UI } from '#views';
import type { PassRecord } from './ChlgRecCell';

/** The battles for a gate that are worth a look. */
export class ChlgBookRecsTip extends TipsBase<guoguanzhanjiang1UI, { readonly logs: readonly PassRecord[] }> {
  constructor() {
    super(guoguanzhanjiang1UI);
  }

  protected override renderInfo(): void {
    const [first, second, ...rest] = this._info.logs.toSorted((a, b) => a.round - b.round);
    const isThere = (record?: PassRecord): record is PassRecord => record !== undefined;
    const marked = [
      first && { ...first, fast: Number(first.fightId) > 0 },
      second && { ...second, min: Number(second.fightId) > 0 },
    ];
    this._ui.listRecs.array = [...marked.filter(isThere), ...rest];
  }
}

import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { neighboursOf } from '../../neighboursOf';
import { OpeningNotice } from '../contest/OpeningNotice';
import { ItemTool } from '../item/ItemTool';
import { CsChapionTpl } from './CsChapionTpl';

interface Page {
  openMe(): boolean;
}
const neighbours = neighboursOf<{
  readonly csChapion: Page & { readonly funcOpen: boolean };
  readonly trugaChapion?: Page;
  readonly threeRealmsMap?: { readonly isOpen: boolean };
  readonly combatInfoManager: { readonly isOpen: boolean };
}>();

/** What the champion contest gives, by its grade. */
class ContestTpl extends record('mydb_bazhezhitajiangli_tbl_utf8', { type: '类型|d', rwd: '奖励内容|s' }) {}

/** Rows of the long texts: it has begun, or is near; for the championship and the champion contest. */
const WORDS = [
  [1151, 1152],
  [1214, 1215],
];
const HEADINGS = ['跨泽夺魁', '冠军赛'];
/** The champion contest. */
const CONTEST = 1;

/** A knockout between servers has begun, or is near. */
export class CsChapionOpen extends OpeningNotice {
  private _open = true;
  private _type = 0;
  private _prizes: readonly ItemEntry[] = [];

  showMe(open = true, type = 0, grade = 0): void {
    const { combatInfoManager, csChapion, threeRealmsMap } = neighbours;
    if (type !== CONTEST && !csChapion.funcOpen) return;
    // Nor does it fall into a battle.
    if (threeRealmsMap?.isOpen || combatInfoManager.isOpen) return;
    this._open = open;
    this._type = type;
    if (type !== CONTEST) this._prizes = CsChapionTpl.all.at(-1)?.showRwd ?? [];
    else {
      const row = TplTable.getTbl(ContestTpl)
        .getAll()
        .find((each) => each.type === grade);
      if (row) this._prizes = ItemTool.splitAsItems(row.rwd, ';', ',');
    }
    this.announce();
  }

  protected get heading(): string {
    return HEADINGS[this._type];
  }
  protected get words(): number {
    return WORDS[this._type][this._open ? 0 : 1];
  }
  protected get prizes(): readonly ItemEntry[] {
    return this._prizes;
  }
  protected go(): void {
    if (this._type === CONTEST) neighbours.trugaChapion?.openMe();
    else neighbours.csChapion.openMe();
  }
}

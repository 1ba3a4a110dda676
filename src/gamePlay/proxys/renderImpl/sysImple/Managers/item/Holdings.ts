import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import { single } from '#src/kelto/framework/single';

type Counts = (item: number) => number;

/** What the player has. Some items don't lie in the bag, such as hero pieces: the features that keep them say how many there are. */
export class Holdings {
  private readonly _keepers: Counts[] = [];

  static bind(counts: Counts): void {
    single(Holdings)._keepers.push(counts);
  }

  static countOf(item: number): number {
    const { have } = QueryTools.getQuantityOfItems(item);
    return single(Holdings)._keepers.reduce((sum, counts) => sum + counts(item), have);
  }
}

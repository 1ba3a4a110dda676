import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import type { GridEntry } from '../../grid/GridItem';

interface Look {
  readonly name: string;
  readonly icon: string;
  readonly quality?: number;
}

/** Panels show things by their items: what has none takes the place of one, with a name and a picture of its own. */
export function asThing(dwBaseId: number, look: Look): GridEntry {
  const { baseInfo } = QueryTools.readItemTemplate({ dwBaseId, dwCount: 1 });
  const own = look as unknown as Readonly<Record<PropertyKey, unknown>>;
  // Rows read their texts by themselves, so that a copy would have none.
  return {
    dwBaseId,
    dwCount: 1,
    baseInfo: new Proxy(baseInfo, { get: (row, field) => own[field] ?? Reflect.get(row, field, row) }),
  };
}

import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** The level at which a function opens; 0 when it always is. */
export const openLevelOf = (funID: number): number =>
  (TplTable.getTbl('mydb_FunctionOpen_tbl')?.getTplInfo(funID) as { readonly dwOpenLevel?: number } | null)
    ?.dwOpenLevel ?? 0;

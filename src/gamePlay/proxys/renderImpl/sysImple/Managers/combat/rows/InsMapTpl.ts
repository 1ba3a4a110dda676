import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** A picture of a background: its file, and where it stands. */
type MapPicture = readonly [name: string, x: number, y: number];

/** The layers of a background: those behind the fighters and those before them. */
export class InsMapTpl extends record('mydb_fubenmap_tbl', {
  id: '地图id|d',
  closeMap: ['前景地图资源|s', pictures],
  /** Effects, each with its place. */
  closeEffect: ['前景地图特效|s', VCus.splitAsInts()],
  farMap: ['后景地图资源|s', pictures],
  farEffect: ['后景地图动效|s', VCus.splitAsInts()],
}) {
  static queryByID(id: number): InsMapTpl | null {
    return TplTable.getTbl(InsMapTpl).getTplInfo(id);
  }
}

function pictures(row: object, text: string): readonly MapPicture[] {
  return VCus.splitAsPair()(row, text).map(([name, x, y]) => [name, Number(x ?? 0), Number(y ?? 0)]);
}

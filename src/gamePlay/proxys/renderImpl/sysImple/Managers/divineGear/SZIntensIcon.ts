import { Box } from '#engine';
import type { ItemRecord } from '#game';
import { SZIntensTip } from './SZIntensTip';

/** A worn piece, and how far it is from the next master's level. */
interface MasterPiece {
  readonly piece: ItemRecord;
  readonly maxLev: number;
}

export class SZIntensIcon extends Box<MasterPiece> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => this.dataSource && SZIntensTip.getMe().open(this.dataSource.piece));
  }

  override get dataSource(): MasterPiece | null {
    return super.dataSource;
  }
  override set dataSource(entry: MasterPiece | null) {
    super.dataSource = entry;
    if (!entry) return;
    const { maxLev, piece } = entry;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = piece;
    const level = piece.swhislev ?? 0;
    this.nodes.bar.value = maxLev ? Math.min(1, level / maxLev) : 1;
    this.nodes.labLev.text = `${level}/${maxLev}`;
  }
}

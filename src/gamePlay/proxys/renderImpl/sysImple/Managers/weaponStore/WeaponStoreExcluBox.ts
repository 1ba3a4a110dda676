import { Box } from '#engine';

interface ExcluLine {
  readonly index: number;
  /** Of the weapon. */
  readonly star: number;
  readonly desc: string;
}

/** One thing that only this weapon can do. */
export class WeaponStoreExcluBox extends Box<ExcluLine> {
  override set dataSource(line: ExcluLine) {
    super.dataSource = line;
    if (line) this.nodes.labDesc.text = line.desc;
  }
}

import { Box } from '#engine';

/** A stage with stars still to win. */
export interface Lack {
  readonly name: string;
  /** What wins them. */
  readonly words: string;
  go(): void;
}

export class TombLackBox extends Box<Lack> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGo.on('click', this, () => this.dataSource.go());
  }

  override set dataSource(lack: Lack) {
    super.dataSource = lack;
    if (!lack) return;
    this.nodes.labStage.text = lack.name;
    this.nodes.labLack.text = lack.words;
  }
}

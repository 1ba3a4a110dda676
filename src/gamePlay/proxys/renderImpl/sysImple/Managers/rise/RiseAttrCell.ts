import { Box } from '#engine';

/** What a step gives. */
export interface RiseGain {
  readonly name: string;
  readonly value: string;
  /** What it was before, if that is known. */
  readonly old?: string;
}

export class RiseAttrCell extends Box<RiseGain> {
  override set dataSource(gain: RiseGain) {
    super.dataSource = gain;
    if (!gain) return;
    const { name, old = '', value } = gain;
    this.nodes.labName.text = name;
    this.nodes.labOld.text = old;
    this.nodes.labValue.text = value;
    this.nodes.arrow.visible = old !== '';
  }
}

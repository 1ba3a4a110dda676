import { Box, Label } from '#engine';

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
    this.getChildByName('labName', Label)!.text = name;
    this.getChildByName('labOld', Label)!.text = old;
    this.getChildByName('labValue', Label)!.text = value;
    this.getChildByName('arrow')!.visible = old !== '';
  }
}

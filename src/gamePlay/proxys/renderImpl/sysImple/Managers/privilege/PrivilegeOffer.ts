import { PrivilegeCell } from './PrivilegeCell';

/** A privilege on a page of its own: each thing that it brings has a slip. */
export class PrivilegeOffer extends PrivilegeCell {
  protected override tell(sentence: string): void {
    const gains = sentence.replace(/。$/, '').split('，');
    this.nodes.listGain.array = gains.map((labGain) => ({ labGain }));
  }
}

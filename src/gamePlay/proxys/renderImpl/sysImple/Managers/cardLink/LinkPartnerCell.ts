import type { Pick } from '#game';
import { PickedCell } from '#game';

/** A hero that could lend its star. */
export class LinkPartnerCell extends PickedCell {
  override set dataSource(pick: Pick & { readonly isBusy: boolean }) {
    super.dataSource = pick;
    if (pick) this.nodes.ctn.gray = pick.isBusy;
  }
}

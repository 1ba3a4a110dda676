/*
 * Makes a candidate tappable: a tap adds it to the choice or takes it out again, and the panel
 * that holds the choice redraws.
 */
import type { Pick } from '#game';
import { PickedCell, SendMsgTools } from '#game';
import type { Candidate } from './FestDiscJLManager';
import { FestDiscJLManager } from './FestDiscJLManager';
import { FestDiscTpl } from './FestDiscTpl';

const FULL = 534; // 这一档已经选满

/** Something that can be chosen for a plate. */
export class FestDiscJLItemCell extends PickedCell {
  candidate: Candidate | null = null;

  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._toggle);
  }

  override set dataSource(pick: Pick & { readonly candidate: Candidate }) {
    super.dataSource = pick;
    this.candidate = pick?.candidate ?? null;
  }

  private _toggle(): void {
    const { candidate } = this;
    if (!candidate) return;
    const panel = FestDiscJLManager.getMe();
    // A tier without a template has room for none, so its candidates are refused.
    const most = FestDiscTpl.all().find(({ type }) => type === candidate.type)?.itemNum ?? 0;
    // Asked before the limit, so that a full tier can still give one back.
    if (panel.isPicked(candidate)) panel.SetGridArr(candidate, true);
    else if (panel.countOf(candidate.type) >= most) SendMsgTools.messageLocalText(FULL);
    else panel.SetGridArr(candidate, false);
  }
}

import { Box } from '#engine';
import type { CretState, StatusTpl } from '#game';
import { StrTools, Texts } from '#game';

/** A status of a fighter, or one that something grants. */
export type ShownStatus = Pick<CretState, 'dwRestRound'> & { readonly templateInfo?: StatusTpl | null };

/** Between the description and the line below it. */
const GAP = 14;

/** A status with its name, its description and how long it lasts. */
export class BuffInfoCell extends Box<ShownStatus> {
  override set dataSource(status: ShownStatus) {
    super.dataSource = status;
    const { dwRestRound = 0, templateInfo } = status;
    this.nodes.imgIcon.resID = templateInfo ? `${templateInfo.icon}.png` : '';
    this.nodes.labName.text = templateInfo?.name ?? '';
    const desc = this.nodes.labDesc;
    desc.innerHTML = StrTools.formatHTML(templateInfo?.desc ?? '');
    desc.height = Number.NaN;
    const rounds = this.nodes.labRound;
    rounds.text = dwRestRound > 0 ? StrTools.getLocalText(Texts.ROUNDS, [dwRestRound]) : '';
    const line = this.nodes.imgLine;
    line.y = Math.max(Number(line.ui.y), desc.y + desc.textHeight + GAP);
    this.height = line.y + line.height;
  }
}

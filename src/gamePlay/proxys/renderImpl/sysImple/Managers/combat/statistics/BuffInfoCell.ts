import { Box, Label, RichText } from '#engine';
import type { CretState, StatusTpl } from '#game';
import { EditorImg, StrTools } from '#game';

/** A status of a fighter, or one that something grants. */
export type ShownStatus = Pick<CretState, 'dwRestRound'> & { readonly templateInfo?: StatusTpl | null };

const ROUNDS = 1753; // 回合：&0&
/** Between the description and the line below it. */
const GAP = 14;

/** A status with its name, its description and how long it lasts. */
export class BuffInfoCell extends Box<ShownStatus> {
  override set dataSource(status: ShownStatus) {
    super.dataSource = status;
    const { dwRestRound = 0, templateInfo } = status;
    this.getChildByName('imgIcon', EditorImg)!.resID = templateInfo ? `${templateInfo.icon}.png` : '';
    this.getChildByName('labName', Label)!.text = templateInfo?.name ?? '';
    const desc = this.getChildByName('labDesc', RichText)!;
    desc.innerHTML = StrTools.formatHTML(templateInfo?.desc ?? '');
    desc.height = Number.NaN;
    const rounds = this.getChildByName('labRound', Label)!;
    rounds.text = dwRestRound > 0 ? StrTools.getLocalText(ROUNDS, [dwRestRound]) : '';
    const line = this.getChildByName('imgLine')!;
    line.y = Math.max(Number(line.ui.y), desc.y + desc.textHeight + GAP);
    this.height = line.y + line.height;
  }
}

import { Box } from '#engine';
import { StrTools, setVisible } from '#game';
import type { StageRwdTpl } from './StageRwdTpl';

const CLEAR = 62822000; // 通关&0&关
const REST = 62822003; // 还差&0&关

export interface StageEntry {
  readonly tpl: StageRwdTpl;
  readonly got: boolean;
  /** The same again, for an advertisement. */
  readonly adGot: boolean;
  /** Stages still to clear. */
  readonly rest: number;
}

/** A reward for stages cleared, and how far it is away. */
export class StageRwdCell extends Box<StageEntry> {
  override set dataSource(entry: StageEntry) {
    super.dataSource = entry;
    const { got, rest, tpl } = entry;
    this.nodes.labTitle.text = StrTools.getLocalText(CLEAR, [tpl.reqStage]);
    this.nodes.listItems.array = tpl.rwdInfo;
    setVisible(this.nodes, { labGot: got, labRest: !got && !!rest, labOpen: !got && !rest });
    this.nodes.labRest.text = StrTools.getLocalText(REST, [rest]);
    this.gray = got;
  }
}

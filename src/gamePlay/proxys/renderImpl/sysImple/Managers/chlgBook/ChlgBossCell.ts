import { Box } from '#engine';
import { CardTool } from '#game';
import type { ChlgBookTpl } from './ChlgBookTpl';

export interface BossEntry {
  readonly tpl: ChlgBookTpl;
  /** Gates passed. */
  readonly passed: number;
}

/** A boss in the row of gates. */
export class ChlgBossCell extends Box<BossEntry> {
  override set dataSource(entry: BossEntry) {
    super.dataSource = entry;
    if (!entry) return;
    const { passed, tpl } = entry;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = { dwBaseId: 0, dwCount: 1, card: CardTool.getNewCard(tpl.bossID, true) };
    icon.gray = tpl.chapter <= passed;
    this.nodes.imgPassed.visible = tpl.chapter <= passed;
    this.nodes.imgLock.visible = tpl.chapter > passed + 1;
    this.nodes.labStage.text = `第${tpl.chapter}关`;
  }
}

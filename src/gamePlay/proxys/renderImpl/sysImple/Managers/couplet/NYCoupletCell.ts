/*
 * Shows one option of a couplet under its letter, and a tap on it sends the `index` of its row,
 * not the letter. The look hangs on `finish` of the couplet's state as well as on the option.
 */
import { Box } from '#engine';
import type { stDuiWangZhiWangSync } from '#netData';
import { NYCoupletManager } from './NYCoupletManager';
import type { NYCoupletTpl } from './NYCoupletTpl';

interface CoupletOption {
  readonly tpl: NYCoupletTpl;
  readonly info: Pick<stDuiWangZhiWangSync, 'finish'>;
  /** Its letter. */
  readonly index: string;
}

/** A line that may fit. Once the couplet is done, the others are crossed out. */
export class NYCoupletCell extends Box<CoupletOption> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnAnswer.on('click', this, () =>
      NYCoupletManager.sendNyCoupletRpcNotice(NYCoupletManager.DUILIAN, this.dataSource.tpl.index),
    );
  }

  override set dataSource(option: CoupletOption) {
    super.dataSource = option;
    // Without an option the cell keeps its last look.
    if (!option) return;
    const { index, info, tpl } = option;
    // While the couplet is open, nothing gives a wrong option away.
    const isWrong = info.finish && !tpl.correct;
    this.nodes.labAnswer.text = `${index}:${tpl.desc}`;
    this.nodes.imgCorrect.visible = isWrong;
    this.nodes.btnAnswer.gray = isWrong;
  }
}

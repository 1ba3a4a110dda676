/*
 * Shows one slot in the replace window by its best card, and on a tap asks the server to put the
 * waiting draws there. Nothing changes here until the manager has synced.
 */
import { Box } from '#engine';
import { heroPicture, SysRef } from '#game';
import type { KeptDraws } from './QianChouCell';
import { QianChouOperate } from './QianChouOperate';

/** A slot that may give way to the draws that have just come. */
export class QianChouTiHuanCell extends Box<KeptDraws> {
  protected override onAwake(): void {
    super.onAwake();
    // The index is read at the tap, so it belongs to the slot that the cell shows by then.
    this.nodes.btn.on('click', this, () =>
      SysRef.sendRpcNotice('28.240', { operate: QianChouOperate.TIHUAN, pos: this.dataSource.index }),
    );
    this.nodes.fdj.on('click', this, () => {
      const { backInfo } = this.dataSource;
      if (backInfo) SysRef.qianchouFrame.qianchouManager.openShiLian(backInfo, true);
    });
  }

  override set dataSource(slot: KeptDraws) {
    super.dataSource = slot;
    if (!slot) return;
    const { card } = slot;
    const picture = this.nodes.card;
    picture.visible = this.nodes.fdj.visible = !!card;
    if (card) picture.dataSource = heroPicture(card);
    this.nodes.cardName.text = card?.name ?? '';
  }
}

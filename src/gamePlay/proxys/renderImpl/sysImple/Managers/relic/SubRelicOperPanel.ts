import { layOutChoices, SysRef, TipsBase } from '#game';
import { shenqigenghuan1UI } from '#views';
import type { RelicRecord } from './Relics';
import { Grade, RELICS } from './relicRules';
import { RelicTpl } from './tpl/RelicTpl';

/** Chooses the relic that goes into another one. */
export class SubRelicOperPanel extends TipsBase<shenqigenghuan1UI, RelicRecord> {
  constructor() {
    super(shenqigenghuan1UI);
  }

  get Info(): RelicRecord {
    return this._info;
  }

  /** 0 takes out what is in it. */
  fuse(relic: number): void {
    this.sendRpcNotice('3.52', { index: this._info.index, gradetype: Grade.FUSION, parm1: relic });
    this.closeMe();
  }

  protected override renderInfo(): void {
    const { _info: master } = this;
    const choices = RELICS.filter((id) => id !== master.index).map((id) => ({
      tpl: RelicTpl.of(id),
      data: SysRef.relicManager.getData(id),
      master,
      fmtType: -1,
      acted: SysRef.relicManager.isActive(id),
      isEquiped: id === master.fusionindex,
      teamEquip: 0,
      leftEquip: 0,
    }));
    const { boxEquip, listRelic } = this._ui;
    const chosen = choices.find(({ isEquiped }) => isEquiped);
    layOutChoices(boxEquip, listRelic, choices, chosen);
  }
}

import { Box, Label, Tween } from '#engine';
import { IconGrid, SysRef } from '#game';
import { CSArenaCmd } from './CSArenaCmd';
import type { PrizeCard } from './CSArenaManager';
import { CSArenaRetPanel } from './CSArenaRetPanel';

const TURN = 300;

/** A prize card: the first one turned is free. */
export class RollBox extends Box<PrizeCard> {
  hasEff = false;

  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('iMask')!.on('click', this, this._turn);
    this.getChildByName('done')!.on('click', this, this._take);
  }

  override set dataSource(card: PrizeCard) {
    super.dataSource = card;
    if (!card) return;
    const { dwBaseId, dwCount, got, state } = card;
    const icon = this.getChildByName('ctn', IconGrid)!;
    icon.dataSource = { dwBaseId, dwCount };
    this.getChildByName('name', Label)!.text = icon.info?.baseInfo?.name ?? '';
    this._face(CSArenaRetPanel.getMe().completeDraw);
    this.getChildByName('done')!.visible = state > 0 && !got;
    this.getChildByName('got')!.visible = got;
    this.getChildByName('iMask')!.visible = state === 0;
    this.gray = got;
  }

  private _face(isOpen: boolean): void {
    this.getChildByName('bg')!.scaleX = Number(isOpen);
    this.getChildByName('iMask')!.scaleX = Number(!isOpen);
    for (const name of ['ctn', 'name']) this.getChildByName(name)!.visible = isOpen;
  }

  private _turn(): void {
    const panel = CSArenaRetPanel.getMe();
    if (panel.isInTween) return;
    panel.isInTween = this.hasEff = true;
    const back = this.getChildByName('iMask')!;
    const face = this.getChildByName('bg')!;
    Tween.to(back, { scaleX: 0 }, TURN, {
      complete: () =>
        Tween.to(face, { scaleX: 1 }, TURN, {
          complete: () => {
            this.hasEff = false;
            panel.completeDraw = true;
            this._take();
          },
        }),
    });
  }

  private _take(): void {
    const { fightid, index } = this.dataSource!;
    SysRef.sendRpcNotice('31.3', { querytype: CSArenaCmd.TYPE_PRIZE, parm1: index, parm2: fightid });
  }
}

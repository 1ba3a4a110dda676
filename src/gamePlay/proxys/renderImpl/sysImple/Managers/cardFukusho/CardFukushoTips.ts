import type { Card } from '#game';
import { CardTool, ManagerBase, stepAt, UIStage, UITools } from '#game';
import { fujiang2UI } from '#views';
import { CardFukushoCPXSTpl } from './tpl/CardFukushoCPXSTpl';
import { gainsAt } from './tpl/gainColumns';

/** What a place gives for its deputy's combat power, tier by tier. */
export class CardFukushoTips extends ManagerBase<fujiang2UI> {
  private _shown: {
    readonly sign: number;
    readonly pos: number;
    readonly deputy: number;
    readonly tier: number;
  } | null = null;

  constructor() {
    super(fujiang2UI);
  }

  /** Of a place from 1 on, with the deputy chosen for it and the tiers that this one has passed. */
  showPanel({ Sign: sign }: Card, pos = 1, deputy = 0, tier = 0): void {
    this._shown = { sign, pos, deputy, tier };
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    const { _shown: shown, _ui } = this;
    if (!shown) return;
    const { deputy, pos, sign, tier } = shown;
    const cardCp = CardTool.getCard(deputy)?.Cp ?? 0;
    _ui.listTier.array = CardFukushoCPXSTpl.queryBySign(sign).map((row, i) => ({
      cp: row.cp,
      cardCp,
      attrs: gainsAt(row, pos - 1) ?? [],
      isNow: cardCp !== 0 && i === tier - 1,
      step: stepAt(i, cardCp ? tier : 0),
    }));
    _ui.listTier.scrollTo(0);
    const now = cardCp ? tier - 1 : -1;
    UITools.reveal(_ui.listTier, now);
  }
}

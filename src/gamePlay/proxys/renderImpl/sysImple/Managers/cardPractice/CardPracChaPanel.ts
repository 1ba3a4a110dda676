/*
 * Shows a stage of the practice before the fight, with its rewards and the heroes it lends.
 * `showMe` keeps the stage and opens the panel, and `afterOpen` fills it from there. The button
 * leads on to the line-up panel, while `reqCha` skips that and sends the request with the heroes
 * as the table lists them.
 */
import { ManagerBase, StrTools, Texts, UIStage } from '#game';
import { xinyingxiongzi2UI } from '#views';
import { CardPracFmtPanel } from './CardPracFmtPanel';
import { practiceHeroes } from './practiceHeroes';
import type { StageNode } from './StageNode';

/** A stage before it is fought: what it brings, and whom it lends. */
export class CardPracChaPanel extends ManagerBase<xinyingxiongzi2UI> {
  private _node: StageNode | null = null;

  constructor() {
    super(xinyingxiongzi2UI);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  /**
   * The stage has to be kept before opening, because `afterOpen` reads it and leaves the panel
   * unfilled without one.
   */
  showMe(node: StageNode): void {
    this._node = node;
    this.openMe();
  }

  /** Fights at once, with the heroes in the order of the table. */
  reqCha(): void {
    const { index: nIndex = 0, pCard = [] } = this._node?.tpl ?? {};
    // Here `itemcount` is no amount but the hero's index in the list, 0 to 5.
    const setinfos = pCard.slice(0, 6).map(([itemid], itemcount) => ({ itemid, itemcount }));
    this.sendRpcNotice('28.108', { nIndex, setinfos, zhenfatype: 0 });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnCha.on('click', this, () => {
      // Taken out before closing, so that the next step doesn't depend on what closing does to the
      // field.
      const { _node: node } = this;
      this.closeMe();
      if (node) CardPracFmtPanel.getMe().open(node.tpl.index);
    });
  }

  protected override afterOpen(): void {
    const { _node: node, _ui } = this;
    if (!node) return;
    const { chapter, pCard, rwd, stage, txt } = node.tpl;
    _ui.labChapterName.text = StrTools.getLocalText(Texts.CHAPTER, [chapter]);
    _ui.labStageName.text = `${chapter}-${stage} ${txt}`;
    _ui.listRwd.array = rwd;
    _ui.listRwd.gray = node.hasGet;
    _ui.labGot.text = node.hasGet ? '首通奖励已领' : '首通奖励';
    _ui.listHero.array = practiceHeroes(pCard);
  }
}

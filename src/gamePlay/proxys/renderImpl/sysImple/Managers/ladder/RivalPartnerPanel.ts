import type { PointerInput } from '#engine';
import { ManagerBase, ModelBox, modelOf, ownDuelist, StrTools, SysRef, Texts, UIStage } from '#game';
import type { pbSimpleRankInfoEx } from '#netData';
import { tianti1UI } from '#views';
import { cardOfEntry } from './cardOfEntry';
import { LadderQuery } from './ladderRules';
import { shownName } from './names';

/** Whom the player is about to challenge, with their heroes. */
export class RivalPartnerPanel extends ManagerBase<tianti1UI> {
  private _rival: pbSimpleRankInfoEx | null = null;

  constructor() {
    super(tianti1UI);
  }

  showPanel(rival: pbSimpleRankInfoEx): void {
    this._rival = rival;
    this.openMe();
  }

  protected override initManager(): void {
    // The player has changed their line-up from here.
    this.followOpen({ formatCPFfresh: this._render });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    const { _rival: rival, _ui } = this;
    if (!rival?.basemsg) return;
    const { bodyid, fightscore, rank } = rival.basemsg;
    const mine = ownDuelist();
    const { myrank } = SysRef.ladderManager;
    _ui.labMine.text = mine.name;
    _ui.noteMine.text = myrank >= 0 ? `第${myrank + 1}名` : StrTools.getLocalText(Texts.UNRANKED);
    _ui.labTheirs.text = shownName(rival.basemsg);
    _ui.noteTheirs.text = `第${rank + 1}名`;
    _ui.modelMine.getComponent(ModelBox).show(modelOf(mine));
    _ui.modelTheirs.getComponent(ModelBox).show(modelOf({ look: bodyid }));
    const heroes = rival.cards.map(cardOfEntry);
    _ui.listBout.array = [
      {
        number: 0,
        mine: { power: mine.power, heroes: SysRef.cardFormatManager.getCardsOfType(0) },
        theirs: { power: Number(fightscore), heroes },
        win: null,
      },
    ];
    _ui.labStake.text = myrank < 0 || myrank > rank ? `赢下这场，就站到第${rank + 1}名` : '名次不会再高了';
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnChlg, btnFmt } = this._ui;
    if (target === btnFmt) SysRef.cardFormatManager.openID(0);
    if (target !== btnChlg || !this._rival?.basemsg) return;
    const { botid: parm2, onlyid: parm3, rank: parm1 } = this._rival.basemsg;
    this.sendRpcNotice('31.20', { querytype: LadderQuery.QT_FIGHT, parm1, parm2, parm3 });
    this.closeMe();
  }
}

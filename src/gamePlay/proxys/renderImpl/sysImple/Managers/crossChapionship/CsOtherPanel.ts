/*
 * Shows a player's portrait, power and level, and the cards of their line-up by place. showMe()
 * stores the answer before it opens the panel, because afterOpen() draws from the stored one.
 */
import { CardTool, FeatureTool, ManagerBase, MyLogicData, StrTools, UIStage, UITools } from '#game';
import type { pbReturnCrosssvrChampionFormation } from '#netData';
import { chapionship10UI } from '#views';
import type { Slot } from './CsCardCell';

/** Ids from here on are monsters. */
const MONSTERS = 1_000_000;
const PLACES = 6;

/** The last line-up of somebody in the ranking between servers. */
export class CsOtherPanel extends ManagerBase<chapionship10UI> {
  private _info: pbReturnCrosssvrChampionFormation | null = null;

  constructor() {
    super(chapionship10UI);
  }

  showMe(info: pbReturnCrosssvrChampionFormation): void {
    this._info = info;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    const { formationcards = [], player } = this._info ?? {};
    if (!player) return;
    const { _ui } = this;
    _ui.labName.text = player.name;
    FeatureTool.setPortrait(_ui.imgHead, _ui.imgBorder, player.headid, player.headframeid);
    _ui.labCP.text = StrTools.getCpStr(Number(player.fightscore));
    _ui.labLev.text = `${player.level}`;
    UITools.showViewSwitcherByName(_ui.boxZhenfa, `${player.zhenfatype}`);
    // Cards of the player's own line-up get false here. The ids are compared as text, so their
    // types needn't match.
    const click = `${player.onlyid}` !== `${MyLogicData.roleOnlyId}`;
    const slots = Array.from({ length: PLACES }, (): Slot => ({ card: null }));
    for (const { cardid, cardlev, fightpos, iscrystalslothero } of player.fightobjs) {
      // Places run from 0 to 5; anything outside, or without a card id, is skipped and its slot
      // stays empty.
      if (fightpos < 0 || fightpos >= PLACES || !cardid) continue;
      // The id 1000000 already counts as a monster, 999999 doesn't.
      const card = cardid >= MONSTERS ? CardTool.getNewCard(cardid, true) : CardTool.getNewCard(cardid);
      Object.assign(card.Data, { lev: cardlev, iscrystalslothero: iscrystalslothero > 0 });
      // Details are found by place, not by the order of the fighters.
      const detail = formationcards[fightpos];
      if (detail) card.Data.disInfo = { ...detail, onlyid: player.onlyid, click };
      slots[fightpos] = { card };
    }
    _ui.listCard.array = slots;
  }
}

/*
 * Plays back the fights of the overlord tower and decides what follows them. playerRec takes the
 * server's result, starts the playback, and keeps the points and the assist flag for later.
 * showEnd then opens the victory or the failure panel, and closing the field leads back to the
 * pleas if the fight was for somebody else.
 */
import type { GridEntry, ManagerBase } from '#game';
import { ChlgFailPanel, ItemTool, MapActType, pbFightResultCus, SysRef, ToldField } from '#game';
import type { pbOverlordPagodaResult } from '#netData';
import { OverLordChlgPanel } from './OverLordChlgPanel';
import { OverLordPagodaCha } from './OverLordPagodaCha';
import { HERO_COIN } from './pagodaRules';

/** Whoever lost for somebody else leaves the others who ask. */
const leading = (go: () => void) => () => {
  // The assist list is closed before the advised panel opens.
  SysRef.overlordAssist.closeMe();
  go();
};

/** Where the floors of the overlord tower are fought for. */
export class OverLordField extends ToldField {
  override readonly help = { hint: '凑齐相同的英雄会合星，实在过不去就求助', cardMain: '招揽英雄', beStrong: '求助' };
  override readonly advice = {
    cardMain: leading(() => SysRef.overlordHeroShop.openMe()),
    cardFormatManager: leading(() => SysRef.overlordPagoda.editTeam()),
    beStrong: leading(() => OverLordPagodaCha.getMe().showPanel(SysRef.overlordPagoda.floor + 1)),
  };
  private _playVal = 0;
  private _totalPlayVal = 0;
  /** It was fought for somebody else. */
  private _helps = false;

  protected override get playsType(): number {
    return MapActType.OVERLORD;
  }

  protected override initManager(): void {
    super.initManager();
    SysRef.combatChlgManager.registerChlgRetListener(this.playsType, this, this.handleChlgRet);
  }

  override get endOpenPanel(): ManagerBase {
    return SysRef.overlordPagoda;
  }

  playerRec({ assist, items, playVal, resVal, result, totalPlayVal }: pbOverlordPagodaResult): void {
    // Without a fight to play nothing changes, not even the values of the last one.
    if (!result) return;
    const gains = items.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`);
    // Coins are written as one more item, but only beside others: item 7 twice with a resVal of 30
    // gives 7_2 and HERO_COIN_30, while a resVal without items is not listed.
    if (gains.length && resVal) gains.push(`${HERO_COIN}_${resVal}`);
    this.playTold(new pbFightResultCus().customizeBody(result), assist ? [] : ItemTool.splitAsItems(gains.join('|')));
    this._helps = assist;
    // A fight for somebody else shows no items and can't be repeated from here.
    this.fightAgain = assist ? undefined : () => SysRef.overlordPagoda.challenge();
    this._playVal = Number(playVal);
    this._totalPlayVal = Number(totalPlayVal);
  }

  /** Who helps goes back to the others who ask. */
  override checkCloseFieldRelative(openPanel = true): void {
    const { _helps: helps } = this;
    // Cleared at once, so that a later close doesn't open the list again. The local copy still
    // decides below, after the base class has done its own closing.
    this._helps = false;
    super.checkCloseFieldRelative(openPanel);
    if (helps && openPanel) SysRef.overlordAssist.openMe();
  }

  override readyCrets(): void {
    super.readyCrets();
    this._ui.boxLeftBeauty.visible = this._ui.boxRightBeauty.visible = false;
  }

  protected override showEnd(win: boolean, gains: readonly GridEntry[], insid: number): void {
    if (win) OverLordChlgPanel.getMe().showInfo(this._playVal, gains, this._totalPlayVal, insid, this.playsType);
    else ChlgFailPanel.getMe().showPanel(this.playsType, insid, false);
  }
}

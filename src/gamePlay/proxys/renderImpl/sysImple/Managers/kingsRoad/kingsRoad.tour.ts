/*
 * Opens those panels of the ladder that need some preparation first, one entry for each. What a
 * panel shows comes from real requests: a fight is fought for the result, and its record is then
 * looked up for the detail. Since answers arrive later, each step waits until its panel or data is
 * there.
 */
import { SysRef, standBattle } from '#game';
import { opened } from '#test/walk/opened';
import { pause, until } from '#test/walk/waiting';
import { KingsRoadTipBuyManager } from './KingsRoadTipBuyManager';
import { KRChlgRcdDetailPanel } from './KRChlgRcdDetailPanel';
import { KRChlgRcdPanel } from './KRChlgRcdPanel';
import { KRChlgRetPanel } from './KRChlgRetPanel';
import { KRSeasonRstPanel } from './KRSeasonRstPanel';
import { emUItype } from './krRules';

/** Fights whoever is found, until its end shows. */
async function fought(): Promise<void> {
  const { krManager } = SysRef;
  // Who fights comes back to where the battle began.
  await opened(krManager);
  // The search goes first, as the battle is fought against whoever it found.
  krManager.sendOper(emUItype.UI_MATCH);
  krManager.sendOper(emUItype.UI_BATTLE);
  // Either the field or already the result may come up, so both end the wait.
  await until(() => KRChlgRetPanel.getMe().isOpen || SysRef.krField.isOpen);
  await pause(500);
  SysRef.krField.checkFinishChlg(true);
  await until(() => KRChlgRetPanel.getMe().isOpen);
}

export default {
  KRChlgRetPanel: fought,
  // The price is only for show, since nothing is bought here.
  KingsRoadTipBuyManager: () => KingsRoadTipBuyManager.getMe().showPnael(20),
  KRSeasonRstPanel: () => KRSeasonRstPanel.getMe().showRstOfTar(),
  KRChlgRcdDetailPanel: async () => {
    const { krManager } = SysRef;
    await fought();
    KRChlgRetPanel.getMe().closeMe();
    await pause(1500);
    await opened(krManager);
    await opened(KRChlgRcdPanel.getMe());
    // The panel opens before its list has arrived, and fights[0] below needs at least one entry.
    await until(() => KRChlgRcdPanel.getMe().fights.length);
    krManager.sendOper(emUItype.UI_BATTLE_BRIEFING, Number(KRChlgRcdPanel.getMe().fights[0].fightId));
    await until(() => KRChlgRcdDetailPanel.getMe().isOpen);
  },
  // Sets up a battle directly in the field, with no search before it.
  KRField: () => standBattle(65_502_024, SysRef.krField),
};

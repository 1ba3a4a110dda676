/*
 * Shows one realm's ranking on two tabs: who has done how much damage, and what the places bring.
 * Opening sends a request and shows the page at once with the rows that SysRef.clanSecret holds;
 * the '6.131' notice then draws it again. Tab changes go through the same drawing, so both tabs
 * are filled each time.
 */
import { itemTiers, ManagerBase, MyLogicData, SexType, StrTools, SysRef, UIStage } from '#game';
import { guildboss4UI } from '#views';
import { ClanSecretRankTpl } from './ClanSecretRankTpl';

const RANKING = 2;

/** Who has hurt the boss of a realm, and what their places bring. */
export class ClanSecretRank extends ManagerBase<guildboss4UI> {
  private _realm = 0;

  constructor() {
    super(guildboss4UI);
  }

  protected override initManager(): void {
    this.followOpen({ '6.131': this.renderPanel, '6.1': this.closeMe });
  }

  open(realm: number, _level: number): void {
    this._realm = realm;
    this.sendRpcNotice('6.129', { ntype: RANKING, nParm: realm });
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabRank.on('select', this, this.renderPanel);
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  renderPanel(): void {
    const { boxMy, listRank, listRwd, tabRank } = this._ui;
    const isRanking = tabRank.selectedIndex === 0;
    listRank.visible = boxMy.visible = isRanking;
    listRwd.visible = !isRanking;
    const { ranking } = SysRef.clanSecret;
    const rows = ranking.map(({ headId, nVal, szName }, i) => ({
      rank: i + 1,
      name: szName,
      dmg: StrTools.getCurrencyStr(Number(nVal)),
      headId,
    }));
    listRank.array = rows;
    // Ids are compared as text, so their types need not agree. Without a match findIndex gives -1,
    // own is undefined, and the row with rank 0 and '--' stands in.
    const own = rows[ranking.findIndex(({ onlyId }) => `${onlyId}` === `${MyLogicData.roleOnlyId}`)];
    boxMy.dataSource = own ?? {
      rank: 0,
      name: MyLogicData.name,
      dmg: '--',
      headId: SexType.myLook,
    };
    listRwd.array = itemTiers(
      ClanSecretRankTpl.ofRealm(this._realm).map(({ rank, rankRwds }) => ({ rank, rwds: rankRwds })),
      own?.rank,
    );
  }
}

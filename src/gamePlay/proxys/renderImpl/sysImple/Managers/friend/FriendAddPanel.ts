import type { PointerInput } from '#engine';
import { GamePlayTpl, ManagerBase, SendMsgTools, StrTools, SysRef, UIStage } from '#game';
import type { stRelationInfo, stReturnRecommendRelation } from '#netData';
import { haoyou1UI } from '#views';

const MAX_FRIENDS = 29; // 道友人数上限
const FRIENDS = 2042; // 道友：
const NO_NAME = 1368; // 请输入玩家名字

/** Players to become friends with: those that the server recommends, or whoever has a name. */
export class FriendAddPanel extends ManagerBase<haoyou1UI> {
  private _arr: readonly stRelationInfo[] = [];
  private _recArr: readonly stRelationInfo[] = [];
  /** The last recommendation: it stands there again at the next opening. */
  onlyRec: stReturnRecommendRelation | null = null;
  private _isSearch = false;

  constructor() {
    super(haoyou1UI);
  }

  protected override initManager(): void {
    this.follow({
      '10.29': (answer) => {
        this.onlyRec = answer;
        this._found(answer._infos, false);
      },
      '10.10': ({ _infos }) => this._found(_infos, true),
    });
  }

  /** With `refresh` an open panel only counts the friends anew. */
  showMe(friends: readonly stRelationInfo[], refresh = false): void {
    this._arr = friends;
    if (refresh) this.renderRecList();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._ui.inputName.text = '';
    if (this.onlyRec) this._found(this.onlyRec._infos, false);
    else {
      this.renderRecList();
      this.sendRpcNotice('10.28');
    }
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnAdd, btnAddAllRec, btnRefreshRec, inputName } = this._ui;
    const { text: szName } = inputName;
    if (target === btnRefreshRec) this.sendRpcNotice('10.28');
    else if (target === btnAddAllRec) {
      SysRef.friendManager.addFriendFromRec();
      this.closeMe();
    } else if (target === btnAdd && szName) this.sendRpcNotice('10.12', { szName });
    else if (target === btnAdd) SendMsgTools.messageLocalText(NO_NAME);
  }

  renderRecList(): void {
    if (!this.isOpen) return;
    const { btnAddAllRec, labFriendNum1, listRecFriends } = this._ui;
    listRecFriends.array = this._recArr;
    // Before the server has answered, its words for an empty list would be untrue.
    listRecFriends.visible = this._isSearch || !!this.onlyRec;
    const most = GamePlayTpl.queryValueByID(MAX_FRIENDS);
    labFriendNum1.text = `${StrTools.getLocalText(FRIENDS)} ${this._arr.length}/${most}`;
    btnAddAllRec.visible = !this._isSearch && this._recArr.length > 0;
  }

  private _found(players: readonly stRelationInfo[], isSearch: boolean): void {
    this._recArr = players;
    this._isSearch = isSearch;
    this.renderRecList();
  }
}

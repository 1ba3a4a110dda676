import type { Button, List, Picture, PointerInput, Sprite, View } from '#engine';
import { stage } from '#engine';
import { ChatType, SendMsgTools, StrTools, SysRef } from '#game';
import { FightType } from './FightType';
import { neighbours } from './neighbours';
import type { VideoCell } from './VideoCell';
import type { VideoEntry } from './VideoEntry';
import { VideoOperType } from './VideoOperType';

const NO_GUILD = 1408; // 加入宗门后才能分享到宗门频道
const DUEL = 1410; // &0&与&1&的对决
/** The height with the channel across servers. */
const TALL = 260;
/** The height without that channel. */
const LOW = 175;
const GAP = 14;

/** What a panel with stored battles has for sharing them. */
interface Panel extends View {
  readonly imgOpt: Picture;
  readonly btnjob3: Button;
  readonly listVideo: List<VideoCell>;
}

/** The channels in which a battle can be shared, beside its button. */
export class ShareOptions {
  private _shareData: VideoEntry | null = null;

  constructor(private readonly _ui: Panel) {
    _ui.on('click', this, this._tapped);
    // They would stay where the button was.
    _ui.listVideo.scrollBar.on('change', this, this.clear);
  }

  showShare(record: VideoEntry): void {
    const { btnjob3, imgOpt, listVideo } = this._ui;
    const cell = listVideo.cells.find(({ dataSource }) => dataSource?.fightindex === record.fightindex);
    const button = cell?.nodes.btnShare;
    if (!button) return;
    this._shareData = record;
    btnjob3.visible = record.resulttype === FightType.LADDER;
    imgOpt.height = btnjob3.visible ? TALL : LOW;
    const { x, y } = button.localToLocal(30, 10, this._ui);
    imgOpt.x = x;
    // The last record may stand at the foot of the screen.
    imgOpt.y = Math.min(y, stage.height - imgOpt.height - GAP);
    imgOpt.visible = true;
  }

  /** Answers whether the button was one of the channels. */
  click(button: string): boolean {
    if (button === 'btnjob1') this.shareVideo(ChatType.WORLD);
    else if (button === 'btnjob3') this.shareVideo(ChatType.CS);
    else if (button !== 'btnjob2') return false;
    else if (neighbours.myClanData?.ClanName) this.shareVideo(ChatType.GUILD);
    else SendMsgTools.messageLocalText(NO_GUILD);
    return true;
  }

  shareVideo(chattype: number): void {
    const record = this._shareData;
    if (!record) return;
    this.clear();
    SysRef.sendRpcNotice('2.70', {
      opttype: VideoOperType.REQ_SHARE,
      fightresulttype: record.resulttype,
      recordindex: record.fightindex,
      chattype,
      strvsinfo: StrTools.getLocalText(DUEL, [record.leftPlayer?.name ?? '', record.rightPlayer?.name ?? '']),
    });
  }

  clear(): void {
    this._shareData = null;
    this._ui.imgOpt.visible = false;
  }

  /** A tap beside the channels puts them away. */
  private _tapped({ target }: PointerInput): void {
    for (let node: Sprite | null = target; node; node = node.parent)
      if (node === this._ui.imgOpt || node.name === 'btnShare') return;
    this.clear();
  }
}

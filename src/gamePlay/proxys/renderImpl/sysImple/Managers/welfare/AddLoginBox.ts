import { Box } from '#engine';
import { StrTools } from '#game';

/** A day of cumulative logins, as a list shows it. */
export interface LoginDay {
  /** Its picture and name. */
  readonly res: string;
  readonly text: string;
  readonly day: number;
  readonly canGet: boolean;
  readonly hasGet: boolean;
  /** It shines until it is claimed, and not only until the player has looked. */
  readonly flag: boolean;
  readonly click: boolean;
}

const DAY = 465; // 第&0&天

/** A tap chooses it. */
export class AddLoginBox extends Box<LoginDay> {
  override set dataSource(entry: LoginDay) {
    super.dataSource = entry;
    if (!entry) return;
    const { canGet, click, day, flag, hasGet, res, text } = entry;
    this.refreshTip(!hasGet && canGet && (flag || !click));
    this.nodes.imgIcon.resID = res;
    this.nodes.name.text = text;
    this.nodes.labDay.text = StrTools.getLocalText(DAY, [day]);
    this.nodes.imgGot.visible = hasGet;
    this.gray = hasGet;
  }

  refreshTip(flag: boolean): void {
    this.nodes.imgligt.visible = flag;
  }
}

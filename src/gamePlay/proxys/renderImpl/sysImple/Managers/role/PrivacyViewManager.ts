import { ManagerBase, UIStage } from '#game';
import { PrivacyViewUI } from '#views';

/** Shows a legal document. */
export class PrivacyViewManager extends ManagerBase<PrivacyViewUI> {
  static readonly AGREE_STR = '用户协议';
  static readonly PRIVACY_STR = '隐私政策';
  /** Name of the document; empty while closed. */
  hrefLink = '';

  constructor() {
    super(PrivacyViewUI);
  }

  openPanel(name: string): void {
    if (!name) return;
    this.hrefLink = name;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    if (this.hrefLink) this._ui.boxAgeTip.dataSource = this.hrefLink;
  }

  protected override afterClose(): void {
    this.hrefLink = '';
  }
}

import { PfApi } from '../PfApi';

/** The Hib channel's page. */
export class PfApiWeb extends PfApi {
  override get pfName(): string {
    return 'Hib_H5';
  }

  /** The channel asks who plays. */
  override enterAgain(): void {
    this.sdkLogOut();
    this.reloadGame();
  }
}

import { PFApiCarrowApp } from './PFApiCarrowApp';

/** The same app on iOS. */
export class PFApiCarrowiOS extends PFApiCarrowApp {
  override get pfName(): string {
    return 'carrowiOS';
  }
}

import { PfApi } from '../PfApi';

/** The Cindra channel's page. */
export class PFApiCindraH5 extends PfApi {
  override get pfName(): string {
    return 'Cindra_H5';
  }
}

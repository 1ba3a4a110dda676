import { PfApi } from '../PfApi';

/** The Carrow channel's page. */
export class PFApiCarrowH5 extends PfApi {
  override get pfName(): string {
    return 'CARROW_H5';
  }
}

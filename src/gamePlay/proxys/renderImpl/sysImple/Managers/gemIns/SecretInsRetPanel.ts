import { GemInsRetPanel } from './GemInsRetPanel';

/** A victory in the secret passage. */
export class SecretInsRetPanel extends GemInsRetPanel {}

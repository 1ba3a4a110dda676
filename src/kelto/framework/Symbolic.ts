import type { BundleRecord } from './BundleHeader';
import { BundleHeader } from './BundleHeader';

/** A bundle's entry in the environment file. */
export class Symbolic {
  readonly header: BundleHeader;

  constructor(record: Partial<BundleRecord>) {
    this.header = new BundleHeader();
    this.header.setData(record);
    this.header.setRequireBundles(record.requireBundles);
  }

  getSymbolic(): string {
    return this.header.SymbolicName;
  }
  getTotem(): string {
    return this.header.Totem;
  }
  getRequire(): readonly string[] {
    return this.header.RequireBundles;
  }
}

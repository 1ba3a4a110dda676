import { PrivilegeCell } from './PrivilegeCell';

/** A privilege on a page of its own: each thing that it brings has a line. */
export class PrivilegeOffer extends PrivilegeCell {
  protected override told(sentence: string): string {
    return sentence.replace(/。$/, '').replaceAll('，', '{br}');
  }
}

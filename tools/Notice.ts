/** Something that whoever started a tool can mend: it ends with this one line. */
export class Notice extends Error {
  override readonly name = 'Notice';
}

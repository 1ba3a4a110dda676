import type { Common } from '#kit';
import { Caption, place } from '#kit';

/** Somebody's portrait with their frame and level. */
export const Face = (props: Common) => (
  <>
    <picture name="imgHead" {...place(23, 19, 86, 86)} {...props} />
    <picture name="border" skin="avatar-frame" {...place(12, 8, 108, 108)} />
    <Caption name="levl" {...place(22, 82, 84, 26)} size="second" textAlign="right" />
  </>
);

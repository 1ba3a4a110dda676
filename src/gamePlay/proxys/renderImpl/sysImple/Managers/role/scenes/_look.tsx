import { EditorImg, LookCell } from '#classes';
import { place, whole } from '#kit';

/** A look in a list. */
export const lookCell = (
  <LookCell width={116} height={116} mouseEnabled>
    <picture skin="cell-empty" {...whole} />
    <EditorImg name="icon" {...place(10, 8, 96, 96)} />
    <picture name="lock" skin="lock" {...place(70, 66, 40, 40)} visible={false} />
    <picture name="Select" skin="check-on" {...place(70, 66, 40, 40)} visible={false} />
    <picture name="selectBox" skin="cell-selected" {...place(-7, -7, 130, 130)} visible={false} />
  </LookCell>
);

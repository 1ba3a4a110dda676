import { ChlgRecCell } from '#classes';
import { Button, Dialog, FullList, ListRow } from '#kit';

const record = (
  <ListRow
    as={ChlgRecCell}
    picture={<picture name="imgMark" skin="mark-war" width={64} height={64} />}
    title="labKind"
    note="labRound"
    action={<Button name="btnReplay" kind="mist" small label="回放" />}
  />
);

/** Battles for a gate that are worth a look. */
export default (
  <Dialog title="战录">
    <FullList var="listRecs" cell={record} rows={2} empty="还没有人打过这一关" ink="cat" />
  </Dialog>
);

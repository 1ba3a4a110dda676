import { FullList, ListRow, SmallSheet, whole } from '#kit';

const way = (
  <ListRow
    height={104}
    pad={[0, 26]}
    title="labName"
    note="labAbout"
    action={
      <box width={130} height={60}>
        <label name="labGo" {...whole} tone="notice" bold textAlign="right" />
        <label name="labClosed" {...whole} size="second" tone="off" textAlign="right" />
      </box>
    }
  />
);

/** Where players learn faster than on the hunt. */
export default (
  <SmallSheet title="升级攻略" height={664}>
    <FullList var="listWay" cell={way} gapY={10} selectEnabled />
  </SmallSheet>
);

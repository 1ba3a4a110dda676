/*
 * Lays out a small sheet that is one list, listWay, with the same row for each way. The row's
 * parts carry names, so whoever fills a cell finds its icon, texts and button by them.
 */
import { EditorImg } from '#classes';
import { Button, FullList, ListRow, place, SmallSheet, whole } from '#kit';

/**
 * The button and labClosed share one box, so a row that shows both has them on top of each other.
 */
const way = (
  <ListRow
    height={116}
    picture={
      <box width={88} height={88}>
        <picture skin="btn-round" {...whole} />
        <EditorImg name="icon" {...place(14, 14, 60, 60)} />
      </box>
    }
    title="labName"
    note="labAbout"
    action={
      <box width={150} height={72}>
        <Button name="btnGo" kind="mist" small label="前往" />
        <label name="labClosed" {...whole} size="second" tone="off" textAlign="right" />
      </box>
    }
  />
);

/** Where players learn faster than on the hunt. */
export default (
  <SmallSheet title="升级攻略" height={720}>
    <FullList var="listWay" cell={way} gapY={10} selectEnabled />
  </SmallSheet>
);

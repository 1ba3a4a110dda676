import { WearCell } from '#classes';
import type { Common } from '#kit';
import { Button, FullList, Page, place, whole } from '#kit';

const Look = (props: Common) => (
  <WearCell width={210} height={150} {...props}>
    <box name="head" {...place(45, 0, 120, 120)}>
      <picture name="imgHead" skin="icon/hero_9001.png" {...place(12, 12, 96, 96)} />
      <picture name="imgBorder" skin="avatar-frame" {...place(0, 0, 120, 120)} />
    </box>
    <picture name="bubble" skin="bubble" {...place(15, 14, 180, 100)}>
      <label left={10} right={10} y={12} height={50} textAlign="center" text="铃响了" />
    </picture>
    {props.children}
  </WearCell>
);

const cell = (
  <Look mouseEnabled height={174}>
    <label name="labName" {...place(0, 124, 210, 34)} bold textAlign="center" />
    <picture name="Select" skin="check-on" {...place(150, 76, 40, 40)} visible={false} />
    <picture name="selectBox" skin="cell-selected" {...whole} visible={false} />
  </Look>
);

/** Frames or bubbles: the chosen one, then all. */
export default (
  <Page gap={14}>
    <picture skin="card-parchment" width={678} height={190}>
      <Look var="imgBorder" {...place(20, 28, 210, 150)} />
      <label var="roleName" {...place(250, 24, 240, 44)} size="head" brush />
      <label var="labDesc" {...place(250, 74, 240, 64)} size="second" tone="soft" wrap />
      <label var="labRestT" {...place(250, 142, 240, 30)} size="second" tone="notice" />
      <Button var="btnChange" small label="换上" x={504} y={58} />
      <Button var="btnGo" kind="mist" small label="前往" x={504} y={58} visible={false} />
    </picture>
    <FullList var="listBorder" cell={cell} columns={3} selectEnabled />
  </Page>
);

import { EffBox, ModelBox, WearCell } from '#classes';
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
    <box name="shine" {...place(45, 0, 120, 120)}>
      <EffBox />
    </box>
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
    <box width={678} height={400} ground="ink">
      <panel {...whole} mouseEnabled={false}>
        <picture skin="ui/role/honourGate.webp" {...place(-36, -162, 750, 900)} />
        <box var="modelOwn" x={190} y={386} width={1} height={1} scaleX={1.2} scaleY={1.2}>
          <ModelBox />
        </box>
      </panel>
      <Look var="imgBorder" ground="paper" {...place(300, 60, 210, 150)} scaleX={1.25} scaleY={1.25} />
      <picture skin="card-dark" {...place(300, 232, 354, 148)} />
      <label var="roleName" {...place(322, 244, 200, 44)} size="head" brush tone="title" />
      <label var="labDesc" {...place(322, 292, 180, 60)} size="second" tone="soft" wrap />
      <label var="labRestT" {...place(322, 350, 200, 26)} size="note" tone="notice" />
      <Button var="btnChange" small label="换上" width={130} x={512} y={292} />
      <Button var="btnGo" kind="mist" small label="前往" width={130} x={512} y={292} visible={false} />
      <picture skin="frame" left={-4} right={-4} top={-4} bottom={-4} mouseThrough />
    </box>
    <FullList var="listBorder" cell={cell} columns={3} selectEnabled />
  </Page>
);

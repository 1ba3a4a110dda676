import { EditorImg, ModelBox } from '#classes';
import { Button, FullList, Page, place, whole } from '#kit';
import { lookCell } from './_look';

/** Portraits: the chosen one as others will see it, then all. */
export default (
  <Page gap={14}>
    <box width={678} height={400} ground="ink">
      <panel {...whole} mouseEnabled={false}>
        <picture skin="ui/role/honourGate.webp" {...place(-36, -162, 750, 900)} />
        <box var="modelLook" x={170} y={386} width={1} height={1} scaleX={1.3} scaleY={1.3}>
          <ModelBox />
        </box>
      </panel>
      <box {...place(392, 34, 180, 180)} ground="paper" mouseEnabled={false}>
        <EditorImg var="imgHead" {...place(18, 18, 144, 144)} />
        <picture var="imgBorder" skin="avatar-frame" {...whole} />
      </box>
      <picture skin="card-dark" {...place(300, 232, 354, 148)} />
      <label var="labName" {...place(322, 244, 310, 44)} size="head" brush tone="title" />
      <label var="labNeeds" {...place(322, 296, 180, 72)} size="second" tone="soft" wrap />
      <Button var="btnChange" small label="换上" width={130} x={512} y={292} />
      <picture skin="frame" left={-4} right={-4} top={-4} bottom={-4} mouseThrough />
    </box>
    <FullList var="listHead" cell={lookCell} columns={5} selectEnabled />
  </Page>
);

import { BeautyFaceCell, EditorImg } from '#classes';
import { Amount, Button, Dialog, FullList, place, Row } from '#kit';
import itemCell from '#scenes/itemCell';

const face = (
  <BeautyFaceCell width={106} height={132} mouseEnabled>
    <picture skin="cell-empty" {...place(0, 0, 106, 106)} />
    <EditorImg name="icon" {...place(8, 8, 90, 90)} />
    <label name="labLev" {...place(4, 76, 96, 26)} size="second" bold ground="ink" outline="dark" textAlign="right" />
    <label name="labName" {...place(-4, 106, 114, 26)} size="second" bold textAlign="center" />
    <picture name="selectBox" skin="cell-selected" {...place(-6, -6, 118, 118)} visible={false} />
  </BeautyFaceCell>
);
const adventure = (
  <box width={470} height={34}>
    <label name="labText" {...place(0, 0, 470, 34)} size="second" textAlign="center" />
  </box>
);

/** An outing: who goes, or how it fares. */
export default (
  <Dialog title="出游">
    <label var="labScene" height={30} tone="soft" textAlign="center" />
    <list var="listRwd" cell={itemCell} columns={2} rows={1} gapX={14} width={214} height={100} />
    <Row width={470} gap={20} justify="center" height={40}>
      <label var="labTime" width={200} bold textAlign="center" />
      <Amount var="labEnergy" icon="coin-energy" width={60} />
    </Row>
    <box width={470} height={290}>
      <box var="boxChoose" x={0} y={0} width={470} height={290} flow="column">
        <FullList
          var="listBeauty"
          cell={face}
          columns={4}
          gapX={14}
          gapY={14}
          selectEnabled
          empty="没有佳人有空，或好感还不够"
          ink="tea"
        />
      </box>
      <box var="boxAway" x={0} y={0} width={470} height={290}>
        <EditorImg var="imgHead" {...place(185, 0, 100, 100)} />
        <label var="labWho" {...place(0, 104, 470, 32)} bold textAlign="center" />
        <list var="listAdv" cell={adventure} {...place(0, 144, 470, 140)} scroll="vertical" gapY={2} />
      </box>
    </box>
    <box width={470} height={80}>
      <Button var="btnGo" label="出发" centerX={0} />
      <Button var="btnGet" kind="gold" label="接她回家" centerX={0} />
    </box>
  </Dialog>
);

/*
 * Lays out the dialog of one outing, with the place, its time and energy, and the rewards on top.
 * Below, boxChoose and boxAway take the same room, and so do btnGo and btnGet. The layout hides
 * none of them itself, so the code that fills it has to pick one of each pair: choosing goes with
 * btnGo, being away with btnGet.
 */
import { BeautyFaceCell, EditorImg } from '#classes';
import { Button, Caption, Dialog, FullList, place, whole } from '#kit';
import itemCell from '#scenes/itemCell';

/**
 * Has neither lock nor tip, unlike the face on the page of one beauty, so BeautyFaceCell can't
 * count on them. Four in a row take 4 * 106 + 3 * 14 = 466 of 470.
 */
const face = (
  <BeautyFaceCell width={106} height={132} mouseEnabled>
    <picture skin="cell-empty" {...place(0, 0, 106, 106)} />
    <EditorImg name="icon" {...place(8, 8, 90, 90)} />
    <Caption name="labLev" {...place(4, 76, 96, 26)} size="second" textAlign="right" />
    <label name="labName" {...place(-4, 106, 114, 26)} size="second" bold textAlign="center" />
    <picture name="selectBox" skin="cell-selected" {...place(-6, -6, 118, 118)} visible={false} />
  </BeautyFaceCell>
);
/**
 * Four lines take 4 * 34 + 3 * 2 = 142 of the 160 in listAdv; from the fifth on it has to scroll.
 */
const adventure = (
  <box width={346} height={34}>
    <label name="labText" {...place(0, 0, 346, 34)} size="second" />
  </box>
);

/** An outing: who goes, or how it fares. */
export default (
  <Dialog title="出游">
    <box width={470} height={144} ground="ink">
      <picture var="imgPlace" skin="ui/banner/banner_reeds.webp" {...whole} />
      <label var="labScene" {...place(22, 14, 200, 36)} size="head" brush />
      <picture skin="icon/hourglass_3.png" {...place(22, 60, 30, 30)} />
      <label var="labTime" {...place(62, 60, 150, 30)} bold />
      <picture skin="coin-energy" {...place(22, 98, 30, 30)} />
      <label var="labEnergy" {...place(62, 98, 100, 30)} bold />
    </box>
    <list var="listRwd" cell={itemCell} columns={2} rows={1} gapX={14} width={214} height={100} />
    <box width={470} height={164}>
      <box var="boxChoose" x={0} y={0} width={470} height={164} flow="column">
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
      <box var="boxAway" x={0} y={0} width={470} height={164}>
        <EditorImg var="imgHead" {...place(0, 8, 100, 100)} />
        <label var="labWho" {...place(-10, 116, 120, 32)} bold textAlign="center" />
        <list var="listAdv" cell={adventure} {...place(124, 0, 346, 160)} scroll="vertical" gapY={2} />
      </box>
    </box>
    <box width={470} height={80}>
      <Button var="btnGo" label="出发" centerX={0} />
      <Button var="btnGet" kind="gold" label="接她回家" centerX={0} />
    </box>
  </Dialog>
);

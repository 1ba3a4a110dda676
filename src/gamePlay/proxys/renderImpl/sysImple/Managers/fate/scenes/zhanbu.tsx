/*
 * Lays out the divining panel: a stage with a model, a hint, the odds and a row of diviners, then
 * the charms drawn so far, the two buttons that clear them, and the buttons that draw more. Within
 * the stage the order of children is the order of layers, so the dark band comes after the model
 * and before the diviners that stand on it. The two costs sit in boxes with their own buttons, so
 * hiding `boxLuck` takes its cost along.
 */
import { DivinerCell, EditorImg, ModelBox } from '#classes';
import { Button, Cost, FullList, FullPanel, Odds, Row, whole } from '#kit';
import { charmCell } from './_charmCell';

/**
 * The portrait of 92 sits 6 inside its frame of 104, and `now` surrounds both with 120; it comes
 * last of the three to lie on top. Five cells of 128 with gaps of 4 take 656 of the list's 660.
 */
const diviner = (
  <DivinerCell width={128} height={176} ground="ink">
    <picture skin="cell-empty-dark" x={12} y={12} width={104} height={104} />
    <EditorImg name="face" x={18} y={18} width={92} height={92} />
    <picture name="now" skin="cell-selected" x={4} y={4} width={120} height={120} />
    <label name="name" x={-4} y={128} width={136} height={30} size="second" bold textAlign="center" />
  </DivinerCell>
);

/** Five diviners: each one sees further than the one before. */
export default (
  <FullPanel title="占卜" coins={['gold', 'jade']} gap={14}>
    <box ground="ink" width={678} height={500}>
      <panel x={0} y={0} width={678} height={500} mouseThrough>
        <picture skin="map/battleBambooRain.webp" x={-36} y={-330} width={750} height={1625} />
        <box x={339} y={322} width={1} height={1} scaleX={1.3} scaleY={1.3}>
          <box var="boxNow" width={1} height={1}>
            <ModelBox />
          </box>
        </box>
        <label left={0} right={0} top={340} height={160} bgColor="#101425" alpha={0.72} />
      </panel>
      <picture skin="sign" centerX={0} y={14} width={440} height={48}>
        <label var="labHint" {...whole} size="second" bold textAlign="center" />
      </picture>
      <Odds x={556} y={70} />
      <list var="listDiviner" cell={diviner} x={10} y={334} width={660} height={166} columns={5} rows={1} gapX={4} />
    </box>
    <FullList
      var="listBag"
      cell={charmCell}
      columns={5}
      gapX={26}
      gapY={14}
      empty="案上还空着，求一签看看"
      selectEnabled
    />
    <Row justify="center" gap={30} height={72}>
      <Button var="btnSell" kind="neutral" small label="卖掉凡品" />
      <Button var="btnTake" kind="gold" small label="全部收下" />
    </Row>
    <box height={132}>
      <Row live centerX={0} y={0} gap={16} align="end">
        <box var="boxLuck" width={210} height={132}>
          <Cost var="costLuck" x={20} y={0} width={170} />
          <Button var="btnLuck" kind="neutral" label="请下一位" x={0} y={52} width={210} />
        </box>
        <box width={210} height={132}>
          <Cost var="costDivine" x={20} y={0} width={170} />
          <Button var="btnDivine" label="占卜" x={0} y={52} width={210} />
        </box>
        <Button var="btnCrazy" kind="mist" label="连占十签" width={210} />
      </Row>
    </box>
  </FullPanel>
);

/*
 * Arranges the page of battles: tabs on top, then the choice of a condition and the way to the
 * collection, then the list itself. The text for an empty list, the sharing box and the drop-down
 * of conditions lie over it and start hidden, until code elsewhere shows them.
 */
import { ConditionCell, VideoTab } from '#classes';
import { Button, FullList, FullPanel, Row, whole } from '#kit';
import { tones } from '#kit/style';
import { ShareBox, videoCell } from './_parts';

/** Of the tabs' words, by state. */
const COLOURS = `${tones.paper.soft},${tones.paper.soft},${tones.ink.normal}`;

/**
 * The button ends at 28 + 72 = 100, the height of listTab, and the picture overlaps its top by 16.
 * Five tabs with gaps of 8 take 677.
 */
const tab = (
  <VideoTab width={129} height={100}>
    <button
      name="btnTab"
      skin="subtab"
      x={0}
      y={28}
      width={129}
      height={72}
      label=" "
      labelSize="body"
      labelColors={COLOURS}
    />
    <picture name="pic" x={42} y={0} width={44} height={44} />
  </VideoTab>
);

/**
 * Four of these fill the 288 of listCon. They are as wide as btnChoose, and imgCon's x of 36
 * cancels boxCon's left of -36.
 */
const condition = (
  <ConditionCell width={240} height={72}>
    <label name="labDesc" {...whole} textAlign="center" />
    <picture name="line" skin="divider" left={20} right={20} bottom={0} height={4} />
  </ConditionCell>
);

/** Battles that others watch, by kind. */
export default (
  <FullPanel title="录像" coins={[]}>
    <list var="listTab" height={100} columns={5} gapX={8} selectEnabled cell={tab} />
    <Row height={72}>
      <Button var="btnChoose" kind="neutral" width={240} height={72}>
        <label var="labCon" left={20} right={50} top={0} bottom={0} textAlign="center" />
        <picture skin="arrow-down" right={16} centerY={0} width={28} height={28} />
      </Button>
      <box grow />
      <Button var="btnCollect" kind="mist" label="我的收藏" width={200} height={72} />
    </Row>
    <FullList var="listVideo" cell={videoCell} gapY={12} empty="" />
    <label
      var="imgNothing"
      free
      centerX={0}
      centerY={60}
      width={400}
      tone="off"
      textAlign="center"
      text="暂无录像"
      visible={false}
    />
    <ShareBox />
    <box var="boxCon" free left={-36} right={-36} top={-156} bottom={-32} mouseEnabled visible={false}>
      <picture var="imgCon" skin="card" x={36} y={348} width={240} height={303}>
        <list var="listCon" x={0} y={7} width={240} height={288} gapY={0} selectEnabled cell={condition} />
      </picture>
    </box>
  </FullPanel>
);

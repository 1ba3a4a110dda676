/*
 * Shows what was received, with a button to confirm and one to go again below its cost.
 */
import { Button, Cost, Ribbon } from '#kit';
import { DrawnList } from '#scenes/_drawn';

/**
 * Both lists start at y 200, so they are meant to be seen one at a time; `boxEff2` covers the same
 * place and lets the mouse through.
 */
export default (
  <box width={750} height={780} ground="ink">
    <box var="imgBg" x={0} y={0} width={750} height={140}>
      <picture skin="burst" centerX={0} centerY={0} />
    </box>
    <picture skin="band" left={0} right={0} top={70} height={540} />
    <Ribbon text="恭喜获得" top={0} />
    <richText var="htmlDesc" x={75} y={126} width={600} height={60} textAlign="center" />
    <DrawnList name="listCard" y={200} />
    <DrawnList name="listRwd" y={200} />
    <box var="boxEff2" x={0} y={200} width={750} height={340} mouseThrough />
    <Cost var="boxCost" x={448} y={624} width={140} />
    <Button var="btnConfirm" kind="neutral" x={265} y={680} label="确定" />
    <Button var="btnAgain" x={408} y={680} label="再来一次" />
  </box>
);

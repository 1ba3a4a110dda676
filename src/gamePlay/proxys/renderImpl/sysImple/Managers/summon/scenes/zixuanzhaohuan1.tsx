import { Button, Ribbon } from '#kit';
import { DrawnList } from '#scenes/_drawn';

/** Drawn, but not yet the player's. */
export default (
  <box width={750} height={780} ground="ink">
    <box var="imgBg" x={0} y={0} width={750} height={140} />
    <picture skin="band" left={0} right={0} top={70} height={540} />
    <Ribbon text="钟声所至" top={0} />
    <DrawnList name="listCard" y={176} />
    <richText var="htmlDesc" x={125} y={540} width={500} height={60} ground="ink" textAlign="center" />
    <Button var="btnClose" kind="neutral" x={133} y={660} label="再想想" />
    <Button var="btnGet" x={397} y={660} label="留下" />
  </box>
);

import { Button, Ribbon } from '#kit';
import { DrawnList } from '#scenes/_drawn';

/** Ten draws that the player may keep. */
export default (
  <box width={750} height={780} ground="ink">
    <box var="imgBg" x={0} y={0} width={750} height={140} />
    <picture skin="band" left={0} right={0} top={70} height={540} />
    <Ribbon text="这一叠" top={0} />
    <DrawnList name="listCard" y={190} />
    <Button var="btnClose" kind="neutral" x={133} y={660} anchorX={0.5} label="关闭" />
    <Button var="btnGet" x={397} y={660} label="领走这组" />
  </box>
);

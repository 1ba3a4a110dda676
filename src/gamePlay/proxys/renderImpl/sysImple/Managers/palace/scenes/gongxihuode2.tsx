import { Arrives } from '#classes';
import { Button, Glory, Overlay, Ribbon } from '#kit';
import { HeroCard } from '#scenes/_heroCard';

/** The hero that another one has become. */
export default (
  <Overlay mouseThrough={false} mouseEnabled>
    <box name="boxAll" centerX={0} centerY={0} width={750} height={860} mouseThrough>
      <picture skin="band" left={0} right={0} top={60} height={680} />
      <Glory of="night" y={62} high={600} />
      <box var="imgBg" x={375} y={560} width={1} height={1} scaleX={3} scaleY={3} />
      <Ribbon text="转移成功" top={0} />
      <box centerX={0} top={150} width={340} height={476}>
        <Arrives />
        <HeroCard name="boxCard" height={476} x={0} y={0} />
      </box>
      <Button var="btnConfirm" label="确定" centerX={0} top={770} />
    </box>
  </Overlay>
);

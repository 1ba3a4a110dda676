import { Arrives, EditorImg } from '#classes';
import { Button, Glory, Overlay, Ribbon, whole } from '#kit';

/** A lord has taken its seat. */
export default (
  <Overlay mouseThrough={false} mouseEnabled ground="ink">
    <picture skin="band" left={0} right={0} y={380} height={560} />
    <Glory of="night" y={382} />
    <box var="imgBg" x={375} y={610} width={1} height={1} scaleX={1.5} scaleY={1.5} />
    <box var="boxStarKing" {...whole}>
      <EditorImg var="Iocn" centerX={0} y={480} width={280} height={280}>
        <Arrives />
      </EditorImg>
      <Ribbon text="星君归位" y={300} />
      <label
        var="nameLabel"
        left={0}
        right={0}
        y={806}
        height={60}
        size="big"
        brush
        tone="title"
        outline="dark"
        textAlign="center"
      />
    </box>
    <Button var="btnConfirm" label="确定" centerX={0} y={980} />
  </Overlay>
);

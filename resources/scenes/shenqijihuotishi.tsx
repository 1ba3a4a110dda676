import { Arrives, ModelBox } from '#classes';
import { Glory, lineCell, Overlay, Ribbon } from '#kit';

/** A skin that has just come. */
export default (
  <Overlay mouseThrough={false} mouseEnabled ground="ink">
    <picture skin="band" left={0} right={0} y={330} height={724} />
    <Glory of="dawn" y={332} high={500} />
    <box var="boxModel" x={375} y={800} width={1} height={1} scaleX={2} scaleY={2}>
      <ModelBox />
      <Arrives />
    </box>
    <Ribbon text="新的样子" y={250} />
    <label
      var="labName"
      left={0}
      right={0}
      y={830}
      height={60}
      size="big"
      brush
      tone="title"
      outline="dark"
      textAlign="center"
    />
    <list
      var="listAttr"
      cell={lineCell({ ground: 'ink', name: 92 })}
      centerX={0}
      y={892}
      width={620}
      height={148}
      columns={3}
      gapX={10}
      gapY={8}
    />
    <label left={0} right={0} y={1066} height={30} size="second" tone="soft" textAlign="center" text="点击任意处继续" />
  </Overlay>
);

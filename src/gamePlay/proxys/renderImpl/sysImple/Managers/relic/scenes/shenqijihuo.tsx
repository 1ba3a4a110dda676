import { Arrives, EditorImg, RelicGrid } from '#classes';
import { Glory, lineCell, Overlay, place, Ribbon } from '#kit';

/** A relic is active. */
export default (
  <Overlay mouseThrough={false} mouseEnabled ground="ink">
    <picture skin="band" left={0} right={0} y={330} height={700} />
    <Glory of="night" y={332} />
    <box var="boxEff" x={375} y={600} width={1} height={1} />
    <RelicGrid var="boxRelic" {...place(235, 420, 280, 420)}>
      <EditorImg name="icon" {...place(0, 0, 280, 280)}>
        <Arrives />
      </EditorImg>
      <label
        name="name"
        left={-100}
        right={-100}
        y={330}
        height={70}
        size="big"
        brush
        tone="title"
        outline="dark"
        textAlign="center"
      />
    </RelicGrid>
    <Ribbon text="法器激活" y={250} />
    <list
      var="listAttr"
      cell={lineCell({ ground: 'ink', name: 92 })}
      centerX={0}
      y={850}
      width={620}
      height={70}
      columns={3}
      gapX={10}
      gapY={8}
    />
    <label left={0} right={0} y={980} height={30} size="second" tone="soft" textAlign="center" text="点击任意处继续" />
  </Overlay>
);

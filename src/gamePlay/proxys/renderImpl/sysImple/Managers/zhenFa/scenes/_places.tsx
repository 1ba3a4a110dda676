import { ViewSwitcher, ZhenfaAttrCell, ZhenfaPosBox } from '#classes';

const places = ['前排一', '前排二', '前排三', '后排一', '后排二', '后排三'];
const LINE = 26;

/** What a battle array gives whoever stands at a place. */
export const placeCell = (width: number) => {
  const inside = width - 28;
  const line = (
    <ZhenfaAttrCell width={inside} height={LINE} ground="ink">
      <label name="labName" x={0} y={0} width={44} height={LINE} size="second" tone="soft" />
      <label name="labAttr" x={46} y={0} width={64} height={LINE} size="second" bold />
      <box name="boxAddAttr" x={108} y={0} width={80} height={LINE} visible={false}>
        <label name="labArrow" x={0} y={0} width={14} height={LINE} size="second" bold />
        <label name="labAddAttr" x={14} y={0} width={66} height={LINE} size="second" bold />
      </box>
    </ZhenfaAttrCell>
  );
  return (
    <ZhenfaPosBox width={width} height={98} ground="ink">
      <picture skin="card-dark" left={0} right={0} top={0} bottom={0} />
      <box name="boxPos" x={14} y={8} width={inside} height={26}>
        <ViewSwitcher />
        {places.map((text, i) => (
          <label name={`${i}`} x={0} y={0} width={inside} height={LINE} size="note" tone="gilt" text={text} />
        ))}
      </box>
      <list name="listAttr" x={14} y={36} width={inside} height={2 * LINE} gapY={0} cell={line} />
    </ZhenfaPosBox>
  );
};

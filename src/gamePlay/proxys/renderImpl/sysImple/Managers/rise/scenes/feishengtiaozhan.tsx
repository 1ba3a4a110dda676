/*
 * Lays out the challenge sheet: the player's side on the left, the foes on the right, and two
 * buttons below. The names given here are those by which the panel and its cells find their nodes.
 */
import { RiseChlgCell } from '#classes';
import { Actions, Button, ItemBox, SmallSheet, whole } from '#kit';

/**
 * The plus and the hero's icon both start hidden; the cell's data decides which of them shows.
 */
const place = (
  <RiseChlgCell width={96} height={96} mouseEnabled>
    <picture skin="cell-empty-dark" {...whole} />
    <picture name="imgAdd" skin="btn-plus" x={20} y={20} width={56} height={56} visible={false} />
    <ItemBox name="ctn" side={96} visible={false} />
  </RiseChlgCell>
);

/**
 * The name is built into the variables, as in labFoe, labFoePower and listFoe. Two cells of 96 and
 * a gap of 14 make up the list's width of 206.
 */
const Side = ({ name, x }: { name: 'Foe' | 'Own'; x: number }) => (
  <box x={x} y={0} width={320} height={510} ground="ink">
    <label
      var={`lab${name}`}
      left={0}
      right={0}
      y={84}
      height={48}
      size="title"
      brush
      tone="title"
      textAlign="center"
    />
    <label var={`lab${name}Power`} left={0} right={0} y={134} height={32} bold tone="notice" textAlign="center" />
    <list
      var={`list${name}`}
      cell={place}
      centerX={0}
      y={176}
      width={206}
      height={316}
      columns={2}
      gapX={14}
      gapY={10}
    />
  </box>
);

/** Two sides below the storm. */
export default (
  <SmallSheet title="渡劫" height={700}>
    <box width={678} height={510}>
      <picture skin="ui/feisheng/tribulation.webp" {...whole} />
      <Side name="Own" x={10} />
      <Side name="Foe" x={348} />
    </box>
    <Actions>
      <Button var="btnFormat" kind="neutral" label="布阵" />
      <Button var="btnChlg" label="应劫" />
    </Actions>
  </SmallSheet>
);

/*
 * Fills the shared `PotionSheet` with a row of guards to choose from, a button that shows a price,
 * and a line of text for when there is nobody to choose.
 */
import { FRiftExpelCell } from '#classes';
import { Amount, Button, place } from '#kit';
import { Nobody, PotionSheet } from './_potion';

/**
 * Four of these and three gaps of 12 make the list's 544. `selectBox` starts hidden and comes
 * last, so that the frame lies over the picture once it is shown.
 */
const foe = (
  <FRiftExpelCell width={127} height={150} mouseEnabled>
    <picture name="imgFoe" {...place(10, 4, 107, 107)} />
    <label name="labName" {...place(0, 116, 127, 28)} size="second" bold textAlign="center" />
    <picture name="selectBox" skin="cell-selected" {...place(2, -4, 123, 123)} visible={false} />
  </FRiftExpelCell>
);

/** Sends a guard away without a fight. */
export default (
  <PotionSheet title="驱雾" use="点燃">
    <label {...place(60, 284, 300, 30)} size="second" tone="soft" text="替谁散雾" />
    <Button var="btnBuy" kind="gold" small {...place(460, 270, 170, 64)} label="">
      <Amount var="labPotCost" text="0" centerX={0} centerY={0} />
    </Button>
    <list
      var="listSubs"
      cell={foe}
      columns={4}
      rows={1}
      gapX={12}
      selectEnabled
      centerX={0}
      y={340}
      width={544}
      height={150}
    />
    <Nobody name="labNoTargetTip" text="这一层的守卫都醒了" />
  </PotionSheet>
);

/*
 * Lays out the sheet that explains an art star by star. The head shows the art itself with its
 * face, name and stars, and boxDesc below scrolls through one cell for each row of data.
 */
import { DaofaTipCell, ZhuJueDowIcon } from '#classes';
import { Caption, place, SmallSheet, whole } from '#kit';
import { ArtStars, artFace } from './_art';

/**
 * Filled stars are drawn after the empty ones on the same places, so hiding star3 uncovers its
 * frame. They count from 0 here, while ArtStars counts from 1, and the frames have no names, so
 * showStars does not fit this row.
 */
const line = (
  <DaofaTipCell width={678} height={120}>
    <picture name="imgBg" skin="card" {...place(0, 0, 678, 100)} />
    {[0, 1, 2, 3, 4].map((i) => (
      <picture skin="star-empty" {...place(20 + i * 28, 12, 26, 26)} />
    ))}
    <picture name="now" skin="badge" right={14} y={10} width={84} height={34} ground="ink">
      <Caption {...whole} size="note" text="当前" />
    </picture>
    {[0, 1, 2, 3, 4].map((i) => (
      <picture name={`star${i}`} skin="star" {...place(20 + i * 28, 12, 26, 26)} />
    ))}
    <richText name="title" x={20} y={46} width={638} height={56} wrap />
  </DaofaTipCell>
);

/** What an art does at each star. */
export default (
  <SmallSheet title="各星详情" height={960}>
    <box height={130}>
      <ZhuJueDowIcon var="icon" x={0} y={0} width={678} height={130}>
        {artFace(10, 6, 116)}
        <Caption name="lev" x={16} y={94} width={102} height={26} size="second" textAlign="right" />
        <label name="dowName" x={150} y={16} width={300} height={48} size="title" brush />
        <ArtStars name="listStar" side={32} x={150} y={76} />
      </ZhuJueDowIcon>
      <label var="noAct" right={0} y={76} width={140} height={32} tone="soft" textAlign="right" text="未激活" />
    </box>
    <list var="boxDesc" cell={line} grow gapY={0} scroll="vertical" />
  </SmallSheet>
);

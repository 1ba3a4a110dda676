import { CardRankGrid, FellowGrid, RankCell } from '#classes';
import type { SceneElement } from '#kit';
import { Button, RankedRow } from '#kit';

const hero = (
  <CardRankGrid width={64} height={64}>
    <FellowGrid name="ctn" width={64} height={64} />
  </CardRankGrid>
);

/** A player in a ranking; in those of camps with their heroes. */
export const player = (
  <RankedRow as={RankCell}>
    <list name="listHero" right={20} y={10} width={208} height={64} cell={hero} columns={3} rows={1} gapX={8} />
  </RankedRow>
);

/** The player's own row, which never scrolls away. */
export const Own = ({ reward, note }: { reward?: boolean; note?: string }): SceneElement => (
  <picture skin="row-selected" width={678} height={100}>
    <label var="labRank" x={6} width={92} centerY={0} height={56} size="name" bold tone="gain" textAlign="center" />
    <picture var="imgMyHead" x={106} y={15} width={70} height={70} />
    <picture var="imgMyBorder" skin="avatar-frame" x={99} y={8} width={84} height={84} />
    <label var="labMyName" x={196} y={14} width={290} height={34} size="name" bold />
    {note && <label var={note} x={196} y={54} width={150} height={30} size="second" tone="soft" />}
    <label
      var="labVal"
      x={note ? 346 : 196}
      y={note ? 33 : 52}
      width={note ? 310 : 290}
      height={34}
      size="name"
      bold
      tone="notice"
      textAlign={note ? 'right' : 'left'}
    />
    {reward && <Button var="btnReward" kind="gold" small x={506} y={14} width={156} label="达标奖励" dot="imgTipRwd" />}
  </picture>
);

/*
 * Lays out the damage ranking as two pages in the same place, switched by the tabs on top: the
 * ranks with the player's own row below them, and the prizes for each place. The prize page starts
 * hidden, which fits the first tab.
 */
import { NianMonsterRankBox } from '#classes';
import type { Common } from '#kit';
import { FullList, Medals, PlacedDialog, place, RankTierRow, SubTabs, whole } from '#kit';
import itemCell from '#scenes/itemCell';

/**
 * Serves both the list's cells and the player's own row. The own row has another ground, no medals
 * and a smaller rank label. The frame reaches 7 beyond the head on each side: (78 - 64) / 2, hence
 * 91 against 98.
 */
const Place = ({ own, ...props }: Common & { own?: boolean }) => (
  <NianMonsterRankBox width={580} height={84} {...props}>
    <picture skin={own ? 'row-selected' : 'row'} {...whole} />
    <Medals name="boxRank" x={16} y={12} side={60} visible={!own} />
    <label name="labRank" {...place(4, 22, 84, 40)} size={own ? 'name' : 'head'} bold textAlign="center" />
    <picture name="imgHead" {...place(98, 10, 64, 64)} />
    <picture name="imgBorder" skin="avatar-frame" {...place(91, 3, 78, 78)} />
    <label name="labName" {...place(184, 24, 220, 36)} size="name" bold />
    <label name="labPoint" right={22} y={24} width={160} height={36} size="name" bold textAlign="right" />
  </NianMonsterRankBox>
);

/** Who has hurt the beasts most, and what places bring. */
export default (
  <PlacedDialog title="伤害排名" width={700} height={1080}>
    <box {...place(60, 96, 580, 60)}>
      <SubTabs var="tabRank" x={0} y={0} width={580} items={['排名', '奖励']} />
    </box>
    <box var="boxRank" flow="column" gap={10} x={60} width={580} top={176} bottom={70}>
      <FullList var="listRank" cell={<Place />} gapY={8} empty="还没有人惊动它" ink="cat" />
      <Place own var="boxOwn" />
    </box>
    <box var="boxRwd" flow="column" x={60} width={580} top={176} bottom={70} visible={false}>
      <FullList var="listRwd" cell={<RankTierRow cell={itemCell} width={580} />} gapY={10} />
    </box>
  </PlacedDialog>
);

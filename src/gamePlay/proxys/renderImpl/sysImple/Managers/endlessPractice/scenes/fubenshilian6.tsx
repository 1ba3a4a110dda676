import { EndlessSuperRwdItem, RankRwdBox_endlessPractice } from '#classes';
import { GoalList, GoalRow, PlacedDialog, place, RankRewardRow, SubTabs, whole } from '#kit';

/** What the endless trial gives. */
export default (
  <PlacedDialog width={700} height={1040} title="无尽之礼">
    <SubTabs var="tabRank" x={148} y={84} width={410} items={['首通', '排名', '每日']} />
    <label
      var="labTip"
      {...place(60, 164, 580, 28)}
      size="second"
      tone="soft"
      textAlign="center"
      text="每周一按名次发放"
    />
    <box x={60} top={200} bottom={64} width={580} mouseThrough>
      <GoalList var="listSuper" {...whole} cell={<GoalRow as={EndlessSuperRwdItem} width={580} />} />
      <box var="boxRwd" {...whole} visible={false}>
        <list
          var="listRwd"
          {...whole}
          cell={<RankRewardRow as={RankRwdBox_endlessPractice} width={580} />}
          scroll="vertical"
          gapY={10}
        />
      </box>
    </box>
  </PlacedDialog>
);

import type { Common, SceneElement } from '#kit';
import { Button, Claimed, FullList, FullPanel, ListRow } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** What each VIP level gives, and a button until it is taken. */
export const VipRewards = ({ title, as, list }: Names): SceneElement => (
  <FullPanel title={title} coins={[]}>
    <FullList
      var={list}
      cell={
        <ListRow
          as={as}
          picture={<list name="rewards" cell={rewardCell} columns={3} gapX={10} width={284} height={88} />}
          title="level"
          action={
            <box width={150} height={72}>
              <Button name="btnGet" kind="gold" small x={0} y={0} label="领取" />
              <Claimed name="got" left={0} right={0} top={0} bottom={0} visible={false} />
            </box>
          }
        />
      }
    />
    <picture var="imgTipDown" free skin="arrow-down" centerX={0} bottom={-34} />
  </FullPanel>
);

interface Names {
  title: string;
  as: (props: Common) => SceneElement;
  list: string;
}

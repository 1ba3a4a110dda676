import type { Common, SceneElement } from '#kit';
import { Button, PriceButton, RedDot, whole } from '#kit';
import rewardCell from './rewardCell';

interface StarGiftProps extends Pick<Common, 'children'> {
  as: (props: Common) => SceneElement;
}

/** A star of a hero: its gift on the left, its pack on the right. */
export const StarGift = ({ as: Cell, children }: StarGiftProps): SceneElement => (
  <Cell width={678} height={236}>
    <picture skin="card" {...whole} />
    <richText name="htmlDesc" x={24} y={14} width={630} height={34} />
    <list name="listFree" x={24} y={56} width={190} height={88} columns={2} gapX={10} cell={rewardCell} />
    <label bgColor="#D5C49C" x={232} y={56} width={2} height={160} text="" />
    <list name="listCost" x={252} y={56} width={400} height={88} columns={4} gapX={10} cell={rewardCell} />
    <Button name="btnFree" kind="gold" small x={44} y={154} width={150} label="领取" />
    <RedDot name="imgTip" right={480} top={148} />
    <PriceButton name="btnCost" small x={500} y={154} width={150} label="" />
    {children}
  </Cell>
);

/** The same for a `GrowthTierCell`: packs that cost nothing have a red dot, and it says how many are left. */
export const TierGift = ({ as }: StarGiftProps): SceneElement => (
  <StarGift as={as}>
    <RedDot name="imgTipPack" right={24} top={148} />
    <label name="labLeft" x={252} y={174} width={230} height={30} size="second" tone="soft" />
  </StarGift>
);

import { OverLordPagodaBagBox } from '#classes';
import type { Common, SceneElement } from '#kit';
import { Button, ItemBox, place, SubTabs } from '#kit';

/** A panel that slides up below the camp: the stall with whatever lies on it. */
export const RunSheet = ({ children }: Pick<Common, 'children'>) => (
  <box width={750} height={680} ground="ink" mouseEnabled>
    <picture skin="ui/modes/overlordStall.webp" {...place(0, 0, 750, 700)} />
    {children}
    <Button var="btnClose" skin="btn-close" x={674} y={30} width={60} height={60} />
  </box>
);

/** Camps of the run's heroes. */
export const RunCamps = (props: Common) => (
  <SubTabs var="tabType" width={636} gap={6} items={['全部', '仙', '人', '妖', '魔', '神']} {...props} />
);

interface HeroProps extends Common {
  as?: (props: Common) => SceneElement;
}

/** A hero with its name below, 112 wide. */
export const RunHero = ({ as: Cell = OverLordPagodaBagBox, children, ...props }: HeroProps) => (
  <Cell width={112} height={146} mouseEnabled {...props}>
    <ItemBox name="ctn" side={112} />
    <label
      name="team"
      right={4}
      top={36}
      width={30}
      height={26}
      bgColor="#0D6E61"
      size="note"
      bold
      ground="ink"
      textAlign="center"
      text="阵"
      visible={false}
    />
    <label name="labName" left={-6} right={-6} bottom={2} height={28} size="second" textAlign="center" />
    {children}
  </Cell>
);

/** How many coins something is about. */
export const Coins = ({ name, ...props }: Common & { name: string }) => (
  <picture skin="pill" width={150} height={44} {...props}>
    <picture skin="icon/token_206096.png" {...place(4, 3, 38, 38)} />
    <label var={name} {...place(48, 6, 92, 32)} size="name" bold ground="ink" color="#fcdd7e" />
  </picture>
);

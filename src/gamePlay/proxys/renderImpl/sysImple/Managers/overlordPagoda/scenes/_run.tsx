import { OverLordPagodaBagBox } from '#classes';
import type { Common, SceneElement } from '#kit';
import { Button, HeroCell, place, SubTabs } from '#kit';

/** A sheet that slides up below the camp; the lit door at the foot says what it is. */
export const RunSheet = ({ children }: Pick<Common, 'children'>) => (
  <box width={750} height={680} ground="paper" mouseEnabled>
    <picture skin="panel" {...place(0, 0, 750, 700)} />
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

/** A hero that was bought for the run. */
export const RunHero = ({ as = OverLordPagodaBagBox, ...props }: HeroProps) => (
  <HeroCell as={as} mouseEnabled side={112} {...props} />
);

/** How many coins something is about. */
export const Coins = ({ name, ...props }: Common & { name: string }) => (
  <picture skin="pill" width={150} height={44} {...props}>
    <picture skin="icon/token_206096.png" {...place(4, 3, 38, 38)} />
    <label var={name} {...place(48, 6, 92, 32)} size="name" bold ground="ink" color="#fcdd7e" />
  </picture>
);

import { Banner } from '#kit';

/** The shopfront: its name and picture follow the shelf. */
export const Face = ({ children }: { children?: Parameters<typeof Banner>[0]['children'] }) => (
  <Banner art="market" face="imgFace">
    <label var="labCity" x={26} y={18} width={330} height={60} size="title" brush tone="title" />
    <label var="labWords" x={28} y={78} width={350} height={28} size="second" tone="soft" />
    {children}
  </Banner>
);

/** The signs of what a season lets players choose: lamp, mist and sword, or three banners. */
export const optionIcons = (['icon/lantern_682031.png', 'icon/fan_682032.png', 'icon/sword_682033.png'] as const).map(
  (skin, i) => <picture name={`${i + 1}`} skin={skin} width={40} height={40} />,
);

/** The names of those that show a text, such as `TextName<WishCell['nodes']>`. */
export type TextName<N> = { [K in keyof N]-?: N[K] extends { text: string } | undefined ? K : never }[keyof N];

/** Writes texts into nodes by name: `setTexts(this.nodes, { labName: name, labLev: level })`. Those that a place lacks are left out. */
export function setTexts<N extends object, K extends TextName<N>>(
  nodes: N,
  texts: Readonly<Record<K, string | number>>,
): void {
  for (const name in texts) {
    const node = nodes[name] as { text: string } | undefined;
    if (node) node.text = `${texts[name]}`;
  }
}

/** Shows and hides nodes by name: `setVisible(this.nodes, { imgNew: isNew, btnBuy: !isNew })`. */
export function setVisible<N extends object, K extends keyof N>(nodes: N, shown: Readonly<Record<K, boolean>>): void {
  for (const name in shown) {
    const node = nodes[name] as { visible: boolean } | undefined;
    if (node) node.visible = shown[name];
  }
}

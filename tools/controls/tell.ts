/** Adds a line to what the page has to tell, the last one first. */
export function tell(text: string): void {
  const list = document.querySelector('ul')!;
  list.prepend(Object.assign(document.createElement('li'), { textContent: text }));
  list.children[20]?.remove();
}

/** By a button that nobody sees: browsers copy only for a click. */
export async function copyText(text: string): Promise<boolean> {
  let copying: Promise<boolean> | null = null;
  const button = document.createElement('button');
  button.id = button.className = 'btnCopy';
  Object.assign(button.style, { position: 'absolute', top: '-100px', opacity: '0', fontSize: '28px', color: '#fff' });
  button.addEventListener('click', () => {
    copying = copy(text);
  });
  document.body.append(button);
  button.click();
  button.remove();
  return (await copying) ?? false;
}

async function copy(text: string): Promise<boolean> {
  const isCopied = await navigator.clipboard?.writeText(text).then(
    () => true,
    () => false,
  );
  return isCopied || copySelected(text);
}

/** The way of pages without a secure connection. */
function copySelected(text: string): boolean {
  const field = document.createElement('textarea');
  field.value = text;
  Object.assign(field.style, { position: 'absolute', top: '-100px' });
  document.body.append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  return isCopied;
}

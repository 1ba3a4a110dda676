/** Over the game, with a button that closes it. */
export function playVideo(src: string): void {
  // The box holds both the video and the button, so removing it closes everything at once.
  const box = document.createElement('div');
  const video = document.createElement('video');
  const close = document.createElement('button');
  Object.assign(box.style, { position: 'fixed', inset: '0', zIndex: '10' });
  Object.assign(close.style, { position: 'absolute', top: '0', right: '0' });
  // Browsers commonly block autoplay with sound; a muted video may start by itself.
  Object.assign(video, { src, autoplay: true, muted: true });
  close.textContent = 'X';
  close.onclick = () => box.remove();
  box.append(video, close);
  document.body.append(box);
}

/** Takes the graphics context away, and gives it back unless it is lost for ever. */
export async function loseContext(forEver = false): Promise<void> {
  const canvas = document.querySelector('canvas')!;
  const loss = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
  // Only after the event has ended may the context be restored.
  const next = (event: string) =>
    new Promise(done => canvas.addEventListener(event, () => setTimeout(done), { once: true }));
  loss.loseContext();
  await next('webglcontextlost');
  if (forEver) return;
  loss.restoreContext();
  await next('webglcontextrestored');
}

import { canReload } from '../device/ownFiles';

/** Replaces the page. Needs neither styles nor `t()`, since they may be what failed to load. */
export function showStartFailure(app: HTMLElement): void {
  app.innerHTML = `<div role="alert" style="position:fixed;inset:0;display:grid;place-content:center;justify-items:center;gap:20px;padding:20px;background:#fff;color:#2b1b55;font:18px sans-serif;text-align:center">
<p>Vexaro couldn’t start. Check your connection, then try again.</p>
<button type="button" style="padding:14px;font-weight:600;color:#5d40ad">Try again</button></div>`;
  app.querySelector('button')!.addEventListener('click', async () => {
    if (await canReload()) location.reload();
  });
  // The welcome page is gone, so its script must not handle clicks any more.
  delete app.dataset.read;
}

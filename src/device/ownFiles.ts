/**
 * A new version on the server takes the files of the one before away, and a page that nothing keeps on the device
 * misses them. Call it when a file can't be had: where that is the reason, the page comes anew.
 */
export async function reloadIfReplaced(): Promise<void> {
  const script = document.querySelector('script[src]')?.getAttribute('src');
  try {
    const page = await fetch('/index.html', { cache: 'no-store' });
    if (page.ok && !(await page.text()).includes(`"${script}"`)) location.reload();
  } catch {
    // Without a network nothing can be told.
  }
}

/**
 * Online means that the page's own server answers. A browser on a laptop without a network reports that it is offline,
 * but can still reach the local platform.
 */
export function watchConnection(setOnline: (isOnline: boolean) => void): () => void {
  const check = () =>
    void fetch('/', { method: 'HEAD' }).then(
      () => setOnline(true),
      () => setOnline(false),
    );
  check();
  window.addEventListener('online', check);
  window.addEventListener('offline', check);
  return () => {
    window.removeEventListener('online', check);
    window.removeEventListener('offline', check);
  };
}

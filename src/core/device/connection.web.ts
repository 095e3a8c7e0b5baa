/**
 * What counts is whether the page's own server can be reached: on a laptop without a network, which its browser calls
 * offline, the local platform still answers.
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

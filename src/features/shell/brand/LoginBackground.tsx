export function LoginBackground() {
  return null;
}

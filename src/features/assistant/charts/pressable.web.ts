/** The SVG library adds a phone's touch handlers for `onPress`, and drops `onClick` unless `onPress` is null. */
export function pressable(onPress: () => void): object {
  return { onPress: null, onClick: onPress };
}

/** Given `onPress`, the drawing library hands a phone's touch handlers to the page; only null leaves the click alone. */
export function pressable(onPress: () => void): object {
  return { onPress: null, onClick: onPress };
}

/** Props that make a shape of a chart pressable. */
export function pressable(onPress: () => void): object {
  return { onPress };
}

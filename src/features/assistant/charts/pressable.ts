/** The props that make a drawn shape answer a press. */
export function pressable(onPress: () => void): object {
  return { onPress };
}

import Glyph from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

/** These icons are drawn for left-to-right reading, so they are mirrored. Arrows aren't mirrored. */
const TURNED = /^(truck|send|reply|undo|log(in|out)|format-list|view-list|playlist)\b/;

type IconProps = Pick<ComponentProps<typeof Glyph>, 'name' | 'size' | 'color' | 'style'>;

/** An icon of the icon font. Screen readers skip it: for them it is a letter, and the element around it has a label. */
export function Icon({ name, style, ...look }: IconProps) {
  return <Glyph aria-hidden {...look} name={name} style={[TURNED.test(name) && styles.turned, style]} />;
}

const styles = StyleSheet.create({ turned: { transform: [{ scaleX: -1 }] } });

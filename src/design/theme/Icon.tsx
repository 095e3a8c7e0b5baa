import Glyph from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

/** Drawn for reading from the left: here, what drives, leaves or answers turns round. Arrows go as they are named. */
const TURNED = /^(truck|send|reply|undo|log(in|out)|format-list|view-list|playlist)\b/;

type IconProps = Pick<ComponentProps<typeof Glyph>, 'name' | 'size' | 'color' | 'style'>;

/** A picture of the icon font. Screen readers pass it over: to them it's a letter, and what it stands on has a name. */
export function Icon({ name, style, ...look }: IconProps) {
  return <Glyph aria-hidden {...look} name={name} style={[TURNED.test(name) && styles.turned, style]} />;
}

const styles = StyleSheet.create({ turned: { transform: [{ scaleX: -1 }] } });

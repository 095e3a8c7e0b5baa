import type Icon from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';

/** The name of an icon in the icon font. */
export type GlyphName = ComponentProps<typeof Icon>['name'];

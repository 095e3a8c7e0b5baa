import type Icon from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';

/** A picture of the icon font. */
export type GlyphName = ComponentProps<typeof Icon>['name'];

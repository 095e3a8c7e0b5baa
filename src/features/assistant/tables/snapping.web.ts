/** A browser would take the whole table as one page, so each column is a snap point there. */
import type { ScrollViewProps, ViewStyle } from 'react-native';

export const frameSnapping: ScrollViewProps = { style: { scrollSnapType: 'x mandatory' } as ViewStyle };

export const columnSnapping = { scrollSnapAlign: 'start' } as ViewStyle;

/** In a browser, pages would be the table as a whole; there each column is a place to rest. */
import type { ScrollViewProps, ViewStyle } from 'react-native';

export const frameSnapping: ScrollViewProps = { style: { scrollSnapType: 'x mandatory' } as ViewStyle };

export const columnSnapping = { scrollSnapAlign: 'start' } as ViewStyle;

import { memo } from 'react';
import Svg, { Path } from 'react-native-svg';

import { FA_ICONS, type FaIconName } from './faIcons';

interface FaIconProps {
  name: FaIconName;
  size: number;
  color: string;
  testID?: string;
}

/** Memoised, because long lists show the same few icons in every row. */
export const FaIcon = memo(function FaIcon({ name, size, color, testID }: FaIconProps) {
  const { viewBox, paths } = FA_ICONS[name];
  return (
    <Svg testID={testID} width={size} height={size} viewBox={viewBox}>
      {paths.map(path => (
        <Path key={path} d={path} fill={color} />
      ))}
    </Svg>
  );
});

/*
 * Draws the brand logo as vector paths at a fixed aspect ratio, sized from one given side, and
 * presents it to screen readers as a single image with the app's name.
 */
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { createTheme } from '@/design';

import { fa } from '../texts';
import { CLOUD_LINK, LOGO_HEIGHT, LOGO_WIDTH, NAME, SUN_LINK } from './logoPaths';

const ASPECT_RATIO = LOGO_WIDTH / LOGO_HEIGHT;

/** The logo has the same colours in every brand's theme. */
const { color } = createTheme('korvanta');

/**
 * The undefined members make the type checker refuse a call that gives both sides or neither, so
 * the size below always has one side to derive the other from.
 */
type BrandLogoProps = { width: number; height?: undefined } | { width?: undefined; height: number };

export function BrandLogo({ width, height }: BrandLogoProps) {
  const size =
    width === undefined ? { width: height * ASPECT_RATIO, height } : { width, height: width / ASPECT_RATIO };
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={fa.app.name} style={size}>
      <Svg {...size} viewBox={`0 0 ${LOGO_WIDTH} ${LOGO_HEIGHT}`}>
        <Path d={NAME} fill={color.primary700} />
        <Path d={CLOUD_LINK} fill={color.primary700} />
        <Path d={SUN_LINK} fill={color.legacySecondaryDefault} />
      </Svg>
    </View>
  );
}

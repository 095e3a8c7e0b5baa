/*
 * Paints a decorative scene in theme colours on a fixed canvas of 768 by 1024 units. Later shapes
 * cover earlier ones, so the order of the elements is the depth of the picture, from the sky to
 * the near dune. The slice setting scales the canvas until it covers the parent and keeps it
 * centred, so only the outer edges are cut.
 */
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { useTheme } from '@/design';

const CLOUDS =
  'M192 205a11 11 0 0 1 0-22h26a11 11 0 0 1 0-22h74a11 11 0 0 1 0 22h30a11 11 0 0 1 0 22zM462 189a9 9 0 0 1 0-18h52a9 9 0 0 1 0-18h42a9 9 0 0 1 0 18h16a9 9 0 0 1 0 18z';
const FAR_DUNE = 'M0 865C120 815 240 805 380 845S640 895 768 815V1024H0z';
/**
 * Left open, unlike the dunes, because it is drawn twice: closed with V1024H0z as a filled hill,
 * and as it stands for the dotted line, which would otherwise run along the canvas edges too.
 */
const MIDDLE_RIDGE = 'M0 915C160 945 260 915 380 885S620 845 768 905';
const NEAR_DUNE = 'M0 980C140 930 300 920 430 950S650 990 768 940V1024H0z';

/** A pale picture of a road over dunes, behind the sign-in form. It fills its parent, and is cropped to it. */
export function LoginBackground() {
  const { color } = useTheme();
  // The sky's fill finds its gradient by this id. On the web, ids belong to the whole page, so a
  // fixed one could clash.
  const sky = useId();
  return (
    <Svg
      style={StyleSheet.absoluteFill}
      width="100%"
      height="100%"
      viewBox="0 0 768 1024"
      preserveAspectRatio="xMidYMid slice"
    >
      <Defs>
        <LinearGradient id={sky} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={color.primary100} />
          <Stop offset="0.32" stopColor={color.bgSurface} />
          <Stop offset="1" stopColor={color.primary50} />
        </LinearGradient>
      </Defs>
      <Rect width="768" height="1024" fill={`url(#${sky})`} />
      <Path d={CLOUDS} fill={color.bgSurface} opacity={0.7} />
      <Circle cx="520" cy="854" r="54" fill={color.legacySecondaryDefault} opacity={0.3} />
      <Path d={FAR_DUNE} fill={color.primary50} />
      <Path d={`${MIDDLE_RIDGE}V1024H0z`} fill={color.primary100} />
      <Path
        d={MIDDLE_RIDGE}
        fill="none"
        stroke={color.legacySecondaryDefault}
        strokeWidth={4}
        strokeLinecap="round"
        strokeDasharray="0.1 14"
      />
      <Path d={NEAR_DUNE} fill={color.primary200} opacity={0.55} />
    </Svg>
  );
}

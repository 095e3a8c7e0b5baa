/*
 * Lays the crop shade and the corner handles over the picture. It keeps no state of its own: the
 * measured size leaves through `onLayout`, and the fitted bounds and the box come back as props. A
 * drag goes the same way, out through `onDrag` and back as a new box.
 */
import { Image } from 'expo-image';
import { useMemo } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';

import { type Box, type Corner, CORNERS, type FittedImage } from '../../pictures/cropBox';
import { useTheme } from '../../theme/ThemeProvider';
import { LeftToRight } from '../frame/LeftToRight';
import { CropHandle } from './CropHandle';
import { CropShade } from './CropShade';

interface CropAreaProps {
  uri: string;
  /** Null until the area has been measured. */
  fitted: FittedImage | null;
  /**
   * Counted from the top left corner of the area, like `fitted.bounds`, since the picture and the
   * box are both placed in it.
   */
  box: Box | null;
  onLayout: (event: LayoutChangeEvent) => void;
  onDrag: (corner: Corner, start: Box, dx: number, dy: number) => void;
  handleLabel?: string;
  testID: string;
}

export function CropArea({ uri, fitted, box, onLayout, onDrag, handleLabel, testID }: CropAreaProps) {
  const { space } = useTheme();
  // This has to stay the same object while a corner is dragged, or the picture would load again at every move.
  const source = useMemo(() => ({ uri }), [uri]);
  // The area is rendered even while `fitted` is null, as its own layout event brings the size that
  // the fit needs. The handles come last, so they lie above the picture and the shade.
  return (
    <LeftToRight testID={`${testID}-area`} onLayout={onLayout} style={[styles.area, { margin: space[3] }]}>
      {fitted && (
        <Image
          accessibilityLabel=""
          source={source}
          contentFit="fill"
          style={[
            styles.image,
            {
              left: fitted.bounds.x,
              top: fitted.bounds.y,
              width: fitted.bounds.w,
              height: fitted.bounds.h,
            },
          ]}
        />
      )}
      {box && (
        <>
          <CropShade box={box} />
          {CORNERS.map(corner => (
            <CropHandle
              key={corner}
              corner={corner}
              box={box}
              onDrag={onDrag}
              label={handleLabel}
              testID={`${testID}-${corner}`}
            />
          ))}
        </>
      )}
    </LeftToRight>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  image: { position: 'absolute' },
});

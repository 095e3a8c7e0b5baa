import { StyleSheet, type ViewProps } from 'react-native';

import { AppText, type GlyphName, useTheme } from '@/design';
import { Icon, Row } from '@/patterns';

interface CardHeadingProps extends Pick<ViewProps, 'style' | 'children'> {
  icon: GlyphName;
  title: string;
}

/** The children are badges. They stand at the end of the line, or below a long title. */
export function CardHeading({ icon, title, style, children }: CardHeadingProps) {
  const { color, iconSize } = useTheme();
  return (
    <Row canWrap style={style}>
      <Row style={styles.title}>
        <Icon name={icon} size={iconSize.md} color={color.accentDefault} />
        <AppText variant="heading5" style={styles.text}>
          {title}
        </AppText>
      </Row>
      {children}
    </Row>
  );
}

const styles = StyleSheet.create({ title: { flexGrow: 1, maxWidth: '100%' }, text: { flexShrink: 1 } });

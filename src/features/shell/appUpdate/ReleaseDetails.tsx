/*
 * Groups the changes of a version by kind and draws a coloured heading with a bulleted list for
 * each group. The caller may pass a filtered list; kinds without changes then disappear along with
 * their headings.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';
import { Icon, Row } from '@/patterns';

import { kindColors } from './kindColors';
import { KIND_LOOKS, type ReleaseItem } from './rules';

/** The changes of a version, with a section for each kind. */
export function ReleaseDetails({ items }: { items: ReleaseItem[] }) {
  const theme = useTheme();
  const { color, space } = theme;
  // Sections follow `KIND_LOOKS`, and the changes within one keep their given order: bug fix A,
  // feature B, bug fix C become a feature section with B and a bug fix section with A and C. Empty
  // sections must go before drawing, because the line above a section depends on its index, and
  // the first one drawn should have none.
  const sections = KIND_LOOKS.map(look => ({
    ...look,
    items: items.filter(({ kind }) => kind === look.kind),
  })).filter(section => section.items.length > 0);

  // Reached only with an empty `items`, as each `ReleaseKind` has a look.
  if (sections.length === 0) {
    return (
      <AppText variant="caption" tone="muted">
        برای این نسخه یادداشتی ثبت نشده است.
      </AppText>
    );
  }
  return (
    <View style={{ gap: space[3] }}>
      {sections.map(({ kind, section, icon, tone, items: changes }, index) => {
        const { fg } = kindColors(theme, tone);
        return (
          <View
            key={kind}
            style={[
              { gap: space[2] },
              index > 0 && { paddingTop: space[3], borderTopWidth: 1, borderTopColor: color.borderSubtle },
            ]}
          >
            <Row>
              <Icon name={icon} size={18} color={fg} />
              <AppText variant="label" style={{ color: fg }}>
                {section}
              </AppText>
            </Row>
            {changes.map(({ text }, position) => (
              <View key={position} style={[styles.change, { gap: space[2] }]}>
                <View style={[styles.dot, { backgroundColor: fg }]} />
                <AppText variant="label" tone="muted" style={styles.text}>
                  {text}
                </AppText>
              </View>
            ))}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  change: { flexDirection: 'row', alignItems: 'flex-start' },
  dot: { width: 6, height: 6, borderRadius: 3, marginTop: 8 },
  text: { flex: 1 },
});

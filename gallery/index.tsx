import { type Href, Link, useSitemap } from 'expo-router';
import { ScrollView } from 'react-native';

import { AppText } from '@/design/theme/AppText';
import { useTheme } from '@/design/theme/ThemeProvider';

/** Lists all pages of the gallery. A new file in this folder appears by itself. */
export default function GalleryIndex() {
  const theme = useTheme();
  const pages =
    useSitemap()?.children.filter(page => !page.isInternal && page.filename !== 'index.tsx') ?? [];

  return (
    <ScrollView contentContainerStyle={{ padding: theme.space[4], gap: theme.space[2] }}>
      <AppText variant="heading1">Gallery</AppText>
      {pages.map(page => (
        <Link key={page.contextKey} href={page.href as Href}>
          <AppText tone="accent">{page.filename}</AppText>
        </Link>
      ))}
    </ScrollView>
  );
}

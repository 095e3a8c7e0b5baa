/*
 * Lists an item's technical facts in one card: first those that the item itself carries, then the
 * features read separately.
 */
import { View } from 'react-native';

import { isolateCode } from '@/core/format/digits';
import { AppText, Skeleton } from '@/design';

import { codeOf, type GalleryItem, splitNames } from '../rules';
import { Card } from './Card';
import type { Spec } from './rules';
import { SpecRow } from './SpecRow';

interface SpecificationsProps {
  item: GalleryItem;
  features: Spec[];
  isLoading: boolean;
}

export function Specifications({ item, features, isLoading }: SpecificationsProps) {
  // Dropping empty values also removes the categories' row when there are none, since joining an
  // empty list gives an empty text.
  const specs = [
    { name: 'کد فنی', value: codeOf(item) },
    { name: 'برند', value: item.producer },
    { name: 'دسته‌بندی', value: splitNames(item.categories).join('، ') },
    ...features,
  ].filter((spec): spec is Spec => !!spec.value);

  // The skeleton hides the item's own facts too, and the text for "nothing recorded" can't appear
  // before loading ends. Keys contain the index because a feature may have the same name as one of
  // the fixed rows.
  function content() {
    if (isLoading) return <Skeleton height={60} />;
    if (specs.length === 0) return <AppText tone="muted">مشخصه‌ای ثبت نشده است.</AppText>;
    return (
      <View>
        {specs.map(({ name, value }, index) => (
          <SpecRow key={`${index} ${name}`} label={name} value={isolateCode(value)} first={index === 0} />
        ))}
      </View>
    );
  }

  return (
    <Card title="مشخصات فنی" icon="file-document-outline">
      {content()}
    </Card>
  );
}

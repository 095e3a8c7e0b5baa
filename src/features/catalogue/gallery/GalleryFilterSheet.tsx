import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppButton, BottomSheet, FormSection, SearchableChoiceList, TreeSelect } from '@/design';
import type { ItemKind } from '@/features/baskets/rules';

import type { AttributeGroup, CategoryNode, FacetValue } from '../rules';
import { KindChoice } from './KindChoice';

export interface GalleryFilters {
  groups: string[];
  sources: string[];
  /** Of all attribute groups together. */
  attributes: string[];
  kind?: ItemKind;
}

interface GalleryFilterSheetProps {
  testIDPrefix: string;
  categoryTree: readonly CategoryNode[];
  brands: readonly FacetValue[];
  attributeGroups: readonly AttributeGroup[];
  /** The filters in force, from which every opening starts. */
  value: GalleryFilters;
  onApply: (filters: GalleryFilters) => void;
  onClose: () => void;
}

export function GalleryFilterSheet({
  testIDPrefix,
  categoryTree,
  brands,
  attributeGroups,
  value,
  onApply,
  onClose,
}: GalleryFilterSheetProps) {
  const [draft, setDraft] = useState(value);
  const edit = (change: Partial<GalleryFilters>) => setDraft({ ...draft, ...change });

  /** The other groups' values stay, those of groups no longer offered too. */
  function chooseAttributes({ values }: AttributeGroup, chosen: string[]) {
    const others = draft.attributes.filter(id => !values.some(value => value.id === id));
    edit({ attributes: [...others, ...chosen] });
  }

  return (
    <BottomSheet
      visible
      title="فیلترها"
      onClose={onClose}
      testID={`sheet-${testIDPrefix}-filter`}
      footer={
        <>
          <View style={styles.wide}>
            <AppButton
              variant="secondary"
              title="حذف فیلترها"
              onPress={() => onApply({ groups: [], sources: [], attributes: [], kind: draft.kind })}
              testID={`btn-${testIDPrefix}-filter-clear`}
            />
          </View>
          <AppButton
            title="اعمال"
            onPress={() => onApply(draft)}
            testID={`btn-${testIDPrefix}-filter-apply`}
          />
        </>
      }
    >
      {draft.kind && (
        <FormSection title="دسته‌بندی">
          <KindChoice
            value={draft.kind}
            onChange={kind => edit({ kind })}
            testID={`${testIDPrefix}-filter-kind`}
          />
        </FormSection>
      )}
      <TreeSelect
        mode="multi"
        nodes={categoryTree}
        selected={draft.groups}
        onChange={groups => edit({ groups })}
        searchPlaceholder="جستجوی دسته‌بندی"
        emptyText="دسته‌بندی‌ای نیست."
        testID={`${testIDPrefix}-filter-category`}
      />
      <SearchableChoiceList
        mode="multi"
        options={brands.map(optionOf)}
        selected={draft.sources}
        onChange={sources => edit({ sources })}
        searchPlaceholder="جستجوی برند"
        listTitle="برندها"
        emptyText="برندی نیست."
        testID={`${testIDPrefix}-filter-brand`}
      />
      {attributeGroups.map(group => (
        <SearchableChoiceList
          key={group.id}
          mode="multi"
          options={group.values.map(optionOf)}
          selected={draft.attributes.filter(id => group.values.some(value => value.id === id))}
          onChange={chosen => chooseAttributes(group, chosen)}
          searchPlaceholder={`جستجوی ${group.title}`}
          listTitle={group.title}
          emptyText="مقداری نیست."
          testID={`${testIDPrefix}-filter-attribute-${group.id}`}
        />
      ))}
    </BottomSheet>
  );
}

function optionOf({ id, title }: FacetValue) {
  return { value: id, label: title };
}

const styles = StyleSheet.create({ wide: { flex: 1.6 } });

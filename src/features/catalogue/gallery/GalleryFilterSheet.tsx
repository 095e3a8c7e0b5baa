import type { ItemKind } from '@/core/server/itemKinds';
import { FormSection, SearchableChoiceList, TreeSelect } from '@/design';
import { FilterSheet, useFilterDraft } from '@/patterns';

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
  visible: boolean;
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
  visible,
  testIDPrefix,
  categoryTree,
  brands,
  attributeGroups,
  value,
  onApply,
  onClose,
}: GalleryFilterSheetProps) {
  const draft = useFilterDraft(visible, value);
  const { filters, edit } = draft;

  /** The other groups' values stay, those of groups no longer offered too. */
  function chooseAttributes({ values }: AttributeGroup, chosen: string[]) {
    const others = filters.attributes.filter(id => !values.some(value => value.id === id));
    edit({ attributes: [...others, ...chosen] });
  }

  return (
    <FilterSheet
      visible={visible}
      title="فیلترها"
      draft={draft}
      applyLabel="اعمال"
      clearLabel="حذف فیلترها"
      onApply={onApply}
      onClear={() => onApply({ groups: [], sources: [], attributes: [], kind: filters.kind })}
      onClose={onClose}
      testID={`sheet-${testIDPrefix}-filter`}
      applyTestID={`btn-${testIDPrefix}-filter-apply`}
      clearTestID={`btn-${testIDPrefix}-filter-clear`}
    >
      {filters.kind && (
        <FormSection title="دسته‌بندی">
          <KindChoice
            value={filters.kind}
            onChange={kind => edit({ kind })}
            testID={`${testIDPrefix}-filter-kind`}
          />
        </FormSection>
      )}
      <TreeSelect
        mode="multi"
        nodes={categoryTree}
        selected={filters.groups}
        onChange={groups => edit({ groups })}
        searchPlaceholder="جستجوی دسته‌بندی"
        emptyText="دسته‌بندی‌ای نیست."
        testID={`${testIDPrefix}-filter-category`}
      />
      <SearchableChoiceList
        mode="multi"
        options={brands.map(optionOf)}
        selected={filters.sources}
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
          selected={filters.attributes.filter(id => group.values.some(value => value.id === id))}
          onChange={chosen => chooseAttributes(group, chosen)}
          searchPlaceholder={`جستجوی ${group.title}`}
          listTitle={group.title}
          emptyText="مقداری نیست."
          testID={`${testIDPrefix}-filter-attribute-${group.id}`}
        />
      ))}
    </FilterSheet>
  );
}

function optionOf({ id, title }: FacetValue) {
  return { value: id, label: title };
}

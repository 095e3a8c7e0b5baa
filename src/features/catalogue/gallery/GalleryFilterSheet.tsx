/*
 * Lets the user edit the gallery's filters in a draft and sends them on only when they are
 * applied. The kind, the category tree, the brands and one list per attribute group each edit
 * their own part of that draft. All attribute groups share a single flat list of ids, so each
 * group's list reads and writes only its own share of it.
 */
import type { ItemKind } from '@/core/server/itemKinds';
import { FormSection, SearchableChoiceList, TreeSelect } from '@/design';
import { type FilterOpening, FilterSheet, useFilterDraft } from '@/patterns';

import type { AttributeGroup, CategoryNode, FacetValue } from '../rules';
import { KindChoice } from './KindChoice';

/**
 * The lists hold ids, and an empty list means that nothing is chosen in that part.
 */
export interface GalleryFilters {
  groups: string[];
  sources: string[];
  /** The chosen values of all attribute groups. */
  attributes: string[];
  /**
   * Without a kind, the sheet leaves out the section for choosing one.
   */
  kind?: ItemKind;
}

interface GalleryFilterSheetProps extends FilterOpening<GalleryFilters> {
  testIDPrefix: string;
  categoryTree: readonly CategoryNode[];
  brands: readonly FacetValue[];
  attributeGroups: readonly AttributeGroup[];
}

export function GalleryFilterSheet({
  testIDPrefix,
  categoryTree,
  brands,
  attributeGroups,
  value,
  ...sheet
}: GalleryFilterSheetProps) {
  // Edits go to the draft, so the caller's value stays as it is until onApply is called.
  const { filters, edit } = useFilterDraft(value);

  /** Keeps the values of the other groups, even of those that are no longer offered. */
  function chooseAttributes({ values }: AttributeGroup, chosen: string[]) {
    // If attributes is [a1, b1] and the group offers a1 and a2, choosing a2 alone leaves [b1] as
    // the others and stores [b1, a2]. Storing only the chosen ids would drop b1, as each list
    // reports just its own selection.
    const others = filters.attributes.filter(id => !values.some(value => value.id === id));
    edit({ attributes: [...others, ...chosen] });
  }

  // Clearing goes through onApply as well: it sends empty lists at once but keeps the draft's
  // kind, because a kind is not something that can be empty once it is offered.
  return (
    <FilterSheet
      {...sheet}
      title="فیلترها"
      applyLabel="اعمال"
      clearLabel="حذف فیلترها"
      onApply={() => sheet.onApply(filters)}
      onClear={() => sheet.onApply({ groups: [], sources: [], attributes: [], kind: filters.kind })}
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

/**
 * Fits both brands and attribute values, since they share the FacetValue shape. The id becomes the
 * option's value, so the selections are lists of ids.
 */
function optionOf({ id, title }: FacetValue) {
  return { value: id, label: title };
}

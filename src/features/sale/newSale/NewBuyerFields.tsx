/*
 * Shows the fields for registering a new fixed buyer, either a person or a company. Typed values,
 * list choices and errors all pass through the same `entries`, so this component holds no form
 * state. The stars and `required` marks repeat what `validate` in the form rules demands for each
 * kind, and both must be changed together.
 */
import { useCities, useProvinces, useShopGrades } from '@/core/server/places';
import { SelectField } from '@/design';
import { choicesState } from '@/patterns';

import type { CustomerKind } from '../buyers/rules';
import { type CustomerEntries, CustomerField } from './CustomerField';
import { FieldGroup } from './FieldGroup';

export function NewBuyerFields({ kind, entries }: { kind: CustomerKind; entries: CustomerEntries }) {
  // The list fields use these directly, while the text fields take `entries` whole and look up
  // their own value by name.
  const { values, errors, onChange } = entries;
  const grades = useShopGrades();
  const provinces = useProvinces();
  // The list follows the chosen province. A new province therefore also clears the city, or the
  // form would keep a city of the old one. Picking the same province again changes nothing and
  // keeps the city.
  const cities = useCities(values.provinceId);
  // Decides which names are shown and which are required. A person needs a national code, a first
  // name, a province and a city. A company needs a national id and a shop name, and its manager's
  // names and its place may stay empty.
  const isPerson = kind === 'private';

  return (
    <>
      <FieldGroup title="مشتری جدید">
        <CustomerField name={isPerson ? 'nationalCode' : 'nationalId'} entries={entries} required />
        <CustomerField
          name={isPerson ? 'firstName' : 'managerFirstName'}
          entries={entries}
          required={isPerson}
        />
        <CustomerField name={isPerson ? 'lastName' : 'managerLastName'} entries={entries} />
        <SelectField
          testID="select-new-sale-grade"
          label="گروه مشتری"
          options={grades.data ?? []}
          value={values.shopGradeId}
          onChange={shopGradeId => onChange({ shopGradeId })}
          clearable
          {...choicesState(grades)}
        />
        <CustomerField name="tellNumber" entries={entries} />
        <CustomerField name="mobileNumber" entries={entries} required />
        {!isPerson && (
          <>
            <CustomerField name="registeredNumber" entries={entries} />
            <CustomerField name="economicCode" entries={entries} />
            <CustomerField name="shopName" entries={entries} required />
          </>
        )}
      </FieldGroup>
      <FieldGroup title="اطلاعات آدرس">
        <SelectField
          testID="select-new-sale-province"
          label="استان"
          options={provinces.data ?? []}
          value={values.provinceId}
          onChange={provinceId => provinceId !== values.provinceId && onChange({ provinceId, cityId: null })}
          required={isPerson}
          error={errors.provinceId}
          {...choicesState(provinces)}
        />
        <SelectField
          testID="select-new-sale-city"
          label="شهر"
          placeholder={values.provinceId ? 'انتخاب شهر' : 'ابتدا استان را انتخاب کنید'}
          options={cities.data ?? []}
          value={values.cityId}
          onChange={cityId => onChange({ cityId })}
          required={isPerson}
          disabled={!values.provinceId}
          error={errors.cityId}
          {...choicesState(cities)}
        />
        <CustomerField name="postalCode" entries={entries} />
        <CustomerField name="address" entries={entries} required />
      </FieldGroup>
    </>
  );
}

/*
 * Asks for the name, mobile number and optional address of a walk-in buyer. They share their
 * values with the other customer forms.
 */
import { type CustomerEntries, CustomerField } from './CustomerField';
import { FieldGroup } from './FieldGroup';

export function WalkInFields({ entries }: { entries: CustomerEntries }) {
  return (
    <FieldGroup title="مشتری گذری">
      <CustomerField name="walkInName" entries={entries} required />
      <CustomerField name="mobileNumber" entries={entries} required />
      <CustomerField name="address" entries={entries} />
    </FieldGroup>
  );
}

/*
 * Loads the entries of one domain of support constants and lets the user tick any number of them.
 * The component keeps no selection of its own: the caller owns the checked ids and gets a new
 * array with each tick.
 */
import { CheckRow, FormSection } from '@/design';
import { Answer } from '@/patterns';

import { useSupportConstants } from '../queries';

interface ConstantChecksProps {
  title: string;
  domain: string;
  /**
   * Never altered in place. With a and b checked, ticking c reports a, b, c, and clearing a
   * reports b alone. New ids go to the end, so the order is that of ticking, not of the rows.
   */
  checkedIds: readonly string[];
  onChange: (checkedIds: string[]) => void;
  testID: string;
}

/** One check row for each entry of the domain. */
export function ConstantChecks({ title, domain, checkedIds, onChange, testID }: ConstantChecksProps) {
  const constants = useSupportConstants(domain);
  return (
    <FormSection title={title}>
      <Answer read={constants} heights={[36]} canRetryForbidden failureText="فهرست دریافت نشد.">
        {entries =>
          entries.map(({ id, title: label }) => (
            <CheckRow
              key={id}
              testID={`${testID}-${id}`}
              label={label}
              checked={checkedIds.includes(id)}
              onChange={isChecked =>
                onChange(isChecked ? [...checkedIds, id] : checkedIds.filter(each => each !== id))
              }
            />
          ))
        }
      </Answer>
    </FormSection>
  );
}

/*
 * Offers the three choices that classify a new ticket: system, category and priority. The form
 * belongs to the parent, and each choice is reported as a partial change. The choices depend on
 * each other: the system decides which categories are read, and a category can suggest a priority.
 */
import { SelectField } from '@/design';
import { choicesState } from '@/patterns';

import { useSupportCategories, useSupportConstants, useSupportSystems } from '../queries';
import { SUPPORT_CONSTANT_DOMAINS } from '../rules';
import { findCategory, flatCategories, type NewTicketForm } from './rules';

interface SubjectFieldsProps {
  form: NewTicketForm;
  systemError?: string;
  onChange: (change: Partial<NewTicketForm>) => void;
}

/** System, category and priority, by which support assigns a ticket to a team. */
export function SubjectFields({ form, systemError, onChange }: SubjectFieldsProps) {
  const { systemId, categoryId, priorityId } = form;
  // The same query as in the sheet around it, so both share one cache entry.
  const systems = useSupportSystems();
  // Doesn't fetch until a system is chosen.
  const categoryTree = useSupportCategories(systemId);
  const priorities = useSupportConstants(SUPPORT_CONSTANT_DOMAINS.priority);
  const categories = flatCategories(categoryTree.data);

  // Fills in the category's usual priority, but only if none is set. With no priority, a category
  // whose default is "p1" sets "p1". Changing to one whose default is "p2" then keeps "p1", as a
  // suggested priority isn't told apart from a chosen one. Clearing the category leaves the
  // priority too.
  function chooseCategory(id: string | null) {
    const usualPriorityId = findCategory(categoryTree.data, id)?.defaultPriorityId;
    onChange({ categoryId: id ?? '', priorityId: priorityId || (usualPriorityId ?? '') });
  }

  // A new system clears the category, which came from the old system's tree, but keeps the
  // priority, whose choices are the same for all systems. The form marks "nothing chosen" with an
  // empty string and the select fields with null, so values are converted both ways.
  return (
    <>
      <SelectField
        {...choicesState(systems)}
        required
        testID="select-ticket-system"
        label="سیستم"
        placeholder="انتخاب سیستم"
        options={(systems.data ?? []).map(system => ({ value: system.systemId, label: system.name }))}
        value={systemId || null}
        error={systemError}
        onChange={id => onChange({ systemId: id ?? '', categoryId: '' })}
      />
      <SelectField
        {...choicesState(categoryTree)}
        clearable
        testID="select-ticket-category"
        label="دسته"
        placeholder={systemId ? 'انتخاب دسته' : 'ابتدا سیستم را انتخاب کنید'}
        disabled={!systemId}
        options={categories.map(category => ({ value: category.categoryId, label: category.title }))}
        value={categoryId || null}
        onChange={chooseCategory}
      />
      <SelectField
        {...choicesState(priorities)}
        clearable
        testID="select-ticket-priority"
        label="اولویت"
        placeholder="انتخاب اولویت"
        hint="اولویت نهایی را پشتیبانی تعیین می‌کند."
        options={(priorities.data ?? []).map(({ id, title }) => ({ value: id, label: title }))}
        value={priorityId || null}
        onChange={id => onChange({ priorityId: id ?? '' })}
      />
    </>
  );
}

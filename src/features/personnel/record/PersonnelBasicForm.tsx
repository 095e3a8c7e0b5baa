import { AppButton, AppText, Card, InlineMessage } from '@/design';
import { FieldsLock } from '@/patterns';

import { PersonnelFields } from '../form/PersonnelFields';
import { useRecordForm } from '../form/useRecordForm';
import type { FormValues } from '../form/values';
import type { Employee } from '../rules';
import { BASIC_FIELDS, BASIC_SECTIONS, LOCKED_FIELDS } from '../schema/basicRecord';
import { useSavePersonnel } from './changes';

interface PersonnelBasicFormProps {
  /** Missing for a new person. */
  employee?: Employee;
  /** If false, the form renders nothing, but keeps the typed values. */
  isShown: boolean;
  onCreated: (saved: Employee) => void;
}

export function PersonnelBasicForm({ employee, isShown, onCreated }: PersonnelBasicFormProps) {
  const form = useRecordForm(BASIC_FIELDS, employee, employee && LOCKED_FIELDS);
  const saving = useSavePersonnel(employee, { failureAs: isShown ? 'message' : 'toast' });
  const wrongLabels = BASIC_FIELDS.filter(({ name }) => form.errors[name]).map(({ label }) => label);
  const hasErrors = wrongLabels.length > 0;

  /** Doesn't use `onDone`, which isn't called while another tab of the app is in front. */
  async function save(edits: FormValues) {
    const outcome = await saving.run(edits);
    if (!outcome.isDone) return;
    if (employee) form.settle(edits);
    else if (outcome.result) onCreated(outcome.result);
  }

  if (!isShown) return null;
  return (
    <>
      {hasErrors && (
        <InlineMessage testID="personnel-form-errors" tone="danger" text="برخی فیلدها را اصلاح کنید." />
      )}
      {/* A new person's record opens in a new form, which would lose later edits. An existing record keeps them. */}
      <FieldsLock isLocked={!employee && saving.isBusy}>
        {BASIC_SECTIONS.map(({ title, fields }) => (
          <Card key={title} title={title}>
            <PersonnelFields fields={fields} form={form} />
          </Card>
        ))}
      </FieldsLock>
      <AppText variant="caption" tone="muted">
        {employee
          ? 'کدملی و کد تفصیلی پس از ثبت قابل تغییر نیستند.'
          : 'پس از ثبت، زبانه‌های خانواده، تحصیلات و سوابق فعال می‌شوند.'}
      </AppText>
      {/* The banner and most fields are out of view when the user presses the button. */}
      {hasErrors && (
        <InlineMessage
          testID="personnel-wrong-fields"
          tone="warning"
          text={`نیاز به اصلاح: ${wrongLabels.join('، ')}`}
        />
      )}
      {!!saving.message && (
        <InlineMessage testID="personnel-save-error" tone="danger" text={saving.message} />
      )}
      <AppButton
        testID="btn-personnel-save"
        title={employee ? 'ثبت تغییرات' : 'ثبت پرسنل'}
        loading={saving.isBusy}
        onPress={() => form.submit(save)}
      />
    </>
  );
}

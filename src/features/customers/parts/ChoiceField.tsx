import { useEffect } from 'react';
import { View } from 'react-native';

import type { Read } from '@/core/server/read';
import { AppText, type ChoiceOption, SearchableChoiceList, Skeleton, useTheme } from '@/design';

const ASK_AGAIN_MS = 5_000;

interface ChoiceFieldProps {
  label: string;
  read: Read<ChoiceOption<string>[]>;
  /** Empty if nothing is chosen. */
  value: string;
  /** Also gets the name of the choice. Both texts are empty if nothing is chosen. */
  onChange: (value: string, label: string) => void;
  /** Shown instead of the list while the list can't be requested yet. */
  waitingText?: string;
  searchPlaceholder: string;
  listTitle: string;
  emptyText: string;
  testID: string;
}

/**
 * One choice from a list of the server. A list that fails is requested again, so that the user needn't leave the form.
 */
export function ChoiceField({ label, read, value, onChange, waitingText, ...list }: ChoiceFieldProps) {
  const { space } = useTheme();
  const { data, errorUpdateCount, isFetching, refetch } = read;
  const hasFailed = data === undefined && errorUpdateCount > 0;

  useEffect(() => {
    if (!hasFailed || isFetching) return undefined;
    const timer = setTimeout(() => void refetch(), ASK_AGAIN_MS);
    return () => clearTimeout(timer);
  }, [hasFailed, isFetching, refetch]);

  function body() {
    if (waitingText) return <AppText tone="muted">{waitingText}</AppText>;
    if (data === undefined && !hasFailed) return <Skeleton height={44} />;
    return (
      <SearchableChoiceList
        {...list}
        mode="single"
        options={data ?? []}
        selected={value ? [value] : []}
        onChange={([chosen = '']) =>
          onChange(chosen, data?.find(({ value: each }) => each === chosen)?.label ?? '')
        }
      />
    );
  }

  return (
    <View style={{ gap: space[1] }}>
      <AppText variant="label">{label}</AppText>
      {body()}
    </View>
  );
}

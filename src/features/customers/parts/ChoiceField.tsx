import { useEffect } from 'react';
import { View } from 'react-native';

import type { Read } from '@/core/server/read';
import { AppText, type ChoiceOption, SearchableChoiceList, Skeleton, useTheme } from '@/design';

const ASK_AGAIN_MS = 5_000;

interface ChoiceFieldProps {
  label: string;
  read: Read<ChoiceOption<string>[]>;
  /** Empty for none. */
  value: string;
  /** Gives the choice's name too; both are empty for none. */
  onChange: (value: string, label: string) => void;
  /** Stands in the list's place while there is nothing to ask for. */
  waitingText?: string;
  searchPlaceholder: string;
  listTitle: string;
  emptyText: string;
  testID: string;
}

/** One choice from a list of the server. A list that failed is asked for again by itself, so that no typed form is lost over it. */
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

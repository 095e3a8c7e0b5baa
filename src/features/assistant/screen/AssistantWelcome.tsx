/*
 * Greets the user before the first message, with a dashboard if the service sends sections and
 * with prompts that can be tapped. A tapped prompt goes straight to onPick. The chosen period is
 * an argument of the welcome query, so choosing another one loads the greeting and the figures
 * together.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { textOf } from '@/core/server/records';
import { AppText, Card, useTheme } from '@/design';
import { Caption, ErrorBoundary, PillButton, Row, useLastShown, useRenewOnReturn } from '@/patterns';

import { DashboardCard } from '../cards/DashboardCard';
import { useAssistantWelcome } from '../queries';

interface AssistantWelcomeProps {
  prompts: readonly string[];
  onPick: (prompt: string) => void;
}

/** Shown while there are no messages. If the service's greeting can't be loaded, a default text replaces it. */
export function AssistantWelcome({ prompts, onPick }: AssistantWelcomeProps) {
  const { space } = useTheme();
  // Undefined until the user picks a period, so the first request names none.
  const [period, setPeriod] = useState<string>();
  const welcome = useAssistantWelcome(true, period);
  // If another period can't be loaded, the last figures and the choice of periods stay.
  const data = useLastShown(welcome.data);
  useRenewOnReturn(welcome);

  function choosePeriod(next: string) {
    // Setting the same value again changes no state and would load nothing, so a second tap on the
    // current period has to refetch. Tapping 'month' twice, for example, changes the query's
    // argument the first time and refreshes it the second time.
    if (next === period) void welcome.refetch();
    setPeriod(next);
  }

  // Taps are handled even while the keyboard is open, so a prompt doesn't need a first tap just to
  // close it. The dashboard has its own error boundary, which keeps the greeting and prompts
  // usable if its data can't be drawn.
  return (
    <ScrollView
      testID="assistant-messages"
      keyboardShouldPersistTaps="handled"
      style={styles.fill}
      contentContainerStyle={{ padding: space[4] }}
    >
      <Card title="دستیار هوشمند کوروا" testID="assistant-welcome">
        <AppText tone="secondary">{textOf(data?.greeting) || 'دربارهٔ کالاها، فروش و موجودی بپرسید.'}</AppText>
        {!!data?.sections?.length && (
          <ErrorBoundary
            subject={data}
            render={dashboard => (
              <DashboardCard data={dashboard} onPeriod={choosePeriod} testID="assistant-welcome-dashboard" />
            )}
          />
        )}
        {prompts.length > 0 && (
          <>
            <Caption text="نمونه پرسش" />
            <Row canWrap>
              {prompts.map(prompt => (
                <PillButton
                  look="soft"
                  key={prompt}
                  label={prompt}
                  accessibilityLabel={`پرسیدن: ${prompt}`}
                  onPress={() => onPick(prompt)}
                  testID={`assistant-starter-${prompt}`}
                />
              ))}
            </Row>
          </>
        )}
      </Card>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

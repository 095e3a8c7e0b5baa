import { errorText } from '@/core/server/apiError';
import { Screen } from '@/design';
import { Dashboard } from '@/features/dashboards/Dashboard';
import { isNoDashboardMessage } from '@/features/dashboards/kinds';
import { HomeUpdatedAtContext } from '@/features/dashboards/updatedAt';
import { FailsAlone, usePullToRefresh, useReadError } from '@/patterns';

import { HomeChoices } from './HomeChoices';
import { HomeWelcome } from './HomeWelcome';
import { NoDashboardYet } from './NoDashboardYet';
import { useHome } from './useHome';

export function HomeScreen() {
  const { resolve, main, extras, reads, choices, question } = useHome();
  const pull = usePullToRefresh(...reads);
  const resolveError = useReadError(resolve);
  const { kind, views } = choices;

  const hasNoDashboard = resolveError
    ? isNoDashboardMessage(errorText(resolveError, ''))
    : resolve.data !== undefined && views.length === 0;
  if (hasNoDashboard) return <HomeWelcome />;

  return (
    <Screen testID="screen-home" insetTop={false} {...pull}>
      {resolveError || kind === null ? (
        <NoDashboardYet read={resolve} />
      ) : (
        <>
          <HomeChoices {...choices} />
          {/* Each question starts afresh: neither the cards nor the failure of the one before may show for it. */}
          {main.data ? (
            <HomeUpdatedAtContext key={question} value={main.dataUpdatedAt}>
              <FailsAlone
                subject={main.data}
                draw={data => <Dashboard kind={kind} data={data} {...extras} />}
                onRetry={() => void main.refetch()}
              />
            </HomeUpdatedAtContext>
          ) : (
            <NoDashboardYet key={question} read={main} />
          )}
        </>
      )}
    </Screen>
  );
}

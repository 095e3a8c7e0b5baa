/*
 * Decides which of three states home is in: no dashboard for this role, no usable answer yet, or
 * the choices with the figures below them. The answer of `useHomeResolve` flows into
 * `useHomeChoices`, whose result feeds both the chips and `HomeFigures`.
 */
import { errorText } from '@/core/server/apiError';
import { Screen } from '@/design';
import { isNoDashboardMessage } from '@/features/dashboards/kinds';
import { useHomeResolve, useRenewHome } from '@/features/dashboards/queries';
import { usePullToRefresh, useReadError } from '@/patterns';

import { HomeChoices } from './HomeChoices';
import { HomeFigures } from './HomeFigures';
import { HomeWelcome } from './HomeWelcome';
import { NoDashboardYet } from './NoDashboardYet';
import { useHomeChoices } from './useHomeChoices';

/** Keeps the choices. The figures are read in `HomeFigures`, so that an answer renders only that part again. */
export function HomeScreen() {
  const resolve = useHomeResolve();
  const resolveError = useReadError(resolve);
  const choices = useHomeChoices(resolve.data);
  const pull = usePullToRefresh({ refetch: useRenewHome(), isPaused: resolve.isPaused });
  const { views, kind, period, warehouse } = choices;

  // There are two ways to learn that no dashboard exists: an error with the known message, or an
  // answer without views. While loading, `views` is empty too, so the check for `undefined` keeps
  // the welcome from showing too early.
  const hasNoDashboard = resolveError
    ? isNoDashboardMessage(errorText(resolveError, ''))
    : resolve.data !== undefined && views.length === 0;
  if (hasNoDashboard) return <HomeWelcome read={resolve} />;

  // `kind` can be null without an error: the server's answer or the device's remembered choice is
  // still awaited.
  return (
    <Screen testID="screen-home" insetTop={false} {...pull}>
      {resolveError || kind === null ? (
        <NoDashboardYet read={resolve} />
      ) : (
        <>
          <HomeChoices {...choices} />
          <HomeFigures kind={kind} views={views} period={period} warehouseIds={warehouse.ids} />
        </>
      )}
    </Screen>
  );
}

/*
 * Turns the allowed kinds, the remembered kind and the chosen period and warehouse into the
 * dashboard reads, and returns these with the props for the choices. Control runs downwards: the
 * resolve answer gives `views` and `kind`, the kind decides which extra reads are enabled, and
 * their data ends up in `extras`. The kind is kept on the device, the period only in this
 * component's state.
 */
import { useState } from 'react';

import { DEFAULT_PRESET, periodOf } from '@/core/format/periods';
import type { DashboardExtras } from '@/features/dashboards/Dashboard';
import { dashboardRequest, HomeDashboardKind, pickView, viewsOf } from '@/features/dashboards/kinds';
import { useHomeDashboard, useHomeResolve, useMyCommission } from '@/features/dashboards/queries';
import { useToday } from '@/features/dashboards/useToday';
import { useRenewOnReturn } from '@/patterns';

import type { HomeChoicesProps } from './HomeChoices';
import { rememberedKind } from './rememberedKind';
import { useRefusalRecovery } from './useRefusalRecovery';
import { useWarehouseChoice } from './useWarehouseChoice';

const { Executive, SaleSupervisor, Seller } = HomeDashboardKind;

/** What the user has chosen to see at home, and the reads that follow from it. */
export function useHome() {
  const resolve = useHomeResolve();
  const remembered = rememberedKind.useValue();
  const isChoiceKnown = rememberedKind.useIsKnown();
  const views = resolve.data ? viewsOf(resolve.data) : [];
  // Waits for the device too, or the server's kind would show for a moment before the remembered one.
  const kind =
    resolve.data && views.length > 0 && isChoiceKnown ? pickView(remembered, views, resolve.data.kind) : null;

  // One `day` serves the chosen period and the separate read for today, so both agree on the date.
  const day = useToday();
  const [preset, setPreset] = useState(DEFAULT_PRESET);
  const period = periodOf(preset, day);
  const warehouse = useWarehouseChoice(kind);

  const main = useHomeDashboard(kind, dashboardRequest(kind, period, warehouse.ids));
  warehouse.learnFrom(main.data?.warehouses);
  useRefusalRecovery(kind, main);

  const hasToday = kind === Executive;
  const hasCommission = kind === SaleSupervisor;
  // A supervisor's own sales are read only if the server also allows that user the seller view.
  const hasOwnSales = hasCommission && views.includes(Seller);
  // Always asks for today, whatever period is chosen, and without warehouses.
  const today = useHomeDashboard(Executive, dashboardRequest(Executive, periodOf('today', day)), hasToday);
  const ownSales = useHomeDashboard(Seller, dashboardRequest(Seller, period), hasOwnSales);
  const commission = useMyCommission(period, hasCommission);
  // Hooks can't be called conditionally, so all four reads exist for each kind; those not enabled
  // are left out here. A seller, for example, keeps only `main`.
  const figures = [main, today, ownSales, commission].filter(({ isEnabled }) => isEnabled);

  useRenewOnReturn(...figures);

  const extras: DashboardExtras = {
    today: today.data ?? null,
    mySeries: hasOwnSales ? ownSales.data?.series : undefined,
    myCommission: commission.data ?? null,
  };
  const choices: HomeChoicesProps = {
    views,
    kind,
    onKind: chosen => void rememberedKind.set(chosen),
    preset,
    onPreset: setPreset,
    warehouses: warehouse.options,
    warehouse: warehouse.chosen,
    onWarehouse: warehouse.choose,
  };
  // Joins the choices into one string that differs as soon as one of them does, so it can tell one
  // set of figures from another.
  const question = [kind, period.fromDate, period.toDate, warehouse.chosen].join(' ');
  return { resolve, main, extras, reads: [resolve, ...figures], choices, question };
}

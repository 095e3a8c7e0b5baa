import { useState } from 'react';

import { useToday } from '@/core/device/useToday';
import { DEFAULT_PRESET, periodOf } from '@/core/format/periods';
import { type HomeResolve, pickView, viewsOf } from '@/features/dashboards/kinds';

import { rememberedKind } from './rememberedKind';
import { useWarehouseChoice } from './useWarehouseChoice';

/** The user's choices on the home screen, among those that the server allows. */
export function useHomeChoices(allowed: HomeResolve | undefined) {
  const remembered = rememberedKind.useValue();
  const isChoiceKnown = rememberedKind.useIsKnown();
  const views = allowed ? viewsOf(allowed) : [];
  // Also waits for the device: otherwise the server's kind would show briefly before the remembered one.
  const kind =
    allowed && views.length > 0 && isChoiceKnown ? pickView(remembered, views, allowed.kind) : null;

  const [preset, onPreset] = useState(DEFAULT_PRESET);
  const period = periodOf(preset, useToday());
  const warehouse = useWarehouseChoice(kind, period);

  return { views, kind, preset, onPreset, period, warehouse };
}

import { createDeviceChoice } from '@/core/device/deviceChoice';

/** The kind of dashboard that the user chose last on this device. */
export const rememberedKind = createDeviceChoice<number | null>('home.view.v1', {
  read: text => (text ? Number(text) : null),
  write: kind => (kind === null ? null : String(kind)),
});

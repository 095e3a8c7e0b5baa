import { appConfig } from '@/core/config';
import { createDeviceChoice } from '@/core/device/deviceChoice';

/** The recording mode hides the marks of the environment, which a production build doesn't have. */
export const RECORDING_MODE_AVAILABLE = appConfig.appEnv !== 'production';

const recordingMode = createDeviceChoice('recordingMode', {
  read: text => text === 'on',
  write: isOn => (isOn ? 'on' : null),
});

/** Whether the environment's badge and line are hidden, and the hints with one-time codes. */
export function useRecordingMode(): boolean {
  return recordingMode.useValue() && RECORDING_MODE_AVAILABLE;
}

export const setRecordingMode = recordingMode.set;

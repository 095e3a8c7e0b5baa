import { appConfig } from '@/core/config';
import { createDeviceChoice } from '@/core/device/deviceChoice';

/** Only a build that shows marks of its environment has anything to hide from a recording. */
export const RECORDING_MODE_AVAILABLE = appConfig.appEnv !== 'production';

const recordingMode = createDeviceChoice('recordingMode', {
  read: text => text === 'on',
  write: isOn => (isOn ? 'on' : null),
});

/** Whether the environment badge, the environment line and the development code hints are hidden. */
export function useRecordingMode(): boolean {
  return recordingMode.useValue() && RECORDING_MODE_AVAILABLE;
}

export const setRecordingMode = recordingMode.set;

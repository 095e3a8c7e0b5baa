export { LeaveMissionScreen as default } from '@/features/shell/leaveMission/LeaveMissionScreen';

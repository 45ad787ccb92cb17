import { AppTrackingStatus, type Tracking } from './types';

const permission = async () => AppTrackingStatus.NotAvailable;

export const tracking: Tracking = { permission, requestPermission: permission };

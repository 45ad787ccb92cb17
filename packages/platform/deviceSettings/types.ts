/** The app's page in the phone's settings. */
export type DeviceSettings = { open: () => void };

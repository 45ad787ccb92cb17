/** The app's page in the phone's settings. Answers whether it opened. */
export type DeviceSettings = { open: () => Promise<boolean> };

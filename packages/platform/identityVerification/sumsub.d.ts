declare module '@sumsub/react-native-mobilesdk-module' {
  type Check = { launch: () => Promise<unknown>; dismiss: () => void };
  type Handlers = {
    onStatusChanged?: (event: { prevStatus: string; newStatus: string }) => void;
    onLog?: (event: { message: string }) => void;
  };
  type Builder = {
    withHandlers: (handlers: Handlers) => Builder;
    withDebug: (isOn: boolean) => Builder;
    withAnalyticsEnabled: (isOn: boolean) => Builder;
    withLocale: (locale: string) => Builder;
    build: () => Check;
  };
  const sdk: { init: (token: string, onTokenExpired: () => Promise<string>) => Builder };
  export default sdk;
}

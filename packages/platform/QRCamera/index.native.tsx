import { Camera, CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';
import type { QRCameraView, RequestCamera } from './types';

export const requestCamera: RequestCamera = async () => (await Camera.requestCameraPermissionsAsync()).granted;

const onlyQRCodes = { barcodeTypes: ['qr' as const] };

export const QRCamera: QRCameraView = ({ onRead }) => (
  <CameraView
    facing="back"
    barcodeScannerSettings={onlyQRCodes}
    onBarcodeScanned={({ data }) => data && onRead(data)}
    style={StyleSheet.absoluteFill}
    testID="camera"
  />
);

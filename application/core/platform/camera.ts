import { requestCameraPermissionsAsync } from 'expo-image-picker';

/** Whether the app may use the camera. The phone asks the member only while the question is open. */
export async function askCameraPermission(): Promise<boolean> {
  return (await requestCameraPermissionsAsync()).granted;
}
